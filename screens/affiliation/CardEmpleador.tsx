import { StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { Field } from '@/app/look';
import type { EmployerRecord } from '@/services/epsRecords';

import { CardDesplegable } from './CardDesplegable';
import { employerDocument } from './employerDocument';

export const CardEmpleador = ({ empleador }: { empleador: EmployerRecord }) => (
  <View style={styles.card}>
    <CardDesplegable
      header={<Field accessible={false} label="Identificación del empleador" value={employerDocument(empleador)} />}
    >
      <Field label="Nombre del empleador" value={empleador.nombreEmpleador} />
      <Field label="Tipo de trabajador" value={empleador.tipoTrabajador} />
    </CardDesplegable>
  </View>
);

const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
});
