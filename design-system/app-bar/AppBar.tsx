/*
 * Puts the theme's supplementary primary colour behind its children and hands `onLayout` to the
 * View, so that a parent can measure the bar.
 */
import { use, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { OstrivanContext } from '../provider';

export interface AppBarProps {
  onLayout?: ViewProps['onLayout'];
  children?: ReactNode;
}

export function AppBar({ onLayout, children }: AppBarProps) {
  const { colors } = use(OstrivanContext).theme;
  return (
    <View style={{ backgroundColor: colors.primaryColors.supplementary }} onLayout={onLayout}>
      {children}
    </View>
  );
}
