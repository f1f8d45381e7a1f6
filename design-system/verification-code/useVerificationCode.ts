/*
 * Holds the state of a row of code boxes and moves the focus between them. Typing stores the
 * character and goes one box forward, Backspace in an empty box goes one back, and a reset empties
 * everything and returns to the first box.
 */
import { use, useRef, useState } from 'react';
import { Platform, StyleSheet, type TextInput, type TextInputKeyPressEvent } from 'react-native';

import { OstrivanContext } from '../provider';
import { useFontFace } from '../text/useFontFace';

export function useVerificationCode(
  length: number,
  onComplete?: (code: string[]) => void,
  onChange?: (text: string, index: number) => void,
) {
  const { commonColors, semanticColors } = use(OstrivanContext).theme.colors;
  const bold = useFontFace(700);
  // `length` is read here on the first render only; a later value takes effect when
  // `resetInputValidate` runs.
  const [code, setCode] = useState(() => emptyCode(length));
  const inputRefs = useRef<(TextInput | null)[]>([]);

  const handleCodeChange = (text: string, index: number) => {
    const changed = code.map((character, position) => (position === index ? text : character));
    setCode(changed);
    // `changed` is passed on because `code` still holds the old characters until the next render.
    if (text && index + 1 === code.length) onComplete?.(changed);
    // Erasing gives "" and keeps the focus. After the last box there is no next reference, so
    // nothing happens.
    if (text.length === 1) inputRefs.current[index + 1]?.focus();
    onChange?.(text, index);
  };

  const handleKeyPress = (event: TextInputKeyPressEvent, index: number) => {
    // A filled box erases its own character through `handleCodeChange`, and the first box has
    // nothing before it.
    if (event.nativeEvent.key !== 'Backspace' || code[index] || index === 0) return;
    // Without `preventDefault`, browsers also erase the character in the box that gets the focus.
    if (Platform.OS === 'web') event.preventDefault();
    inputRefs.current[index - 1]?.focus();
  };

  const resetInputValidate = () => {
    setCode(emptyCode(length));
    inputRefs.current[0]?.focus();
  };

  const stylesTheme = {
    ...styles,
    box: [styles.box, bold, { borderBottomColor: commonColors.black }],
    errorText: [styles.errorText, { color: semanticColors.error }],
  };
  return { stylesTheme, code, inputRefs, handleCodeChange, handleKeyPress, resetInputValidate };
}

function emptyCode(length: number) {
  return Array.from({ length }, () => '');
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  box: { width: 40, height: 40, padding: 0, borderBottomWidth: 1, textAlign: 'center', fontSize: 26 },
  errorText: { marginTop: 8, fontSize: 14, fontWeight: 400 },
});
