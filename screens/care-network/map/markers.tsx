/*
 * Draws two map markers: a white-ringed dot made from a plain view, and a teardrop pin made from
 * an inline SVG string.
 */
import { StyleSheet, View } from 'react-native';

import { colores, SvgImage } from '@/app/ui';

const { azulArvelia3 } = colores.coloresPrimarios;

export const Dot = () => <View style={styles.dot} />;

/**
 * Pin's width of 22 and the 22 by 34 viewBox go with this height, so change them together or the
 * pin no longer fills its box.
 */
export const PIN_HEIGHT = 34;

const pin = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 22 34"><path fill="${azulArvelia3}" d="M11 34C9 25 0 19.500 0 11a11 11 0 0 1 22 0C22 19.500 13 25 11 34z"/><circle cx="11" cy="11" r="4.500" fill="#fff"/></svg>`;

export const Pin = () => <SvgImage fileSvg={pin} width={22} height={PIN_HEIGHT} />;

const styles = StyleSheet.create({
  dot: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 3,
    borderColor: colores.blanco.blanco100,
    backgroundColor: azulArvelia3,
  },
});
