import { useState } from 'react';

import { type Period, PeriodFilter } from '@/app/forms';
import { InnerScreen } from '@/app/frame';
import { ScreenList } from '@/app/look';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useOnOpen, useParameters } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { Text, VariantText } from '@/design-system';
import { dataOf, listOf } from '@/services/answer';
import { type AuthorizationRequestRecord, consultarAutorizaciones } from '@/services/authorizations';

import { MemberCard } from '../MemberCard';
import { within } from '../within';
import { CardConsultaAutorizaciones } from './CardConsultaAutorizaciones';
import { entriesOf } from './entries';

const isForMedicines = ({ tipoAutorizacion }: AuthorizationRequestRecord) => tipoAutorizacion === 'M';

/** What became of the services that were asked for a person. */
export function ConsultaAutorizaciones({ navigation, route }: ScreenProps<'ConsultaAutorizaciones'>) {
  const { userSel, backView } = route.params;
  const parameter = useParameters();
  const { message, leaveAfter, hasNetwork } = useMessage();
  const [period, setPeriod] = useState<Period>();
  const close = () => navigation.replace('InicioAutorizaciones');
  const back = () =>
    backView === 'ListaBeneficiarios' ? navigation.replace(backView, { action: 'ConsultaAutorizaciones' }) : close();

  useOnOpen(() => ReportEvent.reportarFirebase(12));

  const { data: entries, isLoading } = useLoad(
    async () => {
      if (!(await hasNetwork())) return undefined;
      const { tipDoc, numDoc } = userSel;
      const { autorizacion } = await dataOf((callback) => consultarAutorizaciones(tipDoc, numDoc, callback));
      const requests = listOf<AuthorizationRequestRecord>(autorizacion.solicitudes);
      if (requests.length === 0) leaveAfter('no_resultados', back);
      else if (entriesOf(requests).length === 0) leaveAfter('no_resultados', close);
      return entriesOf(requests.filter((request) => !isForMedicines(request)));
    },
    () => leaveAfter('error_interno', close),
  );

  return (
    <InnerScreen
      title="Consultar Autorización"
      onBack={back}
      onClose={close}
      message={message}
      isLoading={isLoading}
      hasOwnScroller
    >
      <ScreenList
        data={within(entries, period)}
        keyExtractor={({ numeroSolicitud }, index) => `${numeroSolicitud} ${index}`}
        renderItem={({ item }) => (
          <CardConsultaAutorizaciones
            entry={item}
            onPress={(detalleServicio) =>
              navigation.replace('DetalleAutorizacion', {
                detalleServicio,
                informacionGeneral: { plan: userSel.desMotivo === 'SUBSIDIADO' ? 'Régimen subsidiado' : item.plan },
                datosUser: userSel,
                backView,
              })
            }
          />
        )}
        ListHeaderComponent={
          <>
            <MemberCard member={userSel} documentType={[...userSel.tipoDocumento].join('.')} />
            <PeriodFilter period={period} onChange={setPeriod} />
            <Text role="heading" aria-level={2} variant={VariantText.h4} bold>
              SERVICIOS MÉDICOS
            </Text>
          </>
        }
        ListEmptyComponent={
          entries && (
            <Text>{parameter(period ? 'MSG_FILTRADO_AUTORIZACIONES' : 'MSG_VALIDACION_CONSULTA_AUTORIZACIONES')}</Text>
          )
        }
      />
    </InnerScreen>
  );
}
