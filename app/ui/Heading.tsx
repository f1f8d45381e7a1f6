/*
 * Draws a section title in bold blue, as a level 2 heading, one below the title in
 * `HeaderGeneral`.
 */
import { StyleSheet } from 'react-native';

import { Text, VariantText } from '@/design-system';

import { colores } from './colores';

export const Heading = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={2} variant={VariantText.h4} bold style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  heading: { color: colores.coloresPrimarios.azulArvelia3 },
});
