/*
 * Shows one employer that owes contributions: its identification and name are outside the
 * CardDesplegable, and the unpaid periods are inside it under a link-like header. The periods
 * arrive as strings of year and month and are turned round for display only.
 */
import { StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { colores, LabeledValue } from '@/app/ui';
import { Text } from '@/design-system';

import type { EmployerArrearsItem } from './arrears';
import { CardDesplegable } from './CardDesplegable';
import { employerDocument } from './employerDocument';

/** Formats "202412" as "12/2024". */
const formatPeriod = (period: string) => period.replace(/^(\d{4})(\d\d)$/, '$2/$1');

/**
 * A period that isn't exactly six digits is shown unchanged. The raw period is also the React key,
 * so it must be unique within one employer.
 */
export const CardPeriodoMora = ({ empleador }: { empleador: EmployerArrearsItem }) => (
  <View style={styles.card}>
    <View style={styles.employer}>
      <LabeledValue label="Identificación del empleador" value={employerDocument(empleador)} />
      <LabeledValue label="Nombre del empleador" value={empleador.nombreEmpleador} />
    </View>
    <CardDesplegable
      header={
        <Text align="right" bold style={styles.link}>
          Ver periodos en mora
        </Text>
      }
    >
      <Text>Periodos en mora</Text>
      {empleador.periodosMora.map((period) => (
        <Text key={period} bold>
          {formatPeriod(period)}
        </Text>
      ))}
    </CardDesplegable>
  </View>
);

/**
 * The employer block has no bottom padding, so the header below follows it without a second margin
 * from here.
 */
const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  employer: { gap: 12, padding: 14, paddingBottom: 0 },
  link: { color: colores.coloresPrimarios.azulArvelia3 },
});
