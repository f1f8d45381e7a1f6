/*
 * Draws a scrolling list in a centered column, with the same gap around and between its items. For
 * lists with pages, an invisible anchor before the list takes the focus when `page` changes, so
 * that screen readers continue from the top.
 */
import { type Ref, use, useEffect, useRef } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { withoutBrowserOutline } from '@/design-system/input/useInputStyles';

import { column } from './column';
import { moveFocusTo } from './focus';

/**
 * `ListNotice` cancels the list's padding with this value, so the padding has to keep using it.
 */
export const GAP = 16;

interface ScreenListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  /** Counted from 0. Only for lists with several pages. */
  page?: number;
}

/** Use it inside `<InnerScreen hasOwnScroller>`. */
export function ScreenList<Item>({ page, ...list }: ScreenListProps<Item>) {
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  // The caller's props come last and replace the defaults. A list with its own
  // `contentContainerStyle` therefore loses the column, the padding and the bottom inset.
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

/** Takes the focus after a page change. Otherwise, it would stay on the page buttons below the list. */
function PageStart({ page }: { page: number }) {
  const anchor = useRef<View>(null);
  // Starts as the first page shown, so opening the screen doesn't move the focus. A later change
  // from 0 to 1 does, and by then the label already says "Página 2".
  const lastPage = useRef(page);
  useEffect(() => {
    if (lastPage.current !== page) moveFocusTo(anchor.current);
    lastPage.current = page;
  }, [page]);
  // A `tabIndex` of -1 lets code focus the anchor, but keeps the Tab key from stopping there.
  return (
    <View
      ref={anchor}
      accessible
      role="group"
      aria-label={`Página ${page + 1}`}
      tabIndex={-1}
      style={styles.pageStart}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

/**
 * Separators only go between items, so the header and footer need margins of their own.
 */
const styles = StyleSheet.create({
  content: { ...column, flexGrow: 1, padding: GAP },
  header: { gap: GAP, marginBottom: GAP },
  gap: { height: GAP },
  footer: { marginTop: GAP },
  pageStart: {
    position: 'absolute',
    top: 0,
    left: 0,
    // Screen readers skip smaller views.
    width: 24,
    height: 24,
    pointerEvents: 'none',
    ...withoutBrowserOutline,
  },
});
