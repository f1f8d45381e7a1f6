import { type GestureResponderEvent, Platform, type PressableProps } from 'react-native';

/** In a browser the space key ticks a focused box; the platform's press area knows that key only for buttons. */
export function pressOnSpace(press: (event: GestureResponderEvent) => void) {
  if (Platform.OS !== 'web') return undefined;
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    press(event as unknown as GestureResponderEvent);
  };
  return { onKeyDown } as PressableProps;
}
