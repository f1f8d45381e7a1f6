import { type ColorValue, Text } from 'react-native';

import { useFontFamily } from '@/platform/fonts';

export const OPTIONAL = ' - opcional';

/** Follows the label or the value of a field that may stay empty. */
export function OptionalMark({ color }: { color: ColorValue }) {
  return <Text style={{ fontFamily: useFontFamily('RobotoCondensed-Italic'), color }}>{OPTIONAL}</Text>;
}
