import { Platform, type GestureResponderEvent, type TextInputProps } from 'react-native';

/**
 * Hears the start of a touch on a text field. A browser's field has no such event, and its click would reach the
 * press areas around it as a second press.
 */
export function onPressStart(handler: (event: GestureResponderEvent) => void): TextInputProps {
  if (Platform.OS !== 'web') return { onPressIn: handler };
  return { onPointerDown: handler, onClick: (event: GestureResponderEvent) => event.stopPropagation() } as object;
}
