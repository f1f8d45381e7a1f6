import { Platform, type GestureResponderEvent, type TextInputProps } from 'react-native';

/** In browsers, text fields have no `onPressIn`, and their click would also press the areas around them. */
export function pressStartProps(handler: (event: GestureResponderEvent) => void): TextInputProps {
  if (Platform.OS !== 'web') return { onPressIn: handler };
  return { onPointerDown: handler, onClick: (event: GestureResponderEvent) => event.stopPropagation() } as object;
}
