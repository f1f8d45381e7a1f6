/*
 * Draws one COVID test as a card: a header with a checkbox and the test's number, and below it the
 * sampling and result dates. The card holds no state. The parent says whether it is selected, and
 * a press on the checkbox is handed back through `onPress`, so the tick changes when the parent
 * renders again.
 */
import { StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { CheckBox } from '@/app/forms';
import { colores, LabeledValue } from '@/app/ui';
import { Text, VariantText } from '@/design-system';

import { formatDate } from '../formatDate';
import type { CovidReportRecord } from './resultsService';

interface CardCovidProps {
  report: CovidReportRecord;
  isSelected: boolean;
  onPress: () => void;
}

export function CardCovid({ report, isSelected, onPress }: CardCovidProps) {
  // One string serves as the checkbox's accessible name and as the visible heading, so the two
  // cannot drift apart. The heading has no press handler of its own.
  const title = `Prueba No. ${report.identifier}`;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <CheckBox label={title} isChecked={isSelected} onPress={onPress} />
        <Text variant={VariantText.h4} bold style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.fields}>
        <LabeledValue label="Fecha toma de muestra" value={formatDate(report.effective)} />
        <LabeledValue label="Fecha resultado de la prueba" value={formatDate(report.issued)} />
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` keeps the header's grey background within the outline of the card.
 */
const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', padding: 14, backgroundColor: colores.gris.grisClaro2 },
  title: { flex: 1, color: colores.coloresPrimarios.azulArvelia1 },
  fields: { gap: 10, padding: 14 },
});
