/*
 * Draws a card for one contract: a coloured band with the plan's name and a download button, and
 * the contract number below. The card keeps no state and doesn't fetch anything; a press goes
 * straight to the caller's `downloadFile`.
 */
import { StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { colores } from '@/app/look';
import { CaseTypes, IconButton, IconButtonVariants, IconTypes, RegularIcons, Text, VariantText } from '@/design-system';
import type { PrepaidPlan } from '@/services/types';

interface CardFacturaProps {
  /**
   * Both the name and the number are shown, and the number is also in the button's spoken label,
   * which tells several cards apart.
   */
  plan: PrepaidPlan;
  /**
   * The caller must bind the contract to this function, since the card doesn't pass it on.
   */
  downloadFile: () => void;
}

/** A contract whose invoice can be had. */
export const CardFactura = ({ plan: { nombrePlan, numContrato }, downloadFile }: CardFacturaProps) => (
  <View style={styles.card}>
    <View style={styles.band}>
      <Text variant={VariantText.h4} bold caseType={CaseTypes['Title Case']} style={styles.name}>
        {nombrePlan}
      </Text>
      <IconButton
        name={RegularIcons.Arrowdowntoline}
        type={IconTypes.regular}
        variant={IconButtonVariants.outlined}
        aria-label={`Descargar la factura del contrato ${numContrato}`}
        onPress={downloadFile}
      />
    </View>
    <View style={styles.body}>
      <Text bold>Contrato No.</Text>
      <Text>{numContrato}</Text>
    </View>
  </View>
);

/**
 * `overflow` clips the band's background to the outline of the card. `flex: 1` lets a long name
 * wrap in the space left of the button instead of pushing it out.
 */
const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 10,
    backgroundColor: colores.gris.grisClaro2,
  },
  name: { flex: 1, color: colores.coloresPrimarios.azulArvelia1 },
  body: { gap: 2, padding: 14 },
});
