/*
 * Renders a themed text button with optional icons on either side. The variant selects a look from
 * the theme, the size selects the padding, and the disabled state selects the label's style, whose
 * colour is also given to the icons. The layers are combined in one style array, where a later
 * entry overrides an earlier one.
 */
import { cloneElement, type ReactElement, use } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { hitSlopFor } from '../hitSlopFor';
import { OstrivanContext } from '../provider';
import { CaseTypes, Text, TextAligns, VariantText } from '../text';
import type { Theme } from '../theme';
import { buttonLooks } from './buttonLooks';
import { ButtonVariants } from './variants';

/**
 * `style` is narrowed to a plain style: unlike the one of `Pressable`, it can't be a function of
 * the pressed state.
 */
export interface ButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  text?: string;
  startIcon?: ReactElement<{ fill?: unknown }>;
  endIcon?: ReactElement<{ fill?: unknown }>;
  variant?: ButtonVariants;
  size?: keyof Theme['spacing']['paddignButton'];
  /**
   * The pressed look is applied only when this is set, so by default a press changes nothing in
   * the button's style.
   */
  enablePressed?: boolean;
  caseType?: CaseTypes;
  style?: StyleProp<ViewStyle>;
}

/**
 * The remaining props are spread after the button's own, so a caller can replace `role` or
 * `hitSlop`. `disabled` is taken out first because the label and the look depend on it as well.
 */
export function Button({
  text,
  startIcon,
  endIcon,
  variant = ButtonVariants.contained,
  size = 'Medium',
  disabled = false,
  enablePressed = false,
  caseType = CaseTypes['Title Case'],
  style,
  ...others
}: ButtonProps) {
  const { theme } = use(OstrivanContext);
  const look = buttonLooks(theme)[variant];
  const label = disabled ? look.textDisabled : look.text;
  // The result can be undefined at run time, in spite of the type. React Native skips undefined
  // entries in a style array, and the height used for the hit area then falls back to the line
  // height alone. With a vertical padding of 10 and a line height of 16 it would be 2 * 10 + 16 =
  // 36.
  const padding = theme.spacing.paddignButton[size];
  // An unknown size has no padding.
  const height = 2 * (padding?.paddingVertical ?? 0) + theme.typography.button.lineHeight.lineHeightMovil;

  // Cloning overrides the element's own `fill`, which keeps icon and label in the same colour,
  // also when disabled.
  const icon = (element: ReactElement<{ fill?: unknown }>) => (
    <View style={[styles.icon, theme.sizes.icon.ExtraSmall]}>{cloneElement(element, { fill: label.color })}</View>
  );

  // The order of the styles is a rule: disabled comes after pressed and so wins over it, and the
  // caller's `style` comes last and can override both.
  return (
    <View style={styles.centred}>
      <Pressable
        role="button"
        disabled={disabled}
        hitSlop={hitSlopFor(height)}
        style={({ pressed }) => [
          styles.frame,
          padding,
          theme.sizes.button,
          look.button,
          enablePressed && pressed && look.pressed,
          disabled && look.disabled,
          style,
        ]}
        {...others}
      >
        {startIcon && icon(startIcon)}
        <Text variant={VariantText.button} align={TextAligns.center} caseType={caseType} style={[styles.label, label]}>
          {text}
        </Text>
        {endIcon && icon(endIcon)}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  // Makes a long label wrap instead of overflowing its row.
  centred: { alignItems: 'center', maxWidth: '100%' },
  frame: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { marginHorizontal: 5 },
  // With a line height equal to the font size, iOS cuts off the tilde of "Ñ". The margin keeps the button's height.
  label: { flexShrink: 1, lineHeight: 20, marginVertical: -2 },
});
