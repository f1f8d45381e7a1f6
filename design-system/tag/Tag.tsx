/*
 * Draws a text in a bordered box that is only as wide as its content needs.
 */
import { use } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { OstrivanContext } from '../provider';
import { Text } from '../text';

export interface TagProps {
  text?: string;
  /**
   * Goes to the box and to the text, so one object can set the background and the text colour. It
   * comes last on the box and can replace the border colour and the padding.
   */
  style?: StyleProp<TextStyle>;
}

export function Tag({ text, style }: TagProps) {
  const { neutralColors } = use(OstrivanContext).theme.colors;
  return (
    <View style={styles.area}>
      <View style={[styles.box, { borderColor: neutralColors[600] }, style]}>
        <Text style={style}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * `flex-start` keeps the box from stretching across the area.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'flex-start' },
  box: { flexDirection: 'row', paddingHorizontal: 15, paddingVertical: 10, borderWidth: 1, borderRadius: 5 },
});
