import { type GestureResponderEvent, Platform } from 'react-native';

/** In browsers, `Pressable` ignores Space on anything but a button, Enter on a link, and the arrow keys. */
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
