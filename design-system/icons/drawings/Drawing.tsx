/*
 * Paints an icon from up to four path strings in a single colour, since `fill` also colours the
 * strokes. Later layers cover earlier ones, so full-strength lines lie on top of the pale ones.
 */
import { StyleSheet } from 'react-native';
import { Path, Svg, type SvgProps } from 'react-native-svg';

/** SVG paths in a 24 by 24 box. */
export interface Drawing {
  tint?: string;
  solid?: string;
  paleLines?: string;
  lines?: string;
}

export function DrawingView({ drawing, fill = '#000', style, ...others }: SvgProps & { drawing: Drawing }) {
  const { tint, solid, paleLines, lines } = drawing;
  const pen = { fill: 'none', stroke: fill, strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  // `others` follows `viewBox`, so a caller can pass a cropped one.
  return (
    <Svg viewBox="0 0 24 24" style={[styles.drawing, style]} {...others}>
      {tint && <Path d={tint} fill={fill} fillOpacity={0.2} />}
      {solid && <Path d={solid} fill={fill} />}
      {paleLines && <Path d={paleLines} {...pen} strokeOpacity={0.4} />}
      {lines && <Path d={lines} {...pen} />}
    </Svg>
  );
}

const styles = StyleSheet.create({
  // Without `flexShrink: 0`, browsers would shrink the icon next to long text.
  drawing: { flexShrink: 0 },
});
