import { type Ref, use } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { column } from './column';

const GAP = 16;

/**
 * A long list below the header of a screen. It draws what is near to sight alone, and ends above the system's own bar.
 * `<InnerScreen hasOwnScroller>` has the place for it.
 */
export function ScreenList<Item>(props: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }) {
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <FlatList
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      ItemSeparatorComponent={Gap}
      contentContainerStyle={[styles.content, { paddingBottom: GAP + bottom }]}
      ListHeaderComponentStyle={styles.header}
      ListFooterComponentStyle={styles.footer}
      {...props}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { ...column, flexGrow: 1, padding: GAP },
  header: { gap: GAP, marginBottom: GAP },
  gap: { height: GAP },
  footer: { marginTop: GAP },
});
