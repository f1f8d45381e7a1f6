import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type ColorValue, StyleSheet, useWindowDimensions } from 'react-native';

import { useFontFamily } from '@/platform/fonts';

import { isTallWindow, useReducedMotion } from '../ui';

/** At a larger scale, long words in a label would not fit next to the icon on a small phone. */
export const MAX_FONT_SCALE = 2;

/** From top to bottom. `label` and `text` grow with the system's font size. */
export const fieldHeights = {
  top: 7,
  label: isTallWindow ? 24 : 18,
  gap: isTallWindow ? 6 : 10,
  text: isTallWindow ? 26 : 20,
  bottom: 7,
};

export const TEXT_SIZE = isTallWindow ? 20 : 15;
const RAISED_SIZE = isTallWindow ? 17 : 12;

export function useFontScale() {
  return Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE);
}

interface FloatingLabelProps {
  isRaised: boolean;
  color: ColorValue;
  light: boolean;
  children: ReactNode;
}

export function FloatingLabel({ isRaised, color, light, children }: FloatingLabelProps) {
  const fontFamily = useFontFamily(light ? 'Roboto-Regular' : 'Roboto-Medium');
  const fontScale = useFontScale();
  const isReduced = useReducedMotion();
  const [height] = useState(() => new Animated.Value(isRaised ? 1 : 0));

  useEffect(() => {
    const move = Animated.timing(height, {
      toValue: isRaised ? 1 : 0,
      duration: isReduced ? 0 : 300,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [height, isRaised, isReduced]);

  const between = (resting: number, raised: number) =>
    height.interpolate({ inputRange: [0, 1], outputRange: [resting, raised] });
  const middle = (fieldHeights.gap + fieldHeights.text * fontScale) / 2;

  return (
    <Animated.View style={[styles.place, { transform: [{ translateY: between(middle, 0) }] }]}>
      <Animated.Text
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={[styles.text, { fontFamily, color, fontSize: between(TEXT_SIZE, RAISED_SIZE) }]}
      >
        {children}
      </Animated.Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Browsers give an autofilled field a background, which would cover a label behind the field.
  place: { zIndex: 1, pointerEvents: 'none' },
  text: { lineHeight: fieldHeights.label },
});
