import { Pressable, StyleSheet, View } from 'react-native';

import { pressOnEnter } from '@/design-system/pressOnKey';

import { MessageText } from '../message';
import { colores, usePreventDoubleTap } from '../ui';
import { CheckBox } from './CheckBox';

interface CheckBoxRowProps {
  label: string;
  isChecked: boolean;
  onPress: () => void;
  /** Makes the text a link to what is agreed to. */
  onPressLabel?: () => void;
}

/** A box to tick, and what the tick means. */
export function CheckBoxRow({ label, isChecked, onPress, onPressLabel }: CheckBoxRowProps) {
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
        // Screen readers hear it from the box.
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
