import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';

import { pressOnSpace } from '@/design-system/pressOnKey';

import { accessibilityLabelFor, SvgImage } from '../ui';

/** The icons at the right end of a text field, as SVG texts. Without the first there is none. */
export interface RightIcons {
  secondIcon?: string;
  /** Of a field that holds no password, in error. */
  secondIconError?: string;
  /** Of a password that can be read. */
  secondIconViewPassword?: string;
  /** Of a hidden password in error; with `focus` also while there are fewer than three letters. */
  secondIconChange?: string;
  /** Of a password that can be read, in error. */
  secondIconChangeViewPassWord?: string;
  focus?: boolean;
}

interface FieldState {
  isPassword: boolean;
  isMasked: boolean;
  hasError: boolean;
  text: string;
}

function choose(icons: RightIcons, { isPassword, isMasked, hasError, text }: FieldState): string | undefined {
  const { secondIcon, secondIconViewPassword = secondIcon, secondIconChange, focus } = icons;
  if (secondIconChange && focus && text.length < 3) return secondIconChange;

  const inOrder = isPassword && !isMasked ? secondIconViewPassword : secondIcon;
  if (!hasError) return inOrder;
  if (!isPassword) return icons.secondIconError ?? inOrder;
  return (isMasked ? secondIconChange : icons.secondIconChangeViewPassWord) ?? inOrder;
}

interface RightIconProps extends FieldState {
  /** Of the field. */
  label: string;
  icons: RightIcons;
  color: ColorValue;
  /** Hides or shows the password. */
  onToggle: () => void;
}

export function RightIcon({ label, icons, color, onToggle, ...field }: RightIconProps) {
  const icon = choose(icons, field);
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
