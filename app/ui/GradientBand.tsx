import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { LinearGradient } from '@/platform/LinearGradient';

export type BandColors = readonly [string, string, string];

/** The header and the status bar above it share these colours, so that they look like one band. */
export const headerColors: BandColors = ['#0098da', 'rgb(0,156,220)', '#01D4FF'];

interface GradientBandProps {
  colors?: BandColors;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function GradientBand({ colors = headerColors, style, children }: GradientBandProps) {
  return (
    <LinearGradient
      colors={colors}
      locations={[0.3, 0.6, 1]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={style}
    >
      {children}
    </LinearGradient>
  );
}
