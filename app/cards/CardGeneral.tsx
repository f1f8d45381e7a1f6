import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading } from '../ui';

/** A part of a screen under its title. */
export const CardGeneral = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.section}>
    <Heading>{title}</Heading>
    {children}
  </View>
);

const styles = StyleSheet.create({
  // Its screen keeps the parts of a page apart already.
  section: { marginTop: 8, gap: 14 },
});
