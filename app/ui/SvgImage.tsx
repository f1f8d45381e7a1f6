import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

export interface SvgImageProps {
  /** The SVG document as text. One that can't be read draws nothing. */
  fileSvg: string;
  width?: number;
  height?: number;
  /** What `currentColor` in the text stands for. */
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** Draws a vector image, at the size that its own text declares unless both width and height are given. */
export function SvgImage({ fileSvg, width, height, color, style }: SvgImageProps) {
  const size = width && height ? { width, height } : {};
  // Left in the style, a phone would apply it twice: to the view, and to what is drawn in it.
  const { opacity, ...place } = StyleSheet.flatten(style) ?? {};
  const look = { ...(opacity !== undefined && { opacity }), ...(color !== undefined && { color }) };
  return <SvgXml xml={fileSvg} override={{ style: place, ...size, ...look }} />;
}
