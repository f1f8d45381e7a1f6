import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text, VariantText } from '@/design-system';

import { TextButton } from '../forms/TextButton';
import { colores } from '../look';
import { card } from './card';

interface DataCardProps {
  title: string;
  /** What can be done about the data, side by side at the foot. */
  actions: { label: string; onPress: () => void; isQuiet?: boolean }[];
  /** `CardRow`s. */
  children: ReactNode;
}

/** What is known of somebody, under a title. */
export const DataCard = ({ title, actions, children }: DataCardProps) => (
  <View style={styles.card}>
    <Text role="heading" aria-level={2} variant={VariantText.h4} bold style={styles.title}>
      {title}
    </Text>
    {children}
    <View style={styles.foot}>
      {actions.map(({ label, onPress, isQuiet }) => (
        <TextButton key={label} label={label} color={isQuiet ? GREY : BLUE} onPress={onPress} />
      ))}
    </View>
  </View>
);

const GREY = colores.gris.grisOscuro2;
const BLUE = colores.coloresPrimarios.azulArvelia3;
const line = { borderColor: colores.gris.grisClaro1 };

const styles = StyleSheet.create({
  card,
  title: { ...line, padding: 14, borderBottomWidth: 1, color: colores.coloresPrimarios.azulArvelia1 },
  foot: {
    ...line,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    borderTopWidth: 1,
    padding: 4,
  },
});
