/*
 * Draws a text field with a label, icons, a clear button and a message, and reports presses on its
 * parts. The text belongs to the caller: the clear button only reports its press.
 * `useFloatingLabel` keeps the focus state and decides whether the label is raised, and
 * `useInputStyles` turns that and the other states into styles. Press areas are nested, and the
 * innermost one takes the press, so a part inside the container has to call `onPressContainer`
 * itself.
 */
import { cloneElement, use, useEffect, useId, useRef, type ReactElement } from 'react';
import {
  Animated,
  TextInput,
  View,
  type ColorValue,
  type GestureResponderEvent,
  type TextInputProps,
} from 'react-native';

import { enumeration } from '../enumeration';
import { Icon, SolidIcons } from '../icons';
import { PressArea } from '../PressArea';
import { OstrivanContext } from '../provider';
import { InputModeOptions, OnPressDecoratorsTypes, Text } from '../text';
import { pressStartProps } from './pressStartProps';
import { useFloatingLabel } from './useFloatingLabel';
import { useInputStyles } from './useInputStyles';

export const InputVariants = enumeration('outlined', 'standard');
export type InputVariants = keyof typeof InputVariants;

/** An icon with an `aria-label` is a button. */
type InputIcon = ReactElement<{ fill?: ColorValue; 'aria-label'?: string; 'aria-expanded'?: boolean }>;

export interface InputProps extends Omit<TextInputProps, 'inputMode'> {
  label?: string;
  /** Pass "default" on a light background, and any other string on a dark one. */
  inputStyle?: 'default' | (string & {});
  variant?: InputVariants;
  required?: boolean;
  /**
   * Blocks editing and disables the icons and the clear button, but a press on the label is still
   * reported.
   */
  disabled?: boolean;
  helperText?: string;
  /**
   * A text that isn't empty puts the field in its error state and replaces `helperText`. In the
   * outlined variant, it also brings up the clear button.
   */
  errorText?: string;
  /** Only shown in the outlined variant. */
  startIcon?: InputIcon;
  endIcon?: InputIcon;
  /**
   * Called after mounting and again whenever the function itself changes, so an inline function
   * runs after every render.
   */
  onRef?: (field: TextInput | null) => void;
  /** Called for every press on the field. If this is set, a press on the label doesn't focus the field. */
  onPressContainer?: (event: GestureResponderEvent) => void;
  /**
   * Called before `onPressContainer`. The clear button, the message and icons without a name of
   * their own only get an accessible name if this is set.
   */
  onPressDecorators?: (event: GestureResponderEvent, part: OnPressDecoratorsTypes) => void;
  inputMode?: InputModeOptions;
}

