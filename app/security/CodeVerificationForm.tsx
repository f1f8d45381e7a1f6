/*
 * Draws a row of boxes for a numeric code and lays one transparent text field over them, which
 * takes the input. The field keeps blanks as they were typed, while the boxes and `updateValue`
 * get the code without them. Typed text goes through `update`, which cuts it to the number of
 * boxes. Caret moves go through `moveCaretToEnd`, because the highlighted box stands for the end
 * of the code.
 */
import { useRef } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';

import { Text } from '@/design-system';
import { withoutBrowserOutline } from '@/design-system/input/useInputStyles';

import { fieldLabelProps, useCleanedText } from '../forms';
import { colores, estilosGenerales, isTallWindow } from '../ui';

interface CodeVerificationFormProps {
  numberOfInputs: number;
  updateValue: (code: string) => void;
  submit: () => void;
  defaultValue?: string;
  /**
   * Id of the element with the error text, which describes the field to screen readers.
   */
  errorId?: string;
}

/** A single invisible text field covers all boxes, so that a code can be pasted. */
export function CodeVerificationForm({
  numberOfInputs,
  updateValue,
  submit,
  defaultValue = '',
  errorId,
}: CodeVerificationFormProps) {
  const field = useRef<TextInput>(null);
  const { text, hasFocus, change, focusHandlers } = useCleanedText(defaultValue, withoutBlanks);
  const code = withoutBlanks(text);
  // The next box to fill, or the last one when the code is complete: with 6 boxes, 2 digits
  // highlight index 2, and 6 digits highlight index 5 instead of 6. Without focus no box is
  // highlighted.
  const current = hasFocus ? Math.min(code.length, numberOfInputs - 1) : undefined;

  const update = (typed: string) => {
    const digits = withoutBlanks(typed);
    // The limit doesn't count blanks: "123 456" has 7 characters but stays as typed, while "123
    // 4567" becomes "123456". A `maxLength` on the field would cut the first one too.
    updateValue(change(digits.length > numberOfInputs ? digits.slice(0, numberOfInputs) : typed));
  };

  const moveCaretToEnd = ({ start, end }: { start: number; end: number }) => {
    // A selected range is left alone, so that it can be replaced. A caret at the end needs no
    // move, which also stops this from answering its own selection event.
    if (start !== end || end >= text.length) return;
    // On the web the ref holds an input element, whose method for setting the selection has a
    // different name.
    const input = field.current as (TextInput & Partial<HTMLInputElement>) | null;
    if (Platform.OS === 'web') input?.setSelectionRange?.(text.length, text.length);
    else input?.setSelection(text.length, text.length);
  };

  return (
    <View style={styles.row}>
      {Array.from({ length: numberOfInputs }, (_, index) => (
        <View key={index} aria-hidden style={[styles.box, index === current && styles.currentBox]}>
          <Text
            numberOfLines={1}
            ellipsizeMode="clip"
            selectable={false}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            style={styles.character}
          >
            {code[index]}
          </Text>
        </View>
      ))}
      <TextInput
        ref={field}
        value={text}
        onChangeText={update}
        onSelectionChange={({ nativeEvent }) => moveCaretToEnd(nativeEvent.selection)}
        onSubmitEditing={submit}
        {...focusHandlers}
        inputMode="numeric"
        autoComplete="one-time-code"
        {...fieldLabelProps('Código de confirmación')}
        aria-describedby={errorId}
        autoCorrect={false}
        // The highlighted box replaces the caret. Phones only offer to paste at a caret, so theirs is transparent.
        caretHidden={Platform.OS === 'web'}
        selectionColor={INVISIBLE}
        style={styles.field}
      />
    </View>
  );
}

/** Pasted and dictated codes can contain spaces and line breaks. */
const withoutBlanks = (text: string) => text.replace(/\s/g, '');

const FONT_SIZE = isTallWindow ? 50 : 35;
/** Larger digits would not fit into their boxes. */
const MAX_FONT_SCALE = 1.3;
/** Almost transparent. Phones replace a fully transparent colour with their default. */
const INVISIBLE = '#ffffff01';
const { azulArvelia1, azulArvelia3 } = colores.coloresPrimarios;

/**
 * The field is positioned over the whole row, so a tap on a box lands in it. The row is at least
 * 78 high in a tall window (50 + 28), and 48 otherwise (35 + 13).
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: isTallWindow ? 30 : 10, minHeight: FONT_SIZE + (isTallWindow ? 28 : 13) },
  box: {
    flex: 1,
    justifyContent: 'center',
    borderWidth: 1,
    borderBottomWidth: isTallWindow ? 4 : 2,
    borderRadius: 4,
    borderColor: colores.gris.gris,
    backgroundColor: colores.blanco.blanco100,
    overflow: 'hidden',
  },
  currentBox: { borderWidth: 2, borderColor: azulArvelia3, backgroundColor: '#e7f4fb' },
  character: {
    ...estilosGenerales.robotoMedium,
    fontSize: FONT_SIZE,
    lineHeight: FONT_SIZE + 6,
    textAlign: 'center',
    color: azulArvelia1,
  },
  field: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    fontSize: FONT_SIZE,
    color: 'transparent',
    backgroundColor: 'transparent',
    ...withoutBrowserOutline,
  },
});
