/*
 * Renders one person's affiliation as a card of two rows, with the start date and PAC above the
 * copayment ("cuota moderadora") and the category. Both rows use the same pair of column styles,
 * worked out on each render from the window width and the font scale, so their columns follow the
 * same rule. A note under the rows spells out PAC, and the button below it depends on the caller.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CardAction } from '@/app/buttons';
import { card } from '@/app/cards';
import type { AffiliationDetailParams } from '@/app/routes';
import { LabeledValue } from '@/app/ui';
import { Text } from '@/design-system';
import { datosFecha, formatCurrencyNumber } from '@/services/labels';

interface CardDetalleAfiliacionProps {
  datosAfiliacion: AffiliationDetailParams['beneficiario'];
  /**
   * A caller hides the button by leaving this undefined, because the handler's presence is the
   * only condition for showing it.
   */
  irDatosBeneficiario?: () => void;
}

/** Up to this screen width, half of the card is too narrow for the labels in the left column. */
const MAX_NARROW_WIDTH = 400;

export function CardDetalleAfiliacion({ datosAfiliacion, irDatosBeneficiario }: CardDetalleAfiliacionProps) {
  const { cuotaModeradora, categoria, fechaInicioVigencia, hasPAC } = datosAfiliacion;
  const { width, fontScale } = useWindowDimensions();
  // With a large font size, the columns wrap onto separate lines before a word would break.
  const left = { flex: width <= MAX_NARROW_WIDTH ? 2 : 1, minWidth: 110 * fontScale };
  // With the gap of 12, a row needs 110 + 76 + 12 = 198 at font scale 1 and 220 + 152 + 12 = 384
  // at scale 2; a narrower row wraps.
  const right = { flex: 1, minWidth: 76 * fontScale };
  return (
    <View style={styles.card}>
      <View style={styles.content}>
        <View style={styles.row}>
          <LabeledValue label="Fecha de afiliación" value={datosFecha(fechaInicioVigencia)[0]} style={left} />
          <LabeledValue label="PAC*" value={hasPAC} style={right} />
        </View>
        <View style={styles.row}>
          <LabeledValue
            label="Valor cuota moderadora"
            value={String(formatCurrencyNumber(cuotaModeradora ?? ''))}
            style={left}
          />
          <LabeledValue label="Categoría" value={categoria} style={right} />
        </View>
        <Text>*PAC: Plan de atención complementaria</Text>
      </View>
      {irDatosBeneficiario && <CardAction icon="User" text="VER DATOS BENEFICIARIO" onPress={irDatosBeneficiario} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  content: { gap: 12, padding: 14 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
