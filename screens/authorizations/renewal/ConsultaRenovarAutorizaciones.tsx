/*
 * Lists the authorizations of one member for renewal and opens the detail of a chosen service. The
 * loader checks the network, asks the service for a window of dates set by two parameters, and
 * converts the answer with entriesOf. Both an empty answer and an error show a message and leave
 * the screen, though to different places. Choosing a service pushes the detail screen together
 * with the member and the request number, which the renewal needs.
 */
import dayjs, { type Dayjs } from 'dayjs';

import { InnerScreen } from '@/app/layout';
import type { RenewalServiceDetail, ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useOnMount, useParameters } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { numberParameter } from '@/core/store';
import { dataOrThrow } from '@/services/answer';
import { consultarAutorizacionesNew } from '@/services/authorizations';
import { patientIdentifier } from '@/services/patientIdentifier';

import { RequestList } from '../RequestList';
import { entriesOf, type RenewalEntry } from './entries';
import { ItemRenovarAutorizacion } from './ItemRenovarAutorizacion';

/**
 * Local time without an offset, such as 2024-03-05T14:07:00.
 */
const formatTime = (moment: Dayjs) => moment.format('YYYY-MM-DDTHH:mm:ss');

export function ConsultaRenovarAutorizaciones({ navigation, route }: ScreenProps<'ConsultaRenovarAutorizaciones'>) {
  const { userSel, backView } = route.params;
  const parameter = useParameters();
  const { message, showMessageAndLeave, requireNetwork } = useMessage();
  const close = () => navigation.replace('InicioAutorizaciones');
  // Only ListaBeneficiarios is reopened, with this screen as its action; with another backView,
  // going back does the same as closing.
  const back = () =>
    backView === 'ListaBeneficiarios'
      ? navigation.replace(backView, { action: 'ConsultaRenovarAutorizaciones' })
      : close();

  useOnMount(() => ReportEvent.reportarFirebase(59));

  const { data: entries, isLoading } = useLoad(
    async () => {
      // Without a network nothing is requested, and the entries stay undefined.
      if (!(await requireNetwork(back))) return undefined;
      // Both limits count backwards from now. With 6 months and 10 days, on 20 March 2024 the
      // window runs from 20 September 2023 to 10 March 2024.
      const months = numberParameter('MESES_BUSQUEDA_DESDE_CONSULTA_RENOVACION_AUTORIZACIONES');
      const days = numberParameter('DIAS_BUSQUEDA_HASTA_CONSULTA_RENOVACION_AUTORIZACIONES');
      // Taken once, so that both ends of the window are measured from the same instant.
      const now = dayjs();
      const { code, authorization } = await dataOrThrow((callback) =>
        consultarAutorizacionesNew(
          {
            subject: { patient: { identifier: patientIdentifier(userSel.tipDoc, userSel.numDoc) } },
            validityRange: {
              start: formatTime(now.subtract(months, 'month')),
              end: formatTime(now.subtract(days, 'day')),
            },
            onlyRenewAuthorization: true,
          },
          callback,
        ),
      );
      // The code RAU02 counts as no results even if records came with it. If entriesOf drops all
      // the records because none has a procedure, an empty list is returned and this message does
      // not appear.
      if (code !== 'RAU02' && authorization.length > 0) return entriesOf(authorization);
      showMessageAndLeave('no_resultados_renovaciones', back);
      return undefined;
    },
    () => showMessageAndLeave('error_interno', close),
  );

  // The detail gets the service and the data of its entry separately, because a service does not
  // carry the plan or the request number itself.
  async function open({ plan, numeroSolicitud }: RenewalEntry, detalleServicio: RenewalServiceDetail) {
    // No callback is passed here, unlike in the loader, since a failed check should not take the
    // member away from the loaded list.
    if (!(await requireNetwork())) return;
    const informacionGeneral = { plan, usuario: userSel, idSolicitud: numeroSolicitud };
    navigation.push('DetalleRenovarAutorizacion', { detalleServicio, informacionGeneral });
  }

  return (
    <InnerScreen
      title="Renovar Autorización"
      onBack={back}
      onClose={close}
      message={message}
      isLoading={isLoading}
      hasOwnScroller
    >
      <RequestList
        member={userSel}
        title="AUTORIZACIONES"
        entries={entries}
        longestPeriod={365}
        emptyTexts={[
          parameter('MSG_VALIDACION_CONSULTA_AUTORIZACIONES'),
          parameter('MSG_VALIDACION_FILTRO_AUTORIZACIONES'),
        ]}
        renderEntry={(entry) => <ItemRenovarAutorizacion entry={entry} onPress={(service) => open(entry, service)} />}
      />
    </InnerScreen>
  );
}
