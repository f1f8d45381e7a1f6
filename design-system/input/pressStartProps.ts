import { Platform, type GestureResponderEvent, type TextInputProps } from 'react-native';

/**
 * Returns props that call `handler` when a press on a text field starts. In browsers, text fields have no `onPressIn`,
 * and their click would count as a second press on the surrounding press areas.
 */
export function pressStartProps(handler: (event: GestureResponderEvent) => void): TextInputProps {
  if (Platform.OS !== 'web') return { onPressIn: handler };
  return { onPointerDown: handler, onClick: (event: GestureResponderEvent) => event.stopPropagation() } as object;
}
