import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading } from '../ui';

/** A section of a screen with a heading. */
export const CardGeneral = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.section}>
    <Heading>{title}</Heading>
    {children}
  </View>
);

const styles = StyleSheet.create({
  // The screen already adds space between sections.
  section: { marginTop: 8, gap: 14 },
});
