/*
 * Renders a text field with a floating label, a message and an optional icon at its right end.
 * Typed text goes through `update`, which cleans it, reports it to the parent and then validates
 * it. The resulting error string drives the rest: it selects the colours, fills the message,
 * influences the icon and sets `aria-invalid`, and an empty string means that there is no error.
 * The text and the mask are state of the field itself, so the parent follows the text through a
 * callback instead of controlling it.
 */
import { type Ref, useId, useState } from 'react';
import { Easing, Platform, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { withoutBrowserOutline } from '@/design-system/input/useInputStyles';
import { useFontFamily } from '@/platform/fonts';

import { colores, usePreventDoubleTap } from '../ui';
import { autofillSafeTextStyle } from './autofillSafeTextStyle';
import { fieldColors, type FieldColors } from './fieldColors';
import { fieldLabelProps } from './fieldLabelProps';
import { FieldMessage } from './FieldMessage';
import { FieldRow, ICON_SPACE } from './FieldRow';
import { fieldHeights, FloatingLabel, MAX_FONT_SCALE, TEXT_SIZE, useFontScale } from './FloatingLabel';
import { cleaners, keyboards } from './keyboards';
import { OPTIONAL, OptionalMark } from './OptionalMark';
import { RightIcon, type RightIcons } from './RightIcon';
import { useCleanedText } from './useCleanedText';
import { useFieldError } from './useFieldError';
import { type RuleSet, Validator } from './Validator';

export interface InputFormProps extends FieldColors, RightIcons {
  ref?: Ref<TextInput>;
  /** The label. If it contains "ontraseña", the field is for a password. */
  defaultText: string;
  /** The initial text. Later changes to this prop are ignored. */
  textInput?: string;
  /** Called with the cleaned text on every change, before validation. */
  setValueToUpdate?: (text: string) => void;
  /** Also determines the keyboard. */
  autoComplete?: TextInputProps['autoComplete'];
  /**
   * Wins over a mode that `keyboards` gives for `autoComplete`, because it is spread later.
   */
  inputMode?: TextInputProps['inputMode'];
  /**
   * Sets only the initial mask. Afterwards, the toggle in `RightIcon` decides.
   */
  secureText?: boolean;
  contextMenuHidden?: boolean;

  /**
   * When false, typing leaves the error as it is, even if the text becomes empty.
   */
  validateInput?: boolean;
  paramsValidate?: RuleSet;
  requiredErrorMessage?: string;
  messageError?: string;
  footer?: string;

  /**
   * Changes the label's text and colour and the accessible name, but not the validation.
   */
  optional?: boolean;
  /** SVG markup. */
  icon?: string;
  iconWidth?: number;
  iconHeight?: number;
  entryDuration?: number;
  verticalMargin?: number;
  labelLight?: boolean;
  /**
   * When false, the text and the cursor keep `colors.text` during an error, while the message and
   * the icon still use `colors.state`.
   */
  changeTextColorWithError?: boolean;
}

const elastic = Easing.elastic(1);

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

  // Works with the value returned by `change`, because `text` still holds the previous text until
  // the next render.
  const update = (typed: string) => {
    const value = change(typed);
    setValueToUpdate?.(value);
    if (validateInput) {
      // Empty text never reaches the validator, so `paramsValidate` needs no rule for it. For
      // valid text, `errorMessage` is empty, which clears an earlier error.
      setError(value === '' ? requiredErrorMessage : Validator.validate(value, paramsValidate).errorMessage);
    }
  };

  const hasError = error !== '';
  // Text keeps the label raised after the focus is lost. Otherwise, the label would cover it.
  const isRaised = hasFocus || text !== '';
  const colors = fieldColors(colorsAndIcons, hasError);
  const textColor = changeTextColorWithError ? colors.state : colors.text;
  // An error takes precedence over the raised state. For optional fields, a fixed colour replaces
  // this one below.
  const labelColor = hasError ? colors.state : isRaised ? colors.raisedLabel : colors.label;

  // The input extends behind its label, so that a press on the label focuses it.
  const labelHeight = fieldHeights.label * fontScale;
  const paddingTop = labelHeight + fieldHeights.gap;
  // The negative margin moves the input up behind the label, and the padding brings its text back
  // down. With a scaled label height of 20 and a gap of 4, the input starts 20 higher and has a
  // padding of 24, so the text starts 4 below the label.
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
              // On phones, the submit key closes the keyboard. In browsers, it would only remove the focus.
              blurOnSubmit={Platform.OS !== 'web'}
              autoComplete={autoComplete}
              {...(autoComplete && keyboards[autoComplete])}
              {...(inputMode && { inputMode })}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              // On Android, `selectionColor` would also fill the background of selected text and hide it.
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

/**
 * Without the first letter, both "Contraseña" and "contraseña" match, but "CONTRASEÑA" does not.
 */
const isPasswordLabel = (label: string) => label.includes('ontraseña');

/**
 * The label lies above the input that extends behind it, so it needs `zIndex` to stay visible and
 * `pointerEvents: 'none'` to let presses through. Both use `ICON_SPACE` on the left, which aligns
 * the label with the text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  texts: { flex: 1 },
  label: { zIndex: 1, paddingTop: fieldHeights.top, paddingLeft: ICON_SPACE, pointerEvents: 'none' },
  input: {
    // Without `minWidth`, browsers reserve room for twenty characters.
    minWidth: 0,
    paddingLeft: ICON_SPACE,
    paddingRight: 0,
    paddingBottom: fieldHeights.bottom,
    fontSize: TEXT_SIZE,
    ...withoutBrowserOutline,
  },
});
