import { type GestureResponderEvent, Platform } from 'react-native';

/**
 * Returns props that call `press` for a key that `Pressable` ignores in browsers: the space key on anything but a
 * button, Enter on a link, and the arrow keys.
 */
const pressOn = (key: string) => (press: (event: GestureResponderEvent) => void) => {
  if (Platform.OS !== 'web') return undefined;
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== key) return;
    event.preventDefault();
    press(event as unknown as GestureResponderEvent);
  };
  return { onKeyDown } as object;
};

/** For checkboxes and radio buttons. */
export const pressOnSpace = pressOn(' ');

/** For links without a URL. */
export const pressOnEnter = pressOn('Enter');

/** For a carousel, to return to the previous page. */
export const pressOnLeft = pressOn('ArrowLeft');
