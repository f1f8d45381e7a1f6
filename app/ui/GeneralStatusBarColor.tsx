import { use } from 'react';
import { Platform, StatusBar, useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { type BandColors, GradientBand, headerColors } from './GradientBand';

export interface GeneralStatusBarColorProps {
  gradient?: boolean;
  /** Wins over the others. */
  solid?: boolean;
  /** Wins over `gradient`. */
  onBoarding?: boolean;
  /**
   * Android's own icons and texts: light ones on blue, dark ones on white and grey. iPhones go by `getStatusBarStyle`.
   */
  style?: 'light-content' | 'dark-content';
}

const flat = (color: string): BandColors => [color, color, color];

export function stripColors({ solid, onBoarding, gradient }: GeneralStatusBarColorProps): BandColors {
  if (solid) return flat('#0098DA');
  if (onBoarding) return flat('#f0f0f0');
  return gradient ? headerColors : flat('#ffffff');
}

/** How much of a window of this height the status bar of an iPhone or iPad takes. */
export function iosBarHeight(windowHeight: number): number {
  if (windowHeight < 670) return 20;
  if (windowHeight > 1100) return 25;
  return windowHeight > 850 && windowHeight < 1100 ? 60 : 47;
}

/** Colours the place of the system's status bar, at the very top of a screen. */
export function GeneralStatusBarColor({ style = 'light-content', ...variant }: GeneralStatusBarColorProps) {
  const { height } = useWindowDimensions();
  const insets = use(SafeAreaInsetsContext);
  // A browser reports no status bar, and Android none while the app has no window yet.
  const barHeight = (Platform.OS === 'ios' ? iosBarHeight(height) : StatusBar.currentHeight) || insets?.top;
  return (
    <GradientBand colors={stripColors(variant)} style={{ height: barHeight }}>
      <StatusBar barStyle={style} />
    </GradientBand>
  );
}
