/*
 * Draws one provider of the results as a card with photo, address, phones, likes and a way to open
 * the detail. It holds no state: likes go to the shared rating and opening goes to `onOpen`.
 */
import { View } from 'react-native';

import { card, CardRow, DetailFooter, PlaceHeader } from '@/app/cards';
import type { ProviderRecord } from '@/services/directory';

import { MeGusta } from './MeGusta';
import { PhoneRows } from './PhoneRows';
import { providerPhoto } from './providerPhoto';
import type { useRating } from './useRating';

interface TarjetaPrestadorProps {
  prestador: ProviderRecord;
  rating: ReturnType<typeof useRating>;
  onOpen: () => void;
}

/**
 * The name goes along as `labelContext`, because the same controls repeat on every card.
 */
export const TarjetaPrestador = ({ prestador, rating, onOpen }: TarjetaPrestadorProps) => (
  <View style={card}>
    <PlaceHeader
      photo={providerPhoto(prestador)}
      name={prestador.nombrePrestador}
      detail={prestador.nombreEspecialidad}
    />
    <CardRow icon="Locationdot" label="Dirección:" text={prestador.direccion} />
    <PhoneRows telefono={prestador.telefono} labelContext={prestador.nombrePrestador} />
    <DetailFooter labelContext={prestador.nombrePrestador} onOpen={onOpen}>
      <MeGusta prestador={prestador} rating={rating} />
    </DetailFooter>
  </View>
);
