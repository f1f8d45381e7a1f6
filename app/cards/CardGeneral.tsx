import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading } from '../ui';

/** A section with a heading. */
export const CardGeneral = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.section}>
    <Heading>{title}</Heading>
    {children}
  </View>
);

const styles = StyleSheet.create({
  // Adds to the space that the screen already leaves between sections.
  section: { marginTop: 8, gap: 14 },
});
