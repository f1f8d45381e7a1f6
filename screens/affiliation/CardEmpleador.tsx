import { StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import type { EmployerRecord } from '@/app/routes';

import { CardDesplegable } from './CardDesplegable';
import { employerDocument } from './employerDocument';
import { Field } from './Field';

export const CardEmpleador = ({ empleador }: { empleador: EmployerRecord }) => (
  <View style={styles.card}>
    <CardDesplegable header={<Field label="Identificación del empleador" value={employerDocument(empleador)} />}>
      <Field label="Nombre del empleador" value={empleador.nombreEmpleador} />
      <Field label="Tipo de trabajador" value={empleador.tipoTrabajador} />
    </CardDesplegable>
  </View>
);

const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
});
