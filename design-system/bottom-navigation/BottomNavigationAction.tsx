/*
 * Renders one entry of a bottom bar: an icon button above a label, acting together as a single
 * button. It reads the selection from the surrounding bar to choose the look of both, and on a
 * press updates the bar before telling the caller. The icon comes from the caller as an element
 * and is cloned with the props that the action controls.
 */
import { cloneElement, use, type ReactElement } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { ariaCurrentProps } from '../ariaCurrentProps';
import { BgColors, type IconButtonProps } from '../button';
import { IconTypes } from '../icons';
import { unfocusableProps } from '../PressArea';
import { OstrivanContext } from '../provider';
import { Text, TextAligns } from '../text';
import { IconSizes } from '../theme';
import { SelectionContext } from './BottomNavigation';

export interface BottomNavigationActionProps<Value> {
  label?: string;
  value?: Value;
  icon: ReactElement<IconButtonProps>;
  onSelected?: (value: Value | undefined) => void;
}

/**
 * `Value` is inferred from `value`. As that prop is optional, `onSelected` may receive undefined.
 */
export function BottomNavigationAction<Value>({ label, value, icon, onSelected }: BottomNavigationActionProps<Value>) {
  const { primaryColors } = use(OstrivanContext).theme.colors;
  const [selected, select] = use(SelectionContext);
  // Strict equality means that object values must be the same reference as the bar's selection to
  // match.
  const isSelected = value === selected;

  // There is no check for the current selection, so pressing an action that is already selected
  // calls `onSelected` again.
  const onPress = () => {
    select(value);
    onSelected?.(value);
  };

  // The icon button is itself pressable and takes the touches that land on it, so it needs the
  // same `onPress` for a tap on the icon to select. The cloned props override the caller's, and
  // `inaccessible` comes last so that nothing before it can expose the icon as a second button.
  return (
    <Pressable role="button" {...ariaCurrentProps(isSelected)} onPress={onPress} style={styles.action}>
      {cloneElement(icon, {
        size: IconSizes.Little,
        ...(isSelected ? selectedIcon : unselectedIcon),
        onPress,
        ...inaccessible,
      })}
      <Text
        align={TextAligns.center}
        bold={isSelected}
        style={[styles.label, isSelected && { color: primaryColors.main }]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The explicit undefined matters: `cloneElement` then clears any `customStyles` on the caller's
 * icon, which would otherwise take precedence over the white colour set.
 */
const selectedIcon: Partial<IconButtonProps> = {
  type: IconTypes.solid,
  bgColor: BgColors.white,
  customStyles: undefined,
};

/**
 * These entries replace the styles of whatever `bgColor` the icon has. The elevation of 0 is
 * needed to cancel the shadow in the icon button's frame, which would show around a transparent
 * background. The icon type is left as the caller set it.
 */
const unselectedIcon: Partial<IconButtonProps> = {
  customStyles: {
    icon: { backgroundColor: 'transparent', fill: '#212121', fillOutlined: '#212121', elevation: 0 },
    pressed: { backgroundColor: 'transparent' },
    disabled: { backgroundColor: 'transparent', fill: '#212121' },
  },
};

/** Hides the icon button from the keyboard and screen readers, which use the surrounding action instead. */
const inaccessible: Partial<IconButtonProps> = { ...unfocusableProps, role: 'none', 'aria-hidden': true };

const styles = StyleSheet.create({
  action: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 4 },
});
