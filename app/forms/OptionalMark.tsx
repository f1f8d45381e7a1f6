/*
 * Draws the suffix of optional fields, also exported as plain text for accessible names.
 */
import { type ColorValue, Text } from 'react-native';

import { useFontFamily } from '@/platform/fonts';

export const OPTIONAL = ' - opcional';

export function OptionalMark({ color }: { color: ColorValue }) {
  return <Text style={{ fontFamily: useFontFamily('RobotoCondensed-Italic'), color }}>{OPTIONAL}</Text>;
}
