/*
 * Draws a bar with a link that opens the explanation of password strength and, beside it, a badge
 * with the current rating. It computes nothing itself: the text and both colours arrive as props,
 * and a press is passed on to the caller.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, IconTypes, SolidIcons, Text } from '@/design-system';

import { colores, estilosGenerales } from '../ui';
import type { Strength } from './strength';

/**
 * Extending `Strength` lets callers spread a result of `rateStrength`, or `notRated`, straight
 * into the props.
 */
interface FortalezaContrasenaValidadorProps extends Strength {
  openModalFortalezaContrasena: () => void;
}

/**
 * `colorTextoVerificacion` goes to the badge's container, and `colorFuenteVerificacion` to the
 * text in it.
 */
export const FortalezaContrasenaValidador = ({
  openModalFortalezaContrasena,
  textoVerificacion,
  colorTextoVerificacion,
  colorFuenteVerificacion,
}: FortalezaContrasenaValidadorProps) => (
  <View style={[estilosGenerales.fortalezaContrasenaMainContainer, styles.row]}>
    <Pressable
      role="button"
      onPress={() => openModalFortalezaContrasena()}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <View aria-hidden style={styles.icon}>
        <Icon
          name={SolidIcons.Circleinfo}
          type={IconTypes.solid}
          fill={colores.coloresPrimarios.azulArvelia2}
          width={24}
          height={24}
        />
      </View>
      <Text style={[estilosGenerales.fortalezaContrasenaText, styles.text]}>Fortaleza de la contraseña</Text>
    </Pressable>
    <View style={[estilosGenerales.fortalezaContRightContainer(colorTextoVerificacion), styles.badge]}>
      <Text style={estilosGenerales.textoFortalezaCont(colorFuenteVerificacion)}>{textoVerificacion}</Text>
    </View>
  </View>
);

/**
 * These come after the shared styles in each array, so they win wherever both set the same
 * property. Swapping the order would bring the shared values back.
 */
const styles = StyleSheet.create({
  // With a larger font, the text needs more than the bar's fixed height.
  row: { height: 'auto', minHeight: 50, alignItems: 'stretch', marginTop: 0, marginBottom: 0, overflow: 'hidden' },
  link: { flex: 3, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  pressed: { opacity: 0.6 },
  icon: { opacity: 0.5 },
  text: { flex: 1, lineHeight: 20 },
  badge: { height: 'auto', minWidth: 80, padding: 4 },
});
