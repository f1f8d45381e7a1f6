/*
 * Renders a controlled multiline input with a character counter above it and a message below it.
 * The text is owned by the caller: value comes in and each edit goes out through onChange.
 * isLongEnough is exported so that the caller can apply the same minimum that decides here whether
 * the error shows.
 */
import { useId } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { fieldColorsOnWhite, fieldLabelProps, FieldMessage } from '@/app/forms';
import { colores } from '@/app/ui';
import { Text } from '@/design-system';
import { useFontFamily } from '@/platform/fonts';

/** In UTF-16 code units, as `TextInput` counts them. */
const MAX_LENGTH = 100;
/**
 * A text of 9 characters is too short, one of 10 is accepted.
 */
const MIN_LENGTH = 10;

/**
 * The text is not trimmed, so spaces and line breaks count here just as they do in the counter.
 */
export const isLongEnough = (text: string): boolean => text.length >= MIN_LENGTH;

interface ReasonTextProps {
  value: string;
  onChange: (text: string) => void;
  /**
   * Passed on only while value is too short; from the tenth character on it is replaced by an
   * empty text, even if the caller still sends it.
   */
  error: string;
}

export function ReasonText({ value, onChange, error }: ReasonTextProps) {
  // Ties the input to its message through aria-describedby, and differs between instances.
  const messageId = useId();
  const fontFamily = useFontFamily('Roboto-Regular');
  return (
    <View>
      <View aria-hidden style={styles.head}>
        <Text>
          Ingresa el motivo <Text style={styles.mark}>*</Text>
        </Text>
        <Text>
          {value.length}/{MAX_LENGTH}
        </Text>
      </View>
      <TextInput
        multiline
        maxLength={MAX_LENGTH}
        value={value}
        onChangeText={onChange}
        {...fieldLabelProps('Ingresa el motivo')}
        aria-describedby={messageId}
        style={[styles.input, { fontFamily }]}
      />
      <FieldMessage id={messageId} error={isLongEnough(value) ? '' : error} color={fieldColorsOnWhite.colorErrorText} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 6 },
  mark: { color: colores.coloresDeServicio.rojoError },
  input: {
    height: 100,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colores.gris.gris,
    fontSize: 16,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: colores.gris.grisOscuro1,
  },
});
