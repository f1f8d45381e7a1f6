/*
 * The layout shared by the component galleries: a titled section whose examples flow in wrapping
 * rows, each with its name below. Colours are imported directly, not read from the context,
 * because the style sheet is built when the module loads.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text, VariantText } from '../text';
import { colors } from '../theme/colors';

/**
 * The title is also the element's id, so a link can jump to the section. Titles must therefore be
 * unique on the page.
 */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View role="region" aria-label={title} id={title} style={styles.section}>
      <Text variant={VariantText.h2} bold role="heading" aria-level={2}>
        {title}
      </Text>
      <View style={styles.examples}>{children}</View>
    </View>
  );
}

interface ExampleProps {
  name: string;
  /**
   * Takes a whole row, for components that stretch to the width they are given.
   */
  wide?: boolean;
  /**
   * Puts the main colour behind the example, for components in light colours, and turns the name
   * white to keep it readable.
   */
  dark?: boolean;
  children: ReactNode;
}

export function Example({ name, wide = false, dark = false, children }: ExampleProps) {
  return (
    <View style={[styles.example, wide && styles.wide, dark && styles.dark]}>
      {children}
      <Text style={[styles.name, dark && styles.nameOnDark]}>{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, padding: 16, borderTopWidth: 1, borderColor: colors.neutralColors[300] },
  examples: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 },
  example: { gap: 8, maxWidth: '100%' },
  wide: { width: '100%' },
  dark: { padding: 12, backgroundColor: colors.primaryColors.main },
  name: { fontSize: 12, color: colors.neutralColors[500] },
  nameOnDark: { color: colors.commonColors.white },
});
