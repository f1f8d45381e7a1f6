/*
 * Draws one choice of a radio group as a row that can be pressed: a ring, filled when checked, and
 * then the caller's content. It keeps no selection itself, so the parent has to change `isChecked`
 * in response to `onPress`.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ariaCheckedProps } from '@/design-system/ariaCheckedProps';
import { pressOnSpace } from '@/design-system/pressOnKey';

import { colores } from './colores';
import { estilosGenerales } from './estilosGenerales';

interface RadioRowProps {
  isChecked: boolean;
  onPress: () => void;
  /**
   * Overrides the row's own styles, but the background of a pressed row still wins.
   */
  style?: StyleProp<ViewStyle>;
  ringStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A press on a row that is already checked calls `onPress` too, so the handler has to accept
 * repeats.
 */
export function RadioRow({ isChecked, onPress, style, ringStyle, children }: RadioRowProps) {
  return (
    <Pressable
      role="radio"
      {...ariaCheckedProps(isChecked)}
      onPress={() => onPress()}
      {...pressOnSpace(() => onPress())}
      style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
    >
      <View style={[estilosGenerales.radioButton, ringStyle]}>
        {isChecked && <View style={estilosGenerales.radioButtonInterno} />}
      </View>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 48,
    paddingHorizontal: 18,
    paddingVertical: 10,
  },
  pressed: { backgroundColor: colores.gris.grisClaro2 },
});
