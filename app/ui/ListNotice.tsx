import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { BannerInformativo, type BannerInformativoProps } from './BannerInformativo';
import { column } from './column';
import { GAP } from './ScreenList';

/** The grey band at the head of a `ScreenList`. It goes from edge to edge, also where the list is narrower than a tablet. */
export function ListNotice(banner: BannerInformativoProps) {
  const { width } = useWindowDimensions();
  const beside = Math.max(0, width - column.maxWidth) / 2;
  return (
    <View style={[styles.notice, { marginHorizontal: -beside - GAP }]}>
      <BannerInformativo {...banner} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The list keeps its distance from the header.
  notice: { marginTop: -GAP },
});
