/*
 * Draws the bottom line of a card: optional content at the left and a button that opens the detail
 * at the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '../buttons';
import { colores } from '../ui';

interface DetailFooterProps {
  /**
   * Goes to the button beside its visible label, which is the same on every card and so can't tell
   * one card from another.
   */
  labelContext: string;
  onOpen: () => void;
  children?: ReactNode;
}

export const DetailFooter = ({ labelContext, onOpen, children }: DetailFooterProps) => (
  <View style={styles.foot}>
    <View>{children}</View>
    <View style={styles.end}>
      <TextButton
        label="VER DETALLE"
        labelContext={labelContext}
        color={colores.coloresPrimarios.azulArvelia3}
        onPress={onOpen}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginTop: 4,
    paddingLeft: 14,
    paddingRight: 2,
    borderTopWidth: 1,
    borderTopColor: colores.gris.grisClaro1,
  },
  // Keeps the button at the right, even if it wraps to a second line.
  end: { marginLeft: 'auto' },
});
