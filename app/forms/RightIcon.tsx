import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';

import { pressOnSpace } from '@/design-system/pressOnKey';

import { accessibilityLabelFor, SvgImage } from '../ui';

/** SVG markup for the icon at the right end of a text field. Without `secondIcon`, there is no icon. */
export interface RightIcons {
  secondIcon?: string;
  /** For an error in a field that is not for passwords. */
  secondIconError?: string;
  /** For a visible password. */
  secondIconViewPassword?: string;
  /** For a hidden password with an error. With `focus`, also while the text has fewer than three characters. */
  secondIconChange?: string;
  /** For a visible password with an error. */
  secondIconChangeViewPassWord?: string;
  focus?: boolean;
}

interface FieldState {
  isPassword: boolean;
  isMasked: boolean;
  hasError: boolean;
  text: string;
}

function chooseIcon(icons: RightIcons, { isPassword, isMasked, hasError, text }: FieldState): string | undefined {
  const { secondIcon, secondIconViewPassword = secondIcon, secondIconChange, focus } = icons;
  if (secondIconChange && focus && text.length < 3) return secondIconChange;

  const normalIcon = isPassword && !isMasked ? secondIconViewPassword : secondIcon;
  if (!hasError) return normalIcon;
  if (!isPassword) return icons.secondIconError ?? normalIcon;
  return (isMasked ? secondIconChange : icons.secondIconChangeViewPassWord) ?? normalIcon;
}

interface RightIconProps extends FieldState {
  label: string;
  icons: RightIcons;
  color: ColorValue;
  onToggle: () => void;
}

export function RightIcon({ label, icons, color, onToggle, ...field }: RightIconProps) {
  const icon = chooseIcon(icons, field);
  if (!icons.secondIcon || !icon) return null;

  const picture = <SvgImage fileSvg={icon} width={22} height={22} color={color} />;
  if (!field.isPassword) {
    return (
      <View aria-hidden style={styles.place}>
        {picture}
      </View>
    );
  }
  return (
    <Pressable
      role="switch"
      aria-label={accessibilityLabelFor('Mostrar caracteres', label)}
      aria-checked={!field.isMasked}
      onPress={onToggle}
      {...pressOnSpace(onToggle)}
      style={styles.place}
    >
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: { width: 44, alignItems: 'center', justifyContent: 'center' },
});
