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
import { FieldRow, INDENT } from './FieldRow';
import { fieldHeights, FloatingLabel, MAX_FONT_SCALE, TEXT_SIZE, useFontScale } from './FloatingLabel';
import { OptionalMark } from './OptionalMark';
import { useFieldError } from './useFieldError';

export interface ButtonSelectFormProps extends FieldColors {
  ref?: Ref<View>;
  /** What is chosen, or a text that stands there until then. */
  textInput?: string;
  label?: string;
  /** Opens the screen's own chooser. */
  callbak?: () => void;
  /** What there is to choose from is still on its way: the field shows that, and takes no press. */
  isLoading?: boolean;
  /** The window with the choices is open. */
  isChoosing?: boolean;
  /** Of a field that opens below itself. */
  isExpanded?: boolean;
  /** What the screen finds wrong. It shows when it changes. */
  messageError?: string;
  /** Help in the place of the error. */
  footer?: string;
  optional?: boolean;
  /** An SVG text, as the other icon. */
  icon?: string;
  iconWidth?: number;
  iconHeight?: number;
  secondIcon?: string;
  rightIconWidth?: number;
  rightIconHeight?: number;
  entryDuration?: number;
  /** Wins over the colours and weights below. */
  textStyle?: StyleProp<TextStyle>;
  textLight?: boolean;
  labelLight?: boolean;
  /** Lets the label rest in the middle of the field while there is no value. */
  labelAnimated?: boolean;
}

/** A field whose value is picked, not typed. */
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
  useImperativeHandle(ref, () => field.current!, [field]);

  const isRaised = !labelAnimated || textInput !== '';
  const colors = fieldColors(givenColors, error !== '');
  const animatedColor = isRaised ? colors.raisedLabel : colors.text;
  const optionalMark = optional && <OptionalMark color={colors.text} />;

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
            // Enlarged, most values would be cut off where they begin to differ.
            numberOfLines={fontScale > 1 ? 0 : 1}
            ellipsizeMode="clip"
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            style={[
              styles.value,
              {
                // The line stays while there is no value.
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

const styles = StyleSheet.create({
  area: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  besideIcon: { paddingLeft: INDENT },
  texts: { flex: 1, gap: fieldHeights.gap, paddingTop: fieldHeights.top, paddingBottom: fieldHeights.bottom },
  valueOnly: { paddingTop: 13.5, paddingBottom: 13.5 },
  value: {
    fontSize: TEXT_SIZE,
    lineHeight: fieldHeights.text,
    // Android would paint a second line over what lies beneath.
    overflow: 'hidden',
    ...(Platform.OS === 'web' && ({ textOverflow: 'clip' } as object)),
  },
});
