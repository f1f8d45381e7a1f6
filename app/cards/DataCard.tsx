/*
 * Draws a titled card in three parts: a head with an optional hint, the caller's content, and a
 * foot with text buttons, which appears only if there are actions. The lines between the parts
 * share one colour, and each button gets the card's title as context for its label.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, IconTypes, RegularIcons, Text, VariantText } from '@/design-system';

import { TextButton } from '../buttons';
import { colores } from '../ui';
import { card } from './card';

interface DataCardProps {
  title: string;
  hint?: string;
  /**
   * Labels must differ within one card, because they serve as React keys.
   */
  actions?: { label: string; onPress: () => void; isSecondary?: boolean }[];
  children: ReactNode;
}

export const DataCard = ({ title, hint, actions = [], children }: DataCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text role="heading" aria-level={2} variant={VariantText.h4} bold style={styles.title}>
        {title}
      </Text>
      {hint && (
        <View style={styles.hint}>
          <Icon name={RegularIcons.Circleexclamation} type={IconTypes.regular} width={18} height={18} fill={GREY} />
          <Text style={styles.hintText}>{hint}</Text>
        </View>
      )}
    </View>
    {children}
    {actions.length > 0 && (
      <View style={styles.foot}>
        {actions.map(({ label, onPress, isSecondary }) => (
          <TextButton
            key={label}
            label={label}
            labelContext={title}
            color={isSecondary ? GREY : BLUE}
            onPress={onPress}
          />
        ))}
      </View>
    )}
  </View>
);

/**
 * These constants can stand below the component because it reads them only when it renders, but
 * they must come before `styles`, which uses them as the module loads.
 */
const GREY = colores.gris.grisOscuro2;
const BLUE = colores.coloresPrimarios.azulArvelia3;
const line = { borderColor: colores.gris.grisClaro1 };

const styles = StyleSheet.create({
  card,
  head: { ...line, gap: 6, padding: 14, borderBottomWidth: 1 },
  title: { color: colores.coloresPrimarios.azulArvelia1 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  hintText: { flex: 1, fontSize: 14, lineHeight: 19, color: GREY },
  foot: {
    ...line,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    borderTopWidth: 1,
    padding: 4,
  },
});
