/*
 * Menu row with a badge, a label and a chevron, which calls its action when pressed.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Icon, IconTypes, RegularIcons, Text, VariantText } from '@/design-system';

import { colores } from '../ui';
import { Badge } from './Badge';
import { card } from './card';

const { azulArvelia1, azulArvelia3 } = colores.coloresPrimarios;

export interface MenuButtonEntry {
  label: string;
  /** SVG markup. */
  icon: string;
  action: () => void;
  /**
   * Lets a menu keep its full list of entries and hide some of them. A hidden entry renders
   * nothing, so it leaves no gap.
   */
  visible: boolean;
}

export function Button({ label, icon, action, visible }: MenuButtonEntry) {
  if (!visible) return null;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => action()} style={styles.bar}>
      <Badge icon={icon} />
      <Text variant={VariantText.h4} bold style={styles.label}>
        {label}
      </Text>
      <Icon name={RegularIcons.Chevronright} type={IconTypes.regular} width={24} height={24} fill={azulArvelia3} />
    </TouchableOpacity>
  );
}

/**
 * The shared card style comes first, so the values below override it. The label's `flex` fills the
 * row and pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  bar: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 66,
    gap: 14,
    marginVertical: 8,
    paddingHorizontal: 14,
    paddingVertical: 12,
  },
  label: { flex: 1, color: azulArvelia1 },
});
