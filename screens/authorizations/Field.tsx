import { StyleSheet, View } from 'react-native';

import { colores } from '@/app/look';
import { Text } from '@/design-system';

interface FieldProps {
  label: string;
  /** What the insurer has left out is not shown. */
  value?: string | number | null;
  /** For the one that matters most. */
  isStrong?: boolean;
  /** False in a button, which is read out as a whole. */
  accessible?: boolean;
}

/** What is known of an authorization, below what it is. */
export const Field = ({ label, value, isStrong, accessible = true }: FieldProps) => (
  <View accessible={accessible}>
    <Text style={styles.label}>{label}</Text>
    <Text bold={isStrong} style={[styles.value, isStrong && styles.strong]}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  label: { fontSize: 13, lineHeight: 18, color: colores.gris.grisOscuro2 },
  value: { color: colores.gris.grisOscuro1 },
  strong: { fontSize: 18, lineHeight: 24, color: colores.coloresPrimarios.azulArvelia1 },
});
