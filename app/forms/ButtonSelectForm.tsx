/*
 * Renders a field that looks like a text input but is pressed to open a chooser, which the caller
 * supplies. It stores no value: the caller passes in the text to show and reacts to `callbak`. The
 * current error, if any, picks the colours and goes to both the message below and the
 * accessibility hint. `FieldRow` draws the frame and the left icon, while this component only
 * leaves room for that icon.
 */
import { type Ref, useId, useImperativeHandle } from 'react';
import {
  ActivityIndicator,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native';

import { useFontFamily } from '@/platform/fonts';

import { colores, SvgImage, useReturnFocus } from '../ui';
import { fieldColors, type FieldColors } from './fieldColors';
import { FieldMessage } from './FieldMessage';
import { FieldRow, ICON_SPACE } from './FieldRow';
import { fieldHeights, FloatingLabel, MAX_FONT_SCALE, TEXT_SIZE, useFontScale } from './FloatingLabel';
import { OptionalMark } from './OptionalMark';
import { useFieldError } from './useFieldError';

export interface ButtonSelectFormProps extends FieldColors {
  ref?: Ref<View>;
  /** The chosen value, or a placeholder until there is one. */
  textInput?: string;
  label?: string;
  /** Called when the member presses the field. */
  callbak?: () => void;
  /**
   * Disables the field and shows a spinner in place of `secondIcon`.
   */
  isLoading?: boolean;
  /**
   * Callers keep this true while their chooser is on screen. It is handed to `useReturnFocus`,
   * which supplies the ref of the pressable.
   */
  isChoosing?: boolean;
  /** Only for fields whose options open below them. */
  isExpanded?: boolean;
  messageError?: string;
  /**
   * Help text below the field. An error takes its place, both there and in the accessibility hint.
   */
  footer?: string;
  /**
   * Adds the mark after the label if `labelAnimated` is set, otherwise after the value. The value
   * then has a fixed colour instead of the one for the field's state.
   */
  optional?: boolean;
  /** SVG markup, like `secondIcon`. */
  icon?: string;
  iconWidth?: number;
  iconHeight?: number;
  secondIcon?: string;
  rightIconWidth?: number;
  rightIconHeight?: number;
  entryDuration?: number;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Uses the regular font for the value. It is applied last, so it also wins over a font family in
   * `textStyle`.
   */
  textLight?: boolean;
  labelLight?: boolean;
  /** Keeps the label in the middle of the field while there is no value. */
  labelAnimated?: boolean;
}

export function ButtonSelectForm({
  ref,
  textInput = '',
  label = '',
  callbak,
  isLoading = false,
  isChoosing = false,
  isExpanded,
  messageError,
  footer,
  optional = false,
  icon,
  iconWidth = 18,
  iconHeight = 18,
  secondIcon,
  rightIconWidth = 20,
  rightIconHeight = 20,
  entryDuration = 0,
  textStyle,
  textLight = false,
  labelLight = false,
  labelAnimated = false,
  ...givenColors
}: ButtonSelectFormProps) {
  const messageId = useId();
  const regular = useFontFamily('Roboto-Regular');
  const medium = useFontFamily('Roboto-Medium');
  const fontScale = useFontScale();
  const [error] = useFieldError(messageError);

  const field = useReturnFocus(isChoosing);
  // The caller's ref and `useReturnFocus` need the same view, but the pressable takes only one
  // ref, so the view is passed on here. It is already set at this point, because React attaches
  // the refs of children before it runs this handle.
  useImperativeHandle(ref, () => field.current!, [field]);

  // With `labelAnimated`, an empty value leaves the label resting in the middle, and "2024/03/5"
  // raises it. Without `labelAnimated`, the label is always raised.
  const isRaised = !labelAnimated || textInput !== '';
  const colors = fieldColors(givenColors, error !== '');
  // A resting label stands where the value would be, so it takes the colour of the text until it
  // is raised.
  const animatedColor = isRaised ? colors.raisedLabel : colors.text;
  const optionalMark = optional && <OptionalMark color={colors.text} />;

  // `messageId` links the pressable to its message for screen readers, so both must use the same
  // id. Above a font scale of 1, the value may take any number of lines, since 0 means no limit.
  // Its minimum height grows as well: a text height of 20 at scale 1.5 gives 30.
  return (
    <FieldRow
      {...{ colors, icon, iconWidth, iconHeight, entryDuration }}
      message={<FieldMessage id={messageId} error={error} help={footer} color={colors.state} />}
    >
      <Pressable
        ref={field}
        role="button"
        accessibilityHint={error || footer}
        aria-describedby={messageId}
        aria-expanded={isExpanded}
        aria-busy={isLoading}
        disabled={isLoading}
        onPress={() => callbak?.()}
        style={[styles.area, icon !== undefined && styles.besideIcon]}
      >
        <View style={[styles.texts, label === '' && styles.valueOnly]}>
          {label !== '' && (
            <FloatingLabel isRaised={isRaised} light={labelLight} color={labelAnimated ? animatedColor : colors.label}>
              {label}
              {labelAnimated && optionalMark}
            </FloatingLabel>
          )}
          <Text
            // With a large font, one line would cut off long values just where they begin to differ.
            numberOfLines={fontScale > 1 ? 0 : 1}
            ellipsizeMode="clip"
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            style={[
              styles.value,
              {
                // Keeps the height while there is no value.
                minHeight: fieldHeights.text * fontScale,
                fontFamily: medium,
                color: optional ? colores.negro.negro70 : colors.state,
              },
              textStyle,
              textLight && { fontFamily: regular },
            ]}
          >
            {textInput}
            {!labelAnimated && optionalMark}
          </Text>
        </View>
        {isLoading ? (
          <ActivityIndicator size="small" color={colors.text} />
        ) : (
          secondIcon && (
            <SvgImage fileSvg={secondIcon} width={rightIconWidth} height={rightIconHeight} color={colors.text} />
          )
        )}
      </Pressable>
    </FieldRow>
  );
}

/**
 * `besideIcon` relies on `paddingLeft` taking precedence over `paddingHorizontal`. `valueOnly`
 * replaces the paddings of 7 when there is no label, so a text height of 20 gives a field of 20 +
 * 2 × 13.5 = 47.
 */
const styles = StyleSheet.create({
  area: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  besideIcon: { paddingLeft: ICON_SPACE },
  texts: { flex: 1, gap: fieldHeights.gap, paddingTop: fieldHeights.top, paddingBottom: fieldHeights.bottom },
  valueOnly: { paddingTop: 13.5, paddingBottom: 13.5 },
  value: {
    fontSize: TEXT_SIZE,
    lineHeight: fieldHeights.text,
    // On Android, a second line would otherwise be painted over the content below.
    overflow: 'hidden',
    ...(Platform.OS === 'web' && ({ textOverflow: 'clip' } as object)),
  },
});
