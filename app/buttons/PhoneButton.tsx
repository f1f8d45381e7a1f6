/*
 * Shows a round phone button at the right edge that calls the line stored under
 * "LLAMADA_EMERGENCIA".
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { parameter, type StringConstants } from '@/core/store';
import { Icon, IconTypes, RegularIcons } from '@/design-system';

import { colores, isTallWindow } from '../ui';
import { llamar, numberToDial } from './llamar';

/**
 * Without `stringConstants`, `numberToDial` falls back to the global ones through its default
 * value. It runs on each press, and adds the prefix only if the line has exactly seven digits.
 */
export function PhoneButton({ stringConstants }: { stringConstants?: StringConstants }) {
  const line = parameter('LLAMADA_EMERGENCIA', stringConstants);
  return (
    <View style={[styles.strip, isTallWindow && styles.foot]}>
      <Pressable
        role="button"
        aria-label="Llamar a la línea de atención"
        onPress={() => llamar(numberToDial(line, stringConstants))}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Icon
          name={RegularIcons.Phone}
          type={IconTypes.regular}
          width={26}
          height={26}
          fill={colores.coloresPrimarios.azulArvelia1}
        />
      </Pressable>
    </View>
  );
}

/**
 * In a tall window the automatic top margin takes up the free space and pushes the strip to the
 * bottom. The radius of 28 is half of 56, which makes a circle.
 */
const styles = StyleSheet.create({
  strip: { width: '100%', alignItems: 'flex-end', padding: 16 },
  foot: { marginTop: 'auto' },
  button: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colores.gris.grisClaro2,
  },
  pressed: { opacity: 0.6 },
});
