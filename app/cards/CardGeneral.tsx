/*
 * Puts a heading above the caller's content as one section of a screen, with equal gaps between
 * the parts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading } from '../ui';

export const CardGeneral = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.section}>
    <Heading>{title}</Heading>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: 8, gap: 14 },
});
