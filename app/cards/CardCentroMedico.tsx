/*
 * Draws one medical centre as a card: a photo strip, the name as a heading, the address, an
 * optional phone row with its call button, and a map action. The card holds no state: its texts
 * come from one record, and pressing the map action hands control to the caller's `irMapa`.
 */
import { StyleSheet, View } from 'react-native';

import { parameter } from '@/core/store';
import { Image, Text, VariantText } from '@/design-system';
import type { AssignedCentreRecord } from '@/services/assignedCentres';

import { CallButton, CardAction } from '../buttons';
import { colores } from '../ui';
import { card } from './card';
import { CardRow } from './CardRow';

interface CardCentroMedicoProps {
  data: AssignedCentreRecord;
  irMapa: () => void;
}

/**
 * True only if the text starts with a URL scheme such as `https:`. A bare file name such as
 * `foto.jpg` has none, so it gets the default photo.
 */
const isUrl = (text: string) => /^[a-z][a-z\d+.-]*:/i.test(text);

export function CardCentroMedico({ data, irMapa }: CardCentroMedicoProps) {
  const { nombreIPS, direccion, telefono, fotoInstitucion = '' } = data;
  // Serves both when the record has no usable URL and when its photo fails to load.
  const defaultPhoto = { uri: parameter('FOTO_DEFAULT_AFILIACION') };
  const photo = isUrl(fotoInstitucion) ? { uri: fotoInstitucion } : defaultPhoto;
  return (
    <View style={styles.card}>
      <Image src={photo} onErrorSource={defaultPhoto} style={styles.photo} />
      <Text role="heading" aria-level={3} variant={VariantText.h4} bold style={styles.name}>
        {nombreIPS}
      </Text>
      <CardRow icon="Locationdot" label="Dirección:" text={direccion} />
      {telefono ? (
        <CardRow icon="Phone" label="Teléfono fijo:" text={telefono}>
          <CallButton phone={telefono} labelContext={nombreIPS} />
        </CardRow>
      ) : null}
      <CardAction icon="Map" text="VER MAPA" labelContext={nombreIPS} onPress={irMapa} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  photo: { width: '100%', height: 84 },
  name: {
    marginBottom: 6,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colores.gris.grisClaro1,
    textTransform: 'capitalize',
    color: colores.coloresPrimarios.azulArvelia3,
  },
});
