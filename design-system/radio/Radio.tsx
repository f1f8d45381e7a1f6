/*
 * Draws one option of a radio group. The choice isn't stored here: the radio compares its value
 * with the one in `RadioContext` and passes its own to the group when it is pressed. Touch and, in
 * browsers, the space key take the same path.
 */
import { use } from 'react';
import {
  Pressable,
  StyleSheet,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { ariaCheckedProps } from '../ariaCheckedProps';
import { enumeration } from '../enumeration';
import { Icon, IconTypes, RegularIcons } from '../icons';
import { pressOnSpace } from '../pressOnKey';
import { OstrivanContext } from '../provider';
import { Text } from '../text';
import { RadioContext } from './RadioGroup';

export const RadioVariants = enumeration('standard', 'contained');
export type RadioVariants = keyof typeof RadioVariants;

export interface RadioProps<Value> extends Omit<PressableProps, 'onPress' | 'style' | 'children'> {
  label?: string;
  value?: Value;
  variant?: RadioVariants;
  onPress?: (event: GestureResponderEvent, value: Value | undefined) => void;
  style?: StyleProp<ViewStyle>;
}

export function Radio<Value>({
  label,
  value,
  variant = RadioVariants.standard,
  disabled = false,
  onPress,
  style,
  ...others
}: RadioProps<Value>) {
  const { colors, sizes } = use(OstrivanContext).theme;
  const { primaryColors, neutralColors } = colors;
  const [selected, select] = use(RadioContext);
  // Compares by identity, so object values have to be the same instance as the group's.
  const isChecked = value === selected;

  // Runs on each press, even if the radio is already chosen, so `onPress` can't be taken as a sign
  // of a change.
  const choose = (event: GestureResponderEvent) => {
    select(value);
    onPress?.(event, value);
  };

  // The key handler is left out when disabled, as it is separate from the press handling that
  // `disabled` turns off. On other platforms it is undefined and the spread adds nothing.
  return (
    <Pressable
      role="radio"
      {...ariaCheckedProps(isChecked)}
      disabled={disabled}
      hitSlop={styles.row.marginVertical}
      onPress={choose}
      {...(disabled ? undefined : pressOnSpace(choose))}
      style={[styles.row, variant === RadioVariants.contained && styles.contained, style]}
      {...others}
    >
      <Icon
        type={IconTypes.regular}
        name={isChecked ? RegularIcons.CircleDot : RegularIcons.Circle}
        fill={isChecked ? primaryColors.main : neutralColors[400]}
        {...sizes.icon.Little}
      />
      <Text bold={isChecked} style={[styles.label, isChecked && { color: primaryColors.main }]}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The vertical margin doubles as the hit area, so the gap of 14 between two rows is split evenly,
 * 7 to each.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 7 },
  contained: { paddingHorizontal: 15, paddingVertical: 13.5, borderRadius: 5, backgroundColor: '#f8f8f8' },
  label: { flex: 1, paddingStart: 15 },
});
