/*
 * Paints the band behind the status bar and sets the style of its icons. The variant flags choose
 * the colours, while the platform and window height decide how tall the band is.
 */
import { use } from 'react';
import { Platform, StatusBar, useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { type BandColors, GradientBand, headerColors } from './GradientBand';

export interface GeneralStatusBarColorProps {
  gradient?: boolean;
  solid?: boolean;
  onBoarding?: boolean;
  /** Only for Android. On iOS, `getStatusBarStyle` sets the colour of the status bar icons. */
  style?: 'light-content' | 'dark-content';
}

const flat = (color: string): BandColors => [color, color, color];

/**
 * The flags have an order: `solid` wins over `onBoarding`, which wins over `gradient`. Without any
 * of them the band is white.
 */
export function getStatusBarColors({ solid, onBoarding, gradient }: GeneralStatusBarColorProps): BandColors {
  if (solid) return flat('#0098DA');
  if (onBoarding) return flat('#f0f0f0');
  return gradient ? headerColors : flat('#ffffff');
}

/**
 * For example, a height of 660 gives 20, 844 gives 47, 900 gives 60 and 1200 gives 25.
 */
export function iosBarHeight(windowHeight: number): number {
  if (windowHeight < 670) return 20;
  if (windowHeight > 1100) return 25;
  return windowHeight > 850 && windowHeight < 1100 ? 60 : 47;
}

export function GeneralStatusBarColor({ style = 'light-content', ...variant }: GeneralStatusBarColorProps) {
  const { height } = useWindowDimensions();
  // Reading the context directly gives null without a provider, where `useSafeAreaInsets` would
  // throw.
  const insets = use(SafeAreaInsetsContext);
  // `StatusBar.currentHeight` is missing in browsers, and on Android until the app has a window.
  const barHeight = (Platform.OS === 'ios' ? iosBarHeight(height) : StatusBar.currentHeight) || insets?.top;
  return (
    <GradientBand colors={getStatusBarColors(variant)} style={{ height: barHeight }}>
      <StatusBar barStyle={style} />
    </GradientBand>
  );
}
