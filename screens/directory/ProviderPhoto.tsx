import { StyleSheet, View } from 'react-native';

import { colores, outlineOf, placeLines, SvgImage } from '@/app/look';
import { settings } from '@/core/environment';
import { Image } from '@/design-system';
import type { ProviderRecord } from '@/services/directory';

const withoutScheme = (address: string) => address.replace(/^https?:/, '');

/** The directory gives everybody without a photo the same one, which says nothing. */
const ownPhoto = ({ perfil }: ProviderRecord) => {
  const photo = perfil?.urlFoto;
  return photo && withoutScheme(photo) !== withoutScheme(settings.PICTURE_OF_PROVIDER_URL) ? photo : undefined;
};

/** A round photo; a skyline where there is none, or as long as it has not come. */
export function ProviderPhoto({ prestador, size }: { prestador: ProviderRecord; size: number }) {
  const photo = ownPhoto(prestador);
  return (
    <View aria-hidden style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }]}>
      <SvgImage fileSvg={skyline} width={size / 2} height={size / 2} />
      {photo && <Image src={{ uri: photo }} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const skyline = outlineOf(placeLines.skyline, '#fff');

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
