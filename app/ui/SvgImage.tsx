import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

export interface SvgImageProps {
  /** SVG markup. Invalid markup renders nothing. */
  fileSvg: string;
  width?: number;
  height?: number;
  /** The value of `currentColor` in the markup. */
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** The image has the size that its markup declares, unless both `width` and `height` are set. */
export function SvgImage({ fileSvg, width, height, color, style }: SvgImageProps) {
  const size = width && height ? { width, height } : {};
  // If `opacity` stayed in the style, phones would apply it twice: to the view and to the drawing in it.
  const { opacity, ...otherStyles } = StyleSheet.flatten(style) ?? {};
  const drawingProps = { ...(opacity !== undefined && { opacity }), ...(color !== undefined && { color }) };
  return <SvgXml xml={fileSvg} override={{ style: otherStyles, ...size, ...drawingProps }} />;
}
