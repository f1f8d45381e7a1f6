import { type Ref, useId, useState } from 'react';
import { Easing, Platform, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { withoutBrowserOutline } from '@/design-system/input/useInputStyles';
import { useFontFamily } from '@/platform/fonts';

import { colores, usePreventDoubleTap } from '../ui';
import { autofillSafeTextStyle } from './autofillSafeTextStyle';
import { fieldColors, type FieldColors } from './fieldColors';
import { fieldLabelProps } from './fieldLabelProps';
import { FieldMessage } from './FieldMessage';
import { FieldRow, INDENT } from './FieldRow';
import { fieldHeights, FloatingLabel, MAX_FONT_SCALE, TEXT_SIZE, useFontScale } from './FloatingLabel';
import { cleaners, keyboards } from './keyboards';
import { OPTIONAL, OptionalMark } from './OptionalMark';
import { RightIcon, type RightIcons } from './RightIcon';
import { useCleanedText } from './useCleanedText';
import { useFieldError } from './useFieldError';
import { type RuleSet, Validator } from './Validator';

export interface InputFormProps extends FieldColors, RightIcons {
  /** For a screen that has the member write here. */
  ref?: Ref<TextInput>;
  /** The label. One with "ontraseña" in it makes a password field. */
  defaultText: string;
  /** The text at the start. What the field shows later is the member's own. */
  textInput?: string;
  /** Called with the cleaned text of every change, before validation. */
  setValueToUpdate?: (text: string) => void;
  /** What the field is filled with: decides on the keyboard, and on what phone and browser offer to fill in. */
  autoComplete?: TextInputProps['autoComplete'];
  /** In place of the keyboard that goes with `autoComplete`. */
  inputMode?: TextInputProps['inputMode'];
  secureText?: boolean;
  contextMenuHidden?: boolean;

  /** Whether the field checks each change itself. */
  validateInput?: boolean;
  paramsValidate?: RuleSet;
  requiredErrorMessage?: string;
  /** What the screen finds wrong. It shows when it changes. */
  messageError?: string;
  /** Help in the place of the error. */
  footer?: string;

  optional?: boolean;
  /** An SVG text. */
  icon?: string;
  iconWidth?: number;
  iconHeight?: number;
  entryDuration?: number;
  verticalMargin?: number;
  labelLight?: boolean;
  /** Whether an error colours what the member has written, too. */
  changeTextColorWithError?: boolean;
}

const elastic = Easing.elastic(1);

/** A line of text, with a label that rises above it. */
export function InputForm({
  ref,
  defaultText,
  textInput = '',
  setValueToUpdate,
  autoComplete = isPasswordLabel(defaultText) ? 'current-password' : undefined,
  inputMode,
  secureText = false,
  contextMenuHidden = false,
  validateInput = true,
  paramsValidate = {},
  requiredErrorMessage = 'Campo requerido',
  messageError,
  footer,
  optional = false,
  icon,
  iconWidth = 20,
  iconHeight = 20,
  entryDuration = 0,
  verticalMargin = 25,
  labelLight = false,
  changeTextColorWithError = true,
  ...colorsAndIcons
}: InputFormProps) {
  const messageId = useId();
  const fontFamily = useFontFamily('Roboto-Medium');
  const fontScale = useFontScale();
  const clean = autoComplete && cleaners[autoComplete];
  const { text, hasFocus, change, focusHandlers } = useCleanedText(textInput, clean);
  const [isMasked, setMasked] = useState(secureText);
  const once = usePreventDoubleTap();
  const [error, setError] = useFieldError(messageError);

  const update = (typed: string) => {
    const value = change(typed);
    setValueToUpdate?.(value);
    if (validateInput) {
      setError(value === '' ? requiredErrorMessage : Validator.validate(value, paramsValidate).errorMessage);
    }
  };

  const hasError = error !== '';
  const isRaised = hasFocus || text !== '';
  const colors = fieldColors(colorsAndIcons, hasError);
  const textColor = changeTextColorWithError ? colors.state : colors.text;
  const labelColor = hasError ? colors.state : isRaised ? colors.raisedLabel : colors.label;

  // The input reaches up under its label, so that a touch there writes.
  const labelHeight = fieldHeights.label * fontScale;
  const paddingTop = labelHeight + fieldHeights.gap;
  const place = {
    marginTop: -labelHeight,
    paddingTop,
    minHeight: paddingTop + fieldHeights.text * fontScale + fieldHeights.bottom,
  };

  return (
    <View style={{ marginVertical: verticalMargin }}>
      <FieldRow
        entryEasing={elastic}
        {...{ colors, icon, iconWidth, iconHeight, entryDuration }}
        message={<FieldMessage id={messageId} error={error} help={footer} color={colors.state} />}
      >
        <View style={styles.row}>
          <View style={styles.texts}>
            <View aria-hidden style={styles.label}>
              <FloatingLabel
                isRaised={isRaised}
                light={labelLight}
                color={optional ? colores.negro.negro70 : labelColor}
              >
                {defaultText}
                {optional && <OptionalMark color={colors.text} />}
              </FloatingLabel>
            </View>
            <TextInput
              ref={ref}
              value={text}
              onChangeText={update}
              {...focusHandlers}
              secureTextEntry={isMasked}
              contextMenuHidden={contextMenuHidden}
              // On a phone the submit key closes the keyboard; in a browser it would only take the focus away.
              blurOnSubmit={Platform.OS !== 'web'}
              autoComplete={autoComplete}
              {...(autoComplete && keyboards[autoComplete])}
              {...(inputMode && { inputMode })}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              // The caret's. Android would fill a selection with the other one, and hide its text.
              cursorColor={textColor}
              selectionColor={Platform.OS === 'ios' ? textColor : undefined}
              {...fieldLabelProps(optional ? defaultText + OPTIONAL : defaultText)}
              accessibilityHint={error || footer}
              aria-describedby={messageId}
              aria-invalid={hasError}
              style={[styles.input, place, { fontFamily }, autofillSafeTextStyle(textColor)]}
            />
          </View>
          <RightIcon
            label={defaultText}
            icons={colorsAndIcons}
            color={colors.state}
            {...{ isPassword: isPasswordLabel(defaultText), isMasked, hasError, text }}
            onToggle={() => once(() => setMasked(!isMasked))}
          />
        </View>
      </FieldRow>
    </View>
  );
}

const isPasswordLabel = (label: string) => label.includes('ontraseña');

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  texts: { flex: 1 },
  label: { zIndex: 1, paddingTop: fieldHeights.top, paddingLeft: INDENT, pointerEvents: 'none' },
  input: {
    // Without a least width a browser keeps room for twenty letters.
    minWidth: 0,
    paddingLeft: INDENT,
    paddingRight: 0,
    paddingBottom: fieldHeights.bottom,
    fontSize: TEXT_SIZE,
    ...withoutBrowserOutline,
  },
});
