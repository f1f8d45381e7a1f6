/*
 * Draws the frame that form fields share: a coloured row with an underline, an optional icon over
 * its left edge and a message below. The whole block can slide in from the left when it mounts.
 * The slide is a transform, so the content around it does not move.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type ColorValue, type EasingFunction, Platform, StyleSheet, View } from 'react-native';

import { isTallWindow, SvgImage, useReducedMotion } from '../ui';

/**
 * The icon is positioned over the row and takes up no room, so children must keep this width free
 * themselves, as `besideIcon` does in `ButtonSelectForm`.
 */
export const ICON_SPACE = 45;

interface FieldRowProps {
  icon?: string;
  iconWidth: number;
  iconHeight: number;
  /** In milliseconds. */
  entryDuration: number;
  /**
   * Pass a stable function. A new one on each render would restart the slide each time.
   */
  entryEasing?: EasingFunction;
  colors: { background: ColorValue; underline: ColorValue };
  message: ReactNode;
  children: ReactNode;
}

export function FieldRow({
  icon,
  iconWidth,
  iconHeight,
  entryDuration,
  entryEasing,
  colors,
  message,
  children,
}: FieldRowProps) {
  const translateX = useEntrySlide(entryDuration, entryEasing);
  return (
    <Animated.View style={{ transform: [{ translateX }] }}>
      <View style={[styles.row, { backgroundColor: colors.background, borderBottomColor: colors.underline }]}>
        {children}
        {icon && (
          <View aria-hidden style={styles.icon}>
            <SvgImage fileSvg={icon} width={iconWidth} height={iconHeight} />
          </View>
        )}
      </View>
      {message}
    </Animated.View>
  );
}

function useEntrySlide(duration: number, easing?: EasingFunction) {
  const isReduced = useReducedMotion();
  // A duration of 300 starts the field 200 to the left. With a duration of 0 or reduced motion it
  // starts in place.
  const [offset] = useState(() => new Animated.Value(duration && !isReduced ? -200 : 0));

  // If reduced motion is turned on during the slide, the effect runs again with a duration of 0
  // and the field goes straight to its place.
  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: 0,
      duration: isReduced ? 0 : duration,
      easing,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    return () => slide.stop();
  }, [offset, duration, easing, isReduced]);

  return offset;
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: isTallWindow ? 2 : 1 },
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: ICON_SPACE,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
