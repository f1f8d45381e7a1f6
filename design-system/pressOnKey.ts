import { type GestureResponderEvent, Platform } from 'react-native';

/** Handles a key in browsers, where `Pressable` only supports the space key for buttons, and no key for links. */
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
