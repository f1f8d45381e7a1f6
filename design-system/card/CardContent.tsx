/*
 * Padded areas for the inside of a card: one for content, with optional layouts, and one for
 * actions, which shares the same padding but takes no options.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface CardContentProps {
  row?: boolean;
  center?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Later styles win. With both row and center set, the children stay in a row, but centring
 * replaces the space between them, so they sit together in the middle. The caller's style comes
 * last.
 */
export function CardContent({ row = false, center = false, style, children }: CardContentProps) {
  return <View style={[styles.cardContent, row && styles.row, center && styles.center, style]}>{children}</View>;
}

export function CardActions({ children }: { children?: ReactNode }) {
  return <View style={styles.cardContent}>{children}</View>;
}

const styles = StyleSheet.create({
  cardContent: { padding: 15 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  center: { justifyContent: 'center', alignItems: 'center' },
});
