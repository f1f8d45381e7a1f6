/*
 * Puts a checkbox beside its label and gives the label one of two roles. Without `onPressLabel`,
 * pressing the text does the same as pressing the box. With it, the text becomes a link with its
 * own action, and only the box changes the choice.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { pressOnEnter } from '@/design-system/pressOnKey';

import { MessageText } from '../message';
import { colores, usePreventDoubleTap } from '../ui';
import { CheckBox } from './CheckBox';

interface CheckBoxRowProps {
  label: string;
  isChecked: boolean;
  onPress: () => void;
  onPressLabel?: () => void;
}

export function CheckBoxRow({ label, isChecked, onPress, onPressLabel }: CheckBoxRowProps) {
  // Box and label share this one guard, so a tap on each in quick succession passes through the
  // same check. The link's action does not go through it.
  const once = usePreventDoubleTap();
  const press = () => once(onPress);
  return (
    <View style={styles.row}>
      <CheckBox label={label} isChecked={isChecked} onPress={press} />
      {onPressLabel ? (
        <Pressable
          role="link"
          hitSlop={{ top: 10, bottom: 10 }}
          onPress={onPressLabel}
          {...pressOnEnter(onPressLabel)}
          style={styles.text}
        >
          <MessageText style={styles.link}>{label}</MessageText>
        </Pressable>
      ) : (
        // Screen readers already read the label with the checkbox.
        <MessageText aria-hidden onPress={press} style={styles.text}>
          {label}
        </MessageText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  text: { flexShrink: 1 },
  link: { textDecorationLine: 'underline', color: colores.coloresPrimarios.azulArvelia3 },
});
