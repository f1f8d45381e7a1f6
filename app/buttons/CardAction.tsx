/*
 * Renders an action as a full-width bar with an icon and a bold text, separated from the content
 * above by a thin line.
 */
import { Pressable, StyleSheet } from 'react-native';

import { Icon, IconTypes, type RegularIcons, Text, VariantText } from '@/design-system';

import { accessibilityLabelFor, colores } from '../ui';

interface CardActionProps {
  icon: keyof typeof RegularIcons;
  text: string;
  labelContext?: string;
  /**
   * Turns both the icon and the text grey, in two different shades.
   */
  isSecondary?: boolean;
  onPress: () => void;
}

/**
 * `onPress` is wrapped so that the press event is not passed on to a handler that might take
 * optional arguments.
 */
export const CardAction = ({ icon, text, labelContext, isSecondary, onPress }: CardActionProps) => (
  <Pressable
    role="button"
    aria-label={accessibilityLabelFor(text, labelContext)}
    onPress={() => onPress()}
    style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
  >
    <Icon name={icon} type={IconTypes.regular} width={24} height={24} fill={isSecondary ? colores.gris.gris : BLUE} />
    <Text variant={VariantText.h4} bold style={[styles.text, isSecondary && styles.quiet]}>
      {text}
    </Text>
  </Pressable>
);

/**
 * Declared below the component that uses it, which works because the component reads it only when
 * it renders, after the module has loaded.
 */
const BLUE = colores.coloresPrimarios.azulArvelia3;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colores.gris.grisClaro1,
  },
  pressed: { opacity: 0.6 },
  text: { flexShrink: 1, letterSpacing: 1, color: BLUE },
  quiet: { color: colores.gris.grisOscuro2 },
});
