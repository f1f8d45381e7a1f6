import { type GestureResponderEvent, Platform } from 'react-native';

/** What the platform's press area leaves out in a browser: it knows the space key for buttons alone, and no key for links. */
const pressOn = (key: string) => (press: (event: GestureResponderEvent) => void) => {
  if (Platform.OS !== 'web') return undefined;
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== key) return;
    event.preventDefault();
    press(event as unknown as GestureResponderEvent);
  };
  return { onKeyDown } as object;
};

/** For what is ticked or chosen. */
export const pressOnSpace = pressOn(' ');

/** For a link without an address. */
export const pressOnEnter = pressOn('Enter');

/** For what has a page before the present one. */
export const pressOnLeft = pressOn('ArrowLeft');
