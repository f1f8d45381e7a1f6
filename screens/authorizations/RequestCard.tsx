/*
 * Lays out one request as a card, with its fields side by side on top and rows for its services
 * underneath. `RequestCard` sets the frame, and the caller fills it with `ServiceRow` elements,
 * each drawing the line that separates it from what is above.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { colores } from '@/app/ui';
import { Icon, IconTypes, RegularIcons } from '@/design-system';

interface RequestCardProps {
  fields: ReactNode;
  children?: ReactNode;
}

export const RequestCard = ({ fields, children }: RequestCardProps) => (
  <View style={styles.card}>
    <View style={styles.fields}>{fields}</View>
    {children}
  </View>
);

interface ServiceRowProps {
  onPress?: () => void;
  children: ReactNode;
}

/**
 * Without `onPress` the row is plain text, with neither the button role nor the arrow, so it does
 * not promise an action.
 */
export function ServiceRow({ onPress, children }: ServiceRowProps) {
  if (!onPress) return <View style={styles.row}>{children}</View>;
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      <View style={styles.texts}>{children}</View>
      <Icon
        name={RegularIcons.Chevronright}
        type={IconTypes.regular}
        width={24}
        height={24}
        fill={colores.coloresPrimarios.azulArvelia3}
      />
    </Pressable>
  );
}

/**
 * The hidden overflow keeps the background of a pressed row within the card's edge.
 */
const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  fields: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8, padding: 14 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderTopWidth: 1,
    borderTopColor: colores.gris.grisClaro1,
  },
  pressed: { backgroundColor: colores.gris.grisClaro2 },
  texts: { flex: 1, gap: 6 },
});
