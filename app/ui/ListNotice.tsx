import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { BannerInformativo, type BannerInformativoProps } from './BannerInformativo';
import { column } from './column';
import { GAP } from './ScreenList';

/** Spans the full width of the screen, even where the list is narrower. */
export function ListNotice(banner: BannerInformativoProps) {
  const { width } = useWindowDimensions();
  const sideSpace = Math.max(0, width - column.maxWidth) / 2;
  return (
    <View style={[styles.notice, { marginHorizontal: -sideSpace - GAP }]}>
      <BannerInformativo {...banner} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Cancels the list's padding.
  notice: { marginTop: -GAP },
});
