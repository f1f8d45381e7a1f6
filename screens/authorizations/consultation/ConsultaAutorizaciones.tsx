/*
 * Looks up the authorizations of the chosen member and lists those that are not for medicines. The
 * requests are loaded once, turned into entries by `entriesOf` and shown in a `RequestList`, from
 * which a service leads to its detail. When there is nothing to show or the query fails, a message
 * is shown and the screen is left.
 */
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useOnMount, useParameters } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { dataOrThrow } from '@/services/answer';
import { type AuthorizationRequestRecord, consultarAutorizaciones } from '@/services/authorizations';

import { RequestList } from '../RequestList';
import { CardConsultaAutorizaciones } from './CardConsultaAutorizaciones';
import { entriesOf } from './entries';

const isForMedicines = ({ tipoAutorizacion }: AuthorizationRequestRecord) => tipoAutorizacion === 'M';

export function ConsultaAutorizaciones({ navigation, route }: ScreenProps<'ConsultaAutorizaciones'>) {
  const { userSel, backView } = route.params;
  const parameter = useParameters();
  const { message, showMessageAndLeave, requireNetwork } = useMessage();
  const close = () => navigation.replace('InicioAutorizaciones');
  // Going back returns to the list of beneficiaries if the member was chosen there, with the
  // action that list needs to lead here again. Closing skips that list.
  const back = () =>
    backView === 'ListaBeneficiarios' ? navigation.replace(backView, { action: 'ConsultaAutorizaciones' }) : close();

  useOnMount(() => ReportEvent.reportarFirebase(12));

  const { data: entries, isLoading } = useLoad(
    async () => {
      if (!(await requireNetwork())) return undefined;
      const { tipDoc, numDoc } = userSel;
      const { autorizacion } = await dataOrThrow((callback) => consultarAutorizaciones(tipDoc, numDoc, callback));
      // An answer without requests counts as an empty one. It leads back, where another member may
      // be chosen, while requests that yield no entries lead to the start of the authorizations.
      const requests: AuthorizationRequestRecord[] = autorizacion.solicitudes ?? [];
      if (requests.length === 0) showMessageAndLeave('no_resultados', back);
      else if (entriesOf(requests).length === 0) showMessageAndLeave('no_resultados', close);
      // The medicines are taken out only after the checks above, so a member who has nothing else
      // sees an empty list with its text and not the message.
      return entriesOf(requests.filter((request) => !isForMedicines(request)));
    },
    () => showMessageAndLeave('error_interno', close),
  );

  // The detail is pushed, so this list stays behind it with its chosen period. For a member whose
  // `desMotivo` is 'SUBSIDIADO', the detail gets 'Régimen subsidiado' in place of the plan of the
  // entry.
  return (
    <InnerScreen
      title="Consultar Autorización"
      onBack={back}
      onClose={close}
      message={message}
      isLoading={isLoading}
      hasOwnScroller
    >
      <RequestList
        member={userSel}
        title="SERVICIOS MÉDICOS"
        entries={entries}
        emptyTexts={[parameter('MSG_VALIDACION_CONSULTA_AUTORIZACIONES'), parameter('MSG_FILTRADO_AUTORIZACIONES')]}
        renderEntry={(entry) => (
          <CardConsultaAutorizaciones
            entry={entry}
            onPress={(detalleServicio) =>
              navigation.push('DetalleAutorizacion', {
                detalleServicio,
                informacionGeneral: { plan: userSel.desMotivo === 'SUBSIDIADO' ? 'Régimen subsidiado' : entry.plan },
                datosUser: userSel,
                backView,
              })
            }
          />
        )}
      />
    </InnerScreen>
  );
}
