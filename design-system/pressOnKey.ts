import { type GestureResponderEvent, Platform } from 'react-native';

/** In browsers, `Pressable` ignores the arrow keys, Enter on links, and Space on everything except buttons. */
const pressOn = (key: string) => (press: (event: GestureResponderEvent) => void) => {
  if (Platform.OS !== 'web') return undefined;
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== key) return;
    event.preventDefault();
    press(event as unknown as GestureResponderEvent);
  };
  return { onKeyDown } as object;
};

export const pressOnSpace = pressOn(' ');

export const pressOnEnter = pressOn('Enter');

export const pressOnLeft = pressOn('ArrowLeft');
