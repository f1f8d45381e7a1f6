/*
 * Draws the like button of a provider as a switch with its number of likes. It keeps no state of
 * its own: useLikes tells what to show, and a press asks the screen's rating to change it.
 */
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import { accessibilityLabelFor, colores } from '@/app/ui';
import { Icon, IconTypes, Text } from '@/design-system';
import { pressOnSpace } from '@/design-system/pressOnKey';
import type { ProviderRecord } from '@/services/directory';

import { useLikes } from './likes';
import type { useRating } from './useRating';

interface MeGustaProps {
  prestador: ProviderRecord;
  rating: ReturnType<typeof useRating>;
}

/**
 * The spinner replaces the icon while `rated` is this very object. A copy of the record would not
 * match, so `rate` has to get the object that is rendered.
 */
export function MeGusta({ prestador, rating: { rated, rate } }: MeGustaProps) {
  const { isLiked, count } = useLikes(prestador);
  const text = `${count} Me gusta`;
  // Asks for the opposite of what is shown: a liked provider sends false.
  const press = () => void rate(prestador, !isLiked);
  return (
    <Pressable
      role="switch"
      aria-label={accessibilityLabelFor(text, prestador.nombrePrestador)}
      aria-checked={isLiked}
      onPress={press}
      {...pressOnSpace(press)}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {rated === prestador ? (
        <ActivityIndicator size="small" color={BLUE} style={styles.icon} />
      ) : (
        <Icon
          name="Like"
          type={isLiked ? IconTypes.solid : IconTypes.regular}
          {...styles.icon}
          fill={isLiked ? BLUE : colores.gris.gris}
        />
      )}
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
}

const BLUE = colores.coloresPrimarios.azulArvelia4;

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  pressed: { opacity: 0.6 },
  icon: { width: 22, height: 22 },
  text: { color: colores.gris.grisOscuro2 },
});
