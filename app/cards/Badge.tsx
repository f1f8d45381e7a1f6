/*
 * White icon on a blue disc.
 */
import { StyleSheet, View } from 'react-native';

import { colores, SvgImage } from '../ui';

export const Badge = ({ icon }: { icon: string }) => (
  <View style={styles.disc}>
    <SvgImage fileSvg={icon} color="#fff" />
  </View>
);

/**
 * The radius has to stay half of the width and height, 21 of 42, for a circle.
 */
const styles = StyleSheet.create({
  disc: {
    width: 42,
    height: 42,
    borderRadius: 21,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colores.coloresPrimarios.azulArvelia3,
  },
});
