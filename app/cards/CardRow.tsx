/*
 * Lays out one line of a card: an icon, a label with its value, and room for a control such as a
 * call button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, IconTypes, type RegularIcons, Text, VariantText } from '@/design-system';

import { colores } from '../ui';

interface CardRowProps {
  icon: keyof typeof RegularIcons;
  label?: string;
  text?: string;
  children?: ReactNode;
}

/**
 * The label and value form one accessible element, so a screen reader reads them together.
 * `children` stay outside it, so that a button there can still be reached on its own.
 */
export const CardRow = ({ icon, label, text, children }: CardRowProps) => (
  <View style={styles.row}>
    <Icon name={icon} type={IconTypes.regular} width={24} height={24} fill={colores.coloresPrimarios.azulArvelia4} />
    <View style={styles.content}>
      <View accessible style={styles.texts}>
        {label ? <Text variant={VariantText.h4}>{label}</Text> : null}
        {text ? <Text style={styles.text}>{text}</Text> : null}
      </View>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 10 },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  text: { color: colores.gris.grisOscuro2 },
});
