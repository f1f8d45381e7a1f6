import { useEffect, useState, type RefObject } from 'react';
import { Animated, Platform, type TextInput } from 'react-native';

const RAISED = 8;
const LOWERED = 28;
const DURATION = 200;

/** A wanted focus is given when the label has reached its place. */
type Focus = 'none' | 'wanted' | 'held';

/** The label lies on the text line of an empty field, and above it while the field has a text or the focus. */
export function useFloatingLabel(hasText: boolean, field: RefObject<TextInput | null>) {
  const [focus, setFocus] = useState<Focus>('none');
  const isRaised = hasText || focus !== 'none';
  const place = isRaised ? RAISED : LOWERED;
  const [offset] = useState(() => new Animated.Value(place));

  useEffect(() => {
    const movement = Animated.timing(offset, {
      toValue: place,
      duration: DURATION,
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start(({ finished }) => {
      if (finished && focus === 'wanted') field.current?.focus();
    });
    return () => movement.stop();
  }, [field, focus, offset, place]);

  return { isRaised, offset, setFocus };
}
