import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, type TextInput, type View } from 'react-native';

export type FormField = View | TextInput;

/** On a phone only what is written in can have the focus. */
export const takesFocus = (field: FormField) => Platform.OS === 'web' || 'isFocused' in field;

/** Leads the member to a field that has to be seen to. A screen reader reads it out, even where it was there already. */
export function moveFocusTo(field?: FormField | null) {
  if (!field) return;
  if (takesFocus(field)) field.focus();
  if (Platform.OS !== 'web') AccessibilityInfo.sendAccessibilityEvent(field, 'focus');
}

/** For what opens a window. An iPhone does not lead VoiceOver back to it, as others do with their screen readers. */
export function useReturnFocus(isOpen: boolean): RefObject<View | null> {
  const opener = useRef<View>(null);
  useEffect(() => {
    const { current } = opener;
    // The phone takes the window away a moment later, and VoiceOver knows nothing beside it until then.
    if (isOpen && Platform.OS === 'ios') return () => void setTimeout(moveFocusTo, 0, current);
  }, [isOpen]);
  return opener;
}
