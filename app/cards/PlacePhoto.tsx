/*
 * Shows a place's photo in a circle, over a white skyline drawing that remains as the picture if
 * there is no photo.
 */
import { StyleSheet, View } from 'react-native';

import { Image } from '@/design-system';

import { colores, placeIconPaths, svgFromPath, SvgImage } from '../ui';

interface PlacePhotoProps {
  photo?: string;
  size: number;
}

/**
 * The order matters: the photo is drawn last and fills the frame, so it covers the drawing. A
 * `size` of 64 gives a radius of 32 and a drawing 32 wide.
 */
export const PlacePhoto = ({ photo, size }: PlacePhotoProps) => (
  <View aria-hidden style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }]}>
    <SvgImage fileSvg={skyline} width={size / 2} height={size / 2} />
    {photo ? <Image src={{ uri: photo }} style={StyleSheet.absoluteFill} /> : null}
  </View>
);

const skyline = svgFromPath(placeIconPaths.skyline, '#fff');

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: colores.gris.grisClaro1,
    backgroundColor: colores.coloresPrimarios.azulArvelia4,
    overflow: 'hidden',
  },
});
