/*
 * Renders one change request as a card: the old and the new value of each changed field, then the
 * state and the date of the request. CardHistorico passes each entry of ListaCambios to Change,
 * which takes its titles from a parameter through labelOf.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { DataCard } from '@/app/cards';
import { colores } from '@/app/ui';
import { parsedParameter } from '@/core/store';
import { Text, VariantText } from '@/design-system';
import type { FieldChange } from '@/services/basicDataChanges';
import { genderName } from '@/services/labels';

import { inSpanish } from '../dates';
import type { Novelty } from './recentChanges';

/**
 * Object keys are texts, so the codes 2 and '2' both give "Aprobada". With a missing or unlisted
 * code, nothing follows "Estado:".
 */
const states: Record<string, string> = { 1: 'Pendiente', 2: 'Aprobada', 3: 'Rechazada' };

/**
 * Without a matching entry the field's own name is the title, for example "GENERO anterior:".
 */
function labelOf(field: string): string {
  const labels: { nombreLLave: string; valor: string }[] = parsedParameter('MSG_TITULOS_HISTORICO_DATOS');
  return labels.find(({ nombreLLave }) => nombreLLave === field)?.valor ?? field;
}

/**
 * A value that is left out shows as an empty text. Each title and its value are grouped with
 * accessible, so that a screen reader reads them together.
 */
function Change({ nombreCampo, valorAnterior = '', valorNuevo = '' }: FieldChange) {
  const label = labelOf(nombreCampo);
  // Gender is stored as a code and needs a name. A code that genderName doesn't know is shown
  // unchanged, as are the values of other fields.
  const shown = (value: string) => (nombreCampo === 'GENERO' ? (genderName(value) ?? value) : value);
  return (
    <View>
      <View accessible>
        <Text style={styles.label}>{label} anterior:</Text>
        <Text>{shown(valorAnterior)}</Text>
      </View>
      <View accessible>
        <Text style={[styles.label, styles.new]}>{label} nuevo:</Text>
        <Text>{shown(valorNuevo)}</Text>
      </View>
    </View>
  );
}

/**
 * The name of the field is the React key, so it must be unique within one request.
 */
export const CardHistorico = ({ ListaCambios, codEstadoNovedad = '', fechaNovedad }: Novelty) => (
  <DataCard title="Actualización">
    <View style={styles.changes}>
      {ListaCambios.map((change) => (
        <Change key={change.nombreCampo} {...change} />
      ))}
    </View>
    <View style={styles.state}>
      <Text variant={VariantText.h4}>Estado: {states[codEstadoNovedad]}</Text>
      <Text variant={VariantText.h4}>Fecha: {inSpanish(dayjs(fechaNovedad), 'DD/MMM/YY')}</Text>
    </View>
  </DataCard>
);

const styles = StyleSheet.create({
  changes: { gap: 12, padding: 14 },
  label: { fontSize: 14, lineHeight: 20, color: colores.gris.grisOscuro2 },
  new: { marginTop: 6, color: colores.coloresPrimarios.azulArvelia1 },
  state: { gap: 2, padding: 14, borderTopWidth: 1, borderTopColor: colores.gris.grisClaro1 },
});
