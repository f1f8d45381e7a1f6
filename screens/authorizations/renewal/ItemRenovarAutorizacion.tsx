/*
 * Draws one authorization as a card with its request number and period, followed by a pressable
 * row for each service. It keeps no state: a press hands the service to the parent, which adds the
 * data of the entry.
 */
import { StyleSheet, View } from 'react-native';

import type { RenewalServiceDetail } from '@/app/routes';
import { LabeledValue } from '@/app/ui';

import { RequestCard, ServiceRow } from '../RequestCard';
import type { RenewalEntry } from './entries';

interface ItemRenovarAutorizacionProps {
  entry: RenewalEntry;
  onPress: (service: RenewalServiceDetail) => void;
}

/**
 * The index serves as the key because services have no identifier, and their descriptions can be
 * missing or repeated. An entry without services gives a card without rows.
 */
export const ItemRenovarAutorizacion = ({ entry, onPress }: ItemRenovarAutorizacionProps) => (
  <RequestCard
    fields={
      <>
        <LabeledValue label="No. de solicitud" value={entry.numeroSolicitud} />
        <View style={styles.period}>
          <LabeledValue label="Fecha inicio" value={entry.fechaInicio} />
          <LabeledValue label="Fecha fin" value={entry.fechaFin} />
        </View>
      </>
    }
  >
    {entry.servicios.map((service, index) => (
      <ServiceRow key={index} onPress={() => onPress(service)}>
        <LabeledValue accessible={false} label="Servicio/Prestación" value={service.descripcionServicio} />
      </ServiceRow>
    ))}
  </RequestCard>
);

const styles = StyleSheet.create({
  // With a large font size, the end date moves below the start date.
  period: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 8 },
});
