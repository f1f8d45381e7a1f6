/*
 * Draws a button of the sign-in screen in one of three looks. The look selects the box style of
 * the same name, and also decides the colour and underline of the label.
 */
import { Pressable, StyleSheet } from 'react-native';

import { colores, estilosGenerales, isTallWindow } from '@/app/ui';
import { Text } from '@/design-system';

interface LoginButtonProps {
  label: string;
  look?: 'filled' | 'outlined' | 'text';
  onPress: () => void;
}

/**
 * The press event isn't passed on, so a handler with optional parameters can be given directly, as
 * `SignInFields` does with `submit`.
 */
export function LoginButton({ label, look = 'filled', onPress }: LoginButtonProps) {
  return (
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={({ pressed }) => [styles.button, styles[look], pressed && styles.pressed]}
    >
      <Text align="center" style={[styles.label, look === 'filled' && styles.blue, look === 'text' && styles.link]}>
        {label}
      </Text>
    </Pressable>
  );
}

const white = colores.blanco.blanco100;

/**
 * Each value of `look` is also a key here, so a new look needs a style with the same name.
 */
const styles = StyleSheet.create({
  button: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 10, borderRadius: 24 },
  filled: { backgroundColor: white },
  outlined: { borderWidth: isTallWindow ? 2 : 1, borderColor: white },
  text: { alignSelf: 'center' },
  pressed: { opacity: 0.6 },
  label: {
    ...estilosGenerales.RobotoBold,
    fontSize: isTallWindow ? 18 : 14,
    lineHeight: isTallWindow ? 24 : 20,
    letterSpacing: 0.5,
    color: white,
  },
  blue: { color: colores.coloresPrimarios.azulArvelia1 },
  link: { letterSpacing: 0, textDecorationLine: 'underline' },
});
