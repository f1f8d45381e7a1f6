/*
 * The frame of a screen: it sets the status bar style and nests two gradients. The outer one
 * reaches the screen's edges and colours the strips outside the safe area, while the inner one
 * lies behind the content. Colours that are not given come from the theme.
 */
import { use, type ReactNode } from 'react';
import { StatusBar, StyleSheet, View, type ColorValue, type StatusBarStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LinearGradient } from '@/platform/LinearGradient';

import { OstrivanContext } from '../provider';

export interface ContainerProps {
  colors?: {
    statusBar?: ColorValue;
    /** The gradient behind the content, from top to bottom. */
    backgroundColor?: readonly [ColorValue, ColorValue, ...ColorValue[]];
    /** The colour of the bottom edge of the screen, outside the safe area. */
    down?: ColorValue;
  };
  barStyle?: StatusBarStyle;
  children?: ReactNode;
}

export function Container({ colors = {}, barStyle = 'light-content', children }: ContainerProps) {
  const { otherColors, backgroundColors } = use(OstrivanContext).theme.colors;
  const statusBar = colors.statusBar ?? otherColors.statusBar;
  // A gradient needs at least two colours, so the default is given twice, which looks flat.
  const backgroundColor = colors.backgroundColor ?? [backgroundColors.default, backgroundColors.default];
  const down = colors.down ?? backgroundColors.default;
  // On a screen 600 high, the outer gradient shows the status bar colour down to 400, blends until
  // 500 and then shows the bottom colour. The blend lies behind the inner gradient, so only the
  // two plain ends appear at the edges.
  return (
    <>
      <StatusBar barStyle={barStyle} />
      <LinearGradient
        colors={[statusBar, statusBar, down, down]}
        locations={[1 / 2, 2 / 3, 5 / 6, 1]}
        style={styles.main}
      >
        <SafeAreaView style={styles.main}>
          <LinearGradient colors={backgroundColor} style={styles.main}>
            <View style={styles.main}>{children}</View>
          </LinearGradient>
        </SafeAreaView>
      </LinearGradient>
    </>
  );
}

const styles = StyleSheet.create({
  main: { flex: 1 },
});
