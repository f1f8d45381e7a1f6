import { Pressable, StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { colores } from '@/app/look';
import { Icon, IconTypes, RegularIcons } from '@/design-system';
import type { AuthorizedServiceRecord } from '@/services/authorizations';

import { Field } from '../Field';
import type { ConsultationEntry } from './entries';

interface CardConsultaAutorizacionesProps {
  entry: ConsultationEntry;
  onPress: (service: AuthorizedServiceRecord) => void;
}

/** One request: how it stands, or what was answered for each service. */
export function CardConsultaAutorizaciones({ entry, onPress }: CardConsultaAutorizacionesProps) {
  const { numeroSolicitud, fechaSolicitud, estadoSolicitud, servicios } = entry;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Field label="No. de solicitud" value={numeroSolicitud} />
        {fechaSolicitud && <Field label="Fecha de solicitud" value={fechaSolicitud.format('DD/MM/YYYY')} />}
      </View>
      {estadoSolicitud && (
        <View style={styles.service}>
          <Field label="Estado de solicitud" value={estadoSolicitud} />
        </View>
      )}
      {servicios.map((service, index) => (
        <Pressable
          key={index}
          role="button"
          onPress={() => onPress(service)}
          style={({ pressed }) => [styles.service, pressed && styles.pressed]}
        >
          <View style={styles.texts}>
            <Field label="Servicio:" value={service.descripcionServicio} />
            <Field label="Estado:" value={service.estado} />
          </View>
          <Icon name={RegularIcons.Chevronright} type={IconTypes.regular} width={24} height={24} fill={BLUE} />
        </Pressable>
      ))}
    </View>
  );
}

const BLUE = colores.coloresPrimarios.azulArvelia3;

const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8, padding: 14 },
  service: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderTopWidth: 1,
    borderTopColor: colores.gris.grisClaro1,
  },
  pressed: { backgroundColor: colores.gris.grisClaro2 },
  texts: { flex: 1, gap: 6 },
});
