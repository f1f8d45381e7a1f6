import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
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
  return <SvgXml xml={fileSvg} override={{ style, ...size, ...(color !== undefined && { color }) }} />;
}
