/*
 * Heads a card with a wide photo above the name of the place, and opens the photo in a modal when
 * it is pressed. Without a photo the band is still drawn, but it is not a button.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { colores, useReturnFocus } from '@/app/ui';
import { Text, VariantText } from '@/design-system';
import type { CarePlace } from '@/services/careNetwork';

import { ImageView } from './ImageView';
import { WidePhoto } from './WidePhoto';

export function PhotoHeader({ place: { nombre, foto } }: { place: CarePlace }) {
  const [isOpen, setOpen] = useState(false);
  // Tied to isOpen and, through its ref, to the pressable, so that focus can return to the photo
  // that opened the modal.
  const opener = useReturnFocus(isOpen);
  const photo = <WidePhoto foto={foto} height={84} />;
  return (
    <>
      {foto ? (
        <Pressable ref={opener} role="button" aria-label={`Foto de ${nombre}`} onPress={() => setOpen(true)}>
          {photo}
        </Pressable>
      ) : (
        photo
      )}
      {foto && isOpen ? <ImageView foto={foto} name={nombre} btnClose={() => setOpen(false)} /> : null}
      <Text role="heading" aria-level={2} variant={VariantText.h4} bold style={styles.name}>
        {nombre}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  name: { padding: 14, paddingBottom: 4, textTransform: 'capitalize', color: colores.coloresPrimarios.azulArvelia1 },
});
