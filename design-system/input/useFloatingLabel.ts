/*
 * Moves a label between two heights and delays the focus until it has arrived. Text, a placeholder
 * or a focus state other than 'none' raises it, as the caller counts both as text.
 */
import { useEffect, useState, type RefObject } from 'react';
import { Animated, Platform, type TextInput } from 'react-native';

const RAISED_OFFSET = 8;
const LOWERED_OFFSET = 28;
const DURATION_MS = 200;

/** "wanted": the field gets the focus as soon as the label has moved. */
type Focus = 'none' | 'wanted' | 'held';

export function useFloatingLabel(hasText: boolean, field: RefObject<TextInput | null>) {
  const [focus, setFocus] = useState<Focus>('none');
  const isRaised = hasText || focus !== 'none';
  const targetOffset = isRaised ? RAISED_OFFSET : LOWERED_OFFSET;
  // Starts at the target, so nothing moves on mounting.
  const [offset] = useState(() => new Animated.Value(targetOffset));

  useEffect(() => {
    const movement = Animated.timing(offset, {
      toValue: targetOffset,
      duration: DURATION_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start(({ finished }) => {
      // `finished` is false when the clean-up stops the movement, so an interrupted one doesn't
      // take the focus.
      if (finished && focus === 'wanted') field.current?.focus();
    });
    return () => movement.stop();
  }, [field, focus, offset, targetOffset]);

  return { isRaised, offset, setFocus };
}
