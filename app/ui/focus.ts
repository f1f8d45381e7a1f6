import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, type TextInput, type View } from 'react-native';

export type FormField = View | TextInput;

/** On phones, only text fields can have the focus. */
export const takesFocus = (field: FormField) => Platform.OS === 'web' || 'isFocused' in field;

/** Screen readers read the field out, even if they were already on it. */
export function moveFocusTo(field?: FormField | null) {
  if (!field) return;
  if (takesFocus(field)) field.focus();
  if (Platform.OS !== 'web') AccessibilityInfo.sendAccessibilityEvent(field, 'focus');
}

/** The ref is for the control that opens a modal. On iOS, VoiceOver would not return to it by itself. */
export function useReturnFocus(isOpen: boolean): RefObject<View | null> {
  const opener = useRef<View>(null);
  useEffect(() => {
    const { current } = opener;
    // iOS removes the modal a moment later. Until then, VoiceOver ignores everything outside it.
    if (isOpen && Platform.OS === 'ios') return () => void setTimeout(moveFocusTo, 0, current);
  }, [isOpen]);
  return opener;
}
