/*
 * Draws the card of one encounter in the list: the date in a band at the top, the specialty and
 * the branch below it, and a button at the foot. It keeps no state and leaves to `onPress` what
 * happens next.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { accessibilityLabelFor, colores, LabeledValue } from '@/app/ui';
import { Text } from '@/design-system';

import { formatDate } from '../formatDate';
import { branchOf, type EncounterRecord } from './ordersService';

interface InformacionAtencionProps {
  encounter: EncounterRecord;
  onPress: () => void;
}

export function InformacionAtencion({ encounter, onPress }: InformacionAtencionProps) {
  // The list shows the day without the time. The day and the specialty are also part of the
  // button's accessibility label, because "CONSULTAR" alone would sound the same on each card.
  const day = formatDate(encounter.startDate);
  const specialty = encounter.serviceType?.[0]?.value;
  return (
    <View style={styles.card}>
      <View style={styles.band}>
        <LabeledValue label="Fecha de atención" value={day} />
      </View>
      <View style={styles.fields}>
        <LabeledValue label="Especialidad" value={specialty} />
        <LabeledValue label="Sucursal" value={branchOf(encounter)} />
      </View>
      <View style={[styles.band, styles.foot]}>
        <Pressable
          role="button"
          aria-label={accessibilityLabelFor('CONSULTAR', specialty, day)}
          onPress={onPress}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text bold style={styles.label}>
            CONSULTAR
          </Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * `foot` follows `band` in the style list, so its vertical padding of 0 replaces the 10, and the
 * button's `minHeight` of 44 sets the height there.
 */
const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  band: { paddingHorizontal: 14, paddingVertical: 10, backgroundColor: colores.gris.grisClaro2 },
  fields: { gap: 10, padding: 14 },
  foot: { alignItems: 'flex-end', paddingVertical: 0 },
  button: { justifyContent: 'center', minHeight: 44 },
  pressed: { opacity: 0.6 },
  label: { letterSpacing: 1, color: colores.coloresPrimarios.azulArvelia1 },
});
