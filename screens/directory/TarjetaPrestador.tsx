import { StyleSheet, View } from 'react-native';

import { card, CardRow } from '@/app/cards';
import { TextButton } from '@/app/forms';
import { colores } from '@/app/look';
import { Text, VariantText } from '@/design-system';
import type { ProviderRecord } from '@/services/directory';

import { MeGusta } from './MeGusta';
import { PhoneRows } from './PhoneRows';
import { ProviderPhoto } from './ProviderPhoto';
import type { useRating } from './useRating';

interface TarjetaPrestadorProps {
  prestador: ProviderRecord;
  rating: ReturnType<typeof useRating>;
  onOpen: () => void;
}

/** A provider in the list of those that were found. */
export const TarjetaPrestador = ({ prestador, rating, onOpen }: TarjetaPrestadorProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <ProviderPhoto prestador={prestador} size={64} />
      <View style={styles.texts}>
        <Text role="heading" aria-level={2} variant={VariantText.h4} bold style={styles.name}>
          {prestador.nombrePrestador}
        </Text>
        <Text style={styles.specialty}>{prestador.nombreEspecialidad}</Text>
      </View>
    </View>
    <CardRow icon="Locationdot" label="Dirección:" text={prestador.direccion} />
    <PhoneRows telefono={prestador.telefono} />
    <View style={styles.foot}>
      <MeGusta prestador={prestador} rating={rating} />
      <TextButton label="VER DETALLE" color={azulArvelia3} onPress={onOpen} />
    </View>
  </View>
);

const { azulArvelia1, azulArvelia3 } = colores.coloresPrimarios;

const styles = StyleSheet.create({
  card,
  head: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14 },
  texts: { flex: 1, gap: 3 },
  name: { textTransform: 'capitalize', color: azulArvelia1 },
  specialty: { color: colores.gris.grisOscuro2 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 4,
    paddingLeft: 14,
    paddingRight: 2,
    borderTopWidth: 1,
    borderTopColor: colores.gris.grisClaro1,
  },
});
