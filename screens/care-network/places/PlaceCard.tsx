/*
 * Lays out a place as a card of labelled rows, with an optional head above them and the caller's
 * own content below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CallButton } from '@/app/buttons';
import { card, CardRow } from '@/app/cards';
import type { CarePlace } from '@/services/careNetwork';

import type { PlaceTypeConfig } from './PlaceTypeConfig';

interface PlaceCardProps {
  place: CarePlace;
  placeType: PlaceTypeConfig;
  head?: ReactNode;
  children: ReactNode;
}

/**
 * The length check keeps an empty list away from hours, which for offices would still give a row,
 * with blank text. Labels serve as keys, so hours must not repeat one.
 */
export const PlaceCard = ({
  place: { nombre, direccion, telefono, horarios },
  placeType,
  head,
  children,
}: PlaceCardProps) => (
  <View style={styles.card}>
    {head}
    <CardRow icon="Locationdot" label="Dirección:" text={direccion} />
    {telefono ? (
      <CardRow icon="Phone" label="Teléfono:" text={telefono}>
        <CallButton phone={telefono} labelContext={nombre} />
      </CardRow>
    ) : null}
    {horarios.length > 0 &&
      placeType.hours(horarios).map(([label, text]) => <CardRow key={label} icon="Clock" label={label} text={text} />)}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
});
