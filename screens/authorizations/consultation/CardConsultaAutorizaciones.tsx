/*
 * Shows one entry of the consultation: number and date on top, then the state of the request, then
 * a row for each service. Only the service rows can be pressed, and they hand their own record to
 * the caller.
 */
import { LabeledValue } from '@/app/ui';
import type { AuthorizedServiceRecord } from '@/services/authorizations';

import { RequestCard, ServiceRow } from '../RequestCard';
import type { ConsultationEntry } from './entries';

interface CardConsultaAutorizacionesProps {
  entry: ConsultationEntry;
  onPress: (service: AuthorizedServiceRecord) => void;
}

/**
 * A date or state that is missing leaves no empty label. The texts of a service are not accessible
 * by themselves, because their row is a button.
 */
export const CardConsultaAutorizaciones = ({ entry, onPress }: CardConsultaAutorizacionesProps) => (
  <RequestCard
    fields={
      <>
        <LabeledValue label="No. de solicitud" value={entry.numeroSolicitud} />
        {entry.fechaSolicitud && (
          <LabeledValue label="Fecha de solicitud" value={entry.fechaSolicitud.format('DD/MM/YYYY')} />
        )}
      </>
    }
  >
    {entry.estadoSolicitud && (
      <ServiceRow>
        <LabeledValue label="Estado de solicitud" value={entry.estadoSolicitud} />
      </ServiceRow>
    )}
    {entry.servicios.map((service, index) => (
      <ServiceRow key={index} onPress={() => onPress(service)}>
        <LabeledValue accessible={false} label="Servicio:" value={service.descripcionServicio} />
        <LabeledValue accessible={false} label="Estado:" value={service.estado} />
      </ServiceRow>
    ))}
  </RequestCard>
);
