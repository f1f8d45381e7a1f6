/*
 * Shows one employer as a CardDesplegable, with the employer's identification as the header and
 * the name and type of worker as the content. The record comes in as a prop and is only displayed,
 * so the card keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { LabeledValue } from '@/app/ui';
import type { EmployerRecord } from '@/services/fetchEpsRecords';

import { CardDesplegable } from './CardDesplegable';
import { employerDocument } from './employerDocument';

export const CardEmpleador = ({ empleador }: { empleador: EmployerRecord }) => (
  <View style={styles.card}>
    <CardDesplegable
      header={
        <LabeledValue accessible={false} label="Identificación del empleador" value={employerDocument(empleador)} />
      }
    >
      <LabeledValue label="Nombre del empleador" value={empleador.nombreEmpleador} />
      <LabeledValue label="Tipo de trabajador" value={empleador.tipoTrabajador} />
    </CardDesplegable>
  </View>
);

/**
 * Hiding the overflow clips the children to the bounds of the card.
 */
const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
});
