/*
 * A checkbox whose state lives in the surrounding CheckboxGroup. It reads the selection from the
 * context, and a press sends back a new list with its value added or removed. Outside a group the
 * context's default has no selection and a setter that does nothing, so the box stays unchecked,
 * though onPress is still called.
 */
import { use } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { ariaCheckedProps } from '../ariaCheckedProps';
import { enumeration } from '../enumeration';
import { Icon, IconTypes } from '../icons';
import { pressOnSpace } from '../pressOnKey';
import { OstrivanContext } from '../provider';
import { Text } from '../text';
import { CheckBoxContext, type CheckboxValue } from './CheckboxGroup';

/**
 * The constant and the type share a name, so one import serves both as a value and as a type.
 */
export const CheckboxVariants = enumeration('standard', 'contained');
export type CheckboxVariants = keyof typeof CheckboxVariants;

export interface CheckboxProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  label?: string;
  value?: CheckboxValue;
  variant?: CheckboxVariants;
  /**
   * Also receives the box's value, so one handler can serve several boxes. It is not told whether
   * the box is now checked.
   */
  onPress?: (event: GestureResponderEvent, value?: CheckboxValue) => void;
  style?: StyleProp<ViewStyle>;
}

export function Checkbox({
  label,
  value,
  variant = CheckboxVariants.standard,
  onPress,
  style,
  ...others
}: CheckboxProps) {
  const { colors, sizes } = use(OstrivanContext).theme;
  const [selection, select] = use(CheckBoxContext);
  // An empty string and 0 count as no value, so such a box is never checked and never changes the
  // selection.
  const checked = Boolean(value && selection?.includes(value));

  // Also handles the space key, unless the box is disabled. Both branches build a new list and
  // leave the old one untouched, because the group notices a change by the list's identity.
  const toggle = (event: GestureResponderEvent) => {
    if (checked) select(selection?.filter((other) => other !== value));
    else if (value) select([...(selection ?? []), value]);
    onPress?.(event, value);
  };

  return (
    <Pressable
      role="checkbox"
      {...ariaCheckedProps(checked)}
      hitSlop={styles.pressable.marginVertical}
      onPress={toggle}
      {...(others.disabled ? undefined : pressOnSpace(toggle))}
      style={[styles.pressable, variant === CheckboxVariants.contained && styles.pressableContained, style]}
      {...others}
    >
      {checked ? (
        <Icon name="SquareCheck" type={IconTypes.solid} fill={colors.primaryColors.main} {...sizes.icon.Little} />
      ) : (
        <Icon name="Square" type={IconTypes.regular} fill={colors.neutralColors[400]} {...sizes.icon.Little} />
      )}
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

/**
 * The vertical margin of pressable is also used as its hitSlop, so a press in the gap around a box
 * still counts. Changing one changes the other.
 */
const styles = StyleSheet.create({
  pressable: { flexDirection: 'row', alignItems: 'center', marginVertical: 7 },
  pressableContained: {
    backgroundColor: '#f8f8f8',
    borderRadius: 5,
    paddingHorizontal: 15,
    paddingVertical: 13.5,
  },
  label: { flexShrink: 1, paddingStart: 15 },
});
