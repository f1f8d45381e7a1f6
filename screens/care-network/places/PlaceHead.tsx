/*
 * Draws the top of a place's card in one of two layouts: a wide photo that can be opened, with the
 * name below it, or a small round photo beside the name. The name is built once and used in both.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { colores } from '@/app/look';
import { Image, Text, VariantText } from '@/design-system';
import type { Place } from '@/services/careNetwork';

import { ImageView } from './ImageView';
import { WidePhoto } from './WidePhoto';

interface PlaceHeadProps {
  place: Place;
  hasWidePhoto: boolean;
  /** Shown where there is no photo beside the name. */
  anyPhoto?: string;
}

/** What the card of a place begins with: its photo and its name. */
export function PlaceHead({ place: { nombre, foto }, hasWidePhoto, anyPhoto }: PlaceHeadProps) {
  const name = (
    <Text role="heading" aria-level={2} variant={VariantText.h4} bold style={styles.name}>
      {nombre}
    </Text>
  );
  // anyPhoto plays no part in this layout: without foto, the band shows its plain background.
  if (hasWidePhoto) {
    return (
      <>
        <PhotoButton foto={foto} nombre={nombre} />
        <View style={styles.title}>{name}</View>
      </>
    );
  }
  // foto wins over anyPhoto. With neither, the grey circle still takes up its space, so names line
  // up from card to card.
  return (
    <View style={[styles.title, styles.row]}>
      <View style={styles.frame}>
        {foto || anyPhoto ? <Image src={{ uri: foto || anyPhoto }} style={styles.photo} /> : null}
      </View>
      {name}
    </View>
  );
}

/** A photo that fills the screen when it is pressed. */
function PhotoButton({ foto, nombre }: Pick<Place, 'foto' | 'nombre'>) {
  // The hook has to run before the early return below, since React needs the same hooks on each
  // render.
  const [isOpen, setOpen] = useState(false);
  const photo = <WidePhoto foto={foto} height={84} />;
  if (!foto) return photo;
  return (
    <>
      <Pressable role="button" aria-label={`Foto de ${nombre}`} onPress={() => setOpen(true)}>
        {photo}
      </Pressable>
      {isOpen && <ImageView foto={foto} name={nombre} btnClose={() => setOpen(false)} />}
    </>
  );
}

const { azulArvelia3 } = colores.coloresPrimarios;

/**
 * The radius of 32 is half the side of 64, which makes the frame a circle, and the hidden overflow
 * cuts the square photo to that shape.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 6, padding: 14, borderBottomWidth: 1, borderBottomColor: colores.gris.grisClaro1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  name: { flexShrink: 1, color: azulArvelia3 },
  photo: { width: '100%', height: '100%' },
  frame: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 3,
    borderColor: colores.blanco.blanco100,
    backgroundColor: colores.gris.grisClaro2,
    boxShadow: '0 1px 4px rgba(0,0,0,0.25)',
    overflow: 'hidden',
  },
});
