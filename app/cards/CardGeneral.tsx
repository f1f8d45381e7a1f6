import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text, VariantText } from '@/design-system';

import { colores } from '../look';

/** A part of a screen under its title. */
export const CardGeneral = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" aria-level={2} variant={VariantText.h4} bold style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  // Its screen keeps the parts of a page apart already.
  section: { marginTop: 8, gap: 14 },
  title: { color: colores.coloresPrimarios.azulArvelia3 },
});
