import { type Ref, use, useEffect, useRef } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { withoutBrowserOutline } from '@/design-system/input/useInputStyles';

import { column } from './column';
import { moveFocusTo } from './focus';

/** Between the items, and around the list. */
export const GAP = 16;

interface ScreenListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  /** Of a list with several pages: the one that is shown, counted from 0. */
  page?: number;
}

/**
 * A long list below the header of a screen. It draws what is near to sight alone, and ends above the system's own bar.
 * `<InnerScreen hasOwnScroller>` has the place for it.
 */
export function ScreenList<Item>({ page, ...list }: ScreenListProps<Item>) {
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <>
      {page !== undefined && <PageStart page={page} />}
      <FlatList
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={Gap}
        contentContainerStyle={[styles.content, { paddingBottom: GAP + bottom }]}
        ListHeaderComponentStyle={styles.header}
        ListFooterComponentStyle={styles.footer}
        {...list}
      />
    </>
  );
}

/** Where keyboard and screen reader go on after a change of page, which is asked for at the end of the one before. */
function PageStart({ page }: { page: number }) {
  const mark = useRef<View>(null);
  const shown = useRef(page);
  useEffect(() => {
    if (shown.current !== page) moveFocusTo(mark.current);
    shown.current = page;
  }, [page]);
  return (
    <View ref={mark} accessible role="group" aria-label={`Página ${page + 1}`} tabIndex={-1} style={styles.pageStart} />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { ...column, flexGrow: 1, padding: GAP },
  header: { gap: GAP, marginBottom: GAP },
  gap: { height: GAP },
  footer: { marginTop: GAP },
  pageStart: {
    position: 'absolute',
    top: 0,
    left: 0,
    // Screen readers pass by what is smaller.
    width: 24,
    height: 24,
    pointerEvents: 'none',
    ...withoutBrowserOutline,
  },
});