export function Input({
  value,
  label,
  placeholder,
  inputStyle = 'default',
  variant = InputVariants.standard,
  required = false,
  disabled = false,
  editable = true,
  helperText,
  errorText,
  startIcon,
  endIcon,
  onRef,
  onPressContainer,
  onPressDecorators,
  onFocus,
  onBlur,
  onPressIn,
  inputMode,
  secureTextEntry,
  style,
  ...others
}: InputProps) {
  const field = useRef<TextInput>(null);
  const messageId = useId();
  const { icon: iconSizes } = use(OstrivanContext).theme.sizes;

  const isOutlined = variant === InputVariants.outlined;
  const hasError = Boolean(errorText);
  // A placeholder raises the label just as text does, because a lowered label would lie over it.
  const { isRaised, offset, setFocus } = useFloatingLabel(Boolean(value || placeholder), field);
  const styles = useInputStyles({ isOutlined, isOnLight: inputStyle === 'default', isRaised, disabled, hasError });

  useEffect(() => {
    onRef?.(field.current);
  }, [onRef]);

  const pressPart = (part: OnPressDecoratorsTypes) => (event: GestureResponderEvent) => {
    onPressDecorators?.(event, part);
    onPressContainer?.(event);
  };
  const pressLabel = (event: GestureResponderEvent) => {
    if (!disabled && !onPressContainer) {
      // An outlined label doesn't move, so the field can get the focus at once. Otherwise, the
      // hook focuses the field when the label's movement ends.
      if (isOutlined) field.current?.focus();
      else setFocus('wanted');
    }
    pressPart('label')(event);
  };

  // The press area takes over the icon's name and expanded state, and the clone clears them, so
  // that they aren't announced twice. An icon without a name borrows the field's label. `hitSlop`
  // extends the press area into the row's padding of 5.
  const renderIcon = (icon: InputIcon, part: 'startIcon' | 'endIcon') => {
    const { fill, 'aria-label': ownName, 'aria-expanded': isExpanded } = icon.props;
    return (
      <PressArea
        name={ownName ?? (onPressDecorators && label)}
        aria-expanded={isExpanded}
        disabled={disabled}
        hitSlop={styles.row.padding}
        onPress={pressPart(part)}
        style={[styles.icon, iconSizes.Little]}
      >
        {cloneElement(icon, { fill: fill ?? styles.iconFill, 'aria-label': undefined, 'aria-expanded': undefined })}
      </PressArea>
    );
  };

  const message = hasError ? errorText : helperText;
  // Follows the same choice as `message`, so a press reports the text that is on display.
  const messagePart = hasError ? OnPressDecoratorsTypes.errorText : OnPressDecoratorsTypes.helperText;
  // `aria-describedby` refers to the press area around the message, which carries the same id.
  const semantics = {
    accessibilityLabel: label,
    accessibilityHint: message,
    'aria-describedby': messageId,
    'aria-disabled': disabled,
    'aria-invalid': hasError,
    'aria-required': required,
  };

  // `others` is spread last on the text field, so anything in it wins over the props before it.
  // Props that must be combined with the input's own logic are therefore taken out of it above:
  // `disabled` beats `editable`, and `onFocus` and `onBlur` run after the focus state is set. A
  // password is masked unless `secureTextEntry` is exactly `false`, so leaving it out masks the
  // text.
  return (
    <PressArea onPress={onPressContainer}>
      <Animated.View style={!isOutlined && [styles.floatingLabel, { transform: [{ translateY: offset }] }]}>
        <PressArea onPress={pressLabel}>
          <Text style={styles.label}>
            {label}
            {required && <Text style={styles.requiredMark}>*</Text>}
          </Text>
        </PressArea>
      </Animated.View>
      <View style={styles.frame}>
        <View style={styles.row}>
          {isOutlined && startIcon && renderIcon(startIcon, 'startIcon')}
          <TextInput
            ref={field}
            value={value}
            placeholder={placeholder}
            placeholderTextColor={styles.placeholderColor}
            editable={editable && !disabled}
            inputMode={inputMode === InputModeOptions.password ? InputModeOptions.text : inputMode}
            secureTextEntry={inputMode === InputModeOptions.password ? secureTextEntry !== false : secureTextEntry}
            style={[styles.field, style]}
            {...semantics}
            {...pressStartProps((event) => {
              // The text field takes the touch for itself, so the press area around it wouldn't
              // report this press.
              onPressContainer?.(event);
              onPressIn?.(event);
            })}
            onFocus={(event) => {
              // Keeps the label raised while the field is empty, and ends a 'wanted' focus.
              setFocus('held');
              onFocus?.(event);
            }}
            onBlur={(event) => {
              // The label only sinks again if there is neither text nor a placeholder.
              setFocus('none');
              onBlur?.(event);
            }}
            {...others}
          />
          {endIcon && renderIcon(endIcon, 'endIcon')}
        </View>
        {isOutlined && hasError && (
          <PressArea
            name={onPressDecorators && 'Borrar'}
            disabled={disabled}
            onPress={pressPart('clearValue')}
            style={styles.clearBox}
          >
            <Icon name={SolidIcons.Close} fill="#fafafa" width={10} height={10} />
          </PressArea>
        )}
      </View>
      <PressArea
        id={messageId}
        name={onPressDecorators && message}
        onPress={(event) => onPressDecorators?.(event, messagePart)}
        aria-live="polite"
      >
        <Text style={hasError ? styles.errorText : styles.helperText}>{message}</Text>
      </PressArea>
    </PressArea>
  );
}
