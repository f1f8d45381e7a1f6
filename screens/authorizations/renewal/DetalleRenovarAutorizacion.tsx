/*
 * Shows one service of a renewable authorization and, if its status is RENOVABLE, a button that
 * renews it. A press checks the network, sends the renewal and shows a message built from the
 * answer. After success and failure alike, leaving the message replaces this screen with a newly
 * loaded list. The back button instead tries to return to the existing list.
 */
import { ButtonPersonalized } from '@/app/buttons';
import { InnerScreen } from '@/app/layout';
import { failedChangeMessage, MessageText } from '@/app/message';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useBusy, useMessage, useParameters } from '@/app/screen';
import { Heading, LabeledValue } from '@/app/ui';
import { ReportEvent } from '@/core/analytics';
import { fillText } from '@/core/constants';
import { dataOrThrow, type ServiceFailure } from '@/services/answer';
import { renovarAutorizacion } from '@/services/authorizations';
import { datosFecha } from '@/services/labels';
import { patientIdentifier } from '@/services/patientIdentifier';

export function DetalleRenovarAutorizacion({ navigation, route }: ScreenProps<'DetalleRenovarAutorizacion'>) {
  const { detalleServicio: service, informacionGeneral } = route.params;
  // idSolicitud is the number shown in the list as the request number; the renewal is requested
  // with it.
  const { plan, usuario, idSolicitud } = informacionGeneral;
  const parameter = useParameters();
  const { message, showMessageAndLeave, requireNetwork } = useMessage();
  const { isBusy, run } = useBusy();
  // Shared by leave and the back button, so that both lead to the same list. The const assertion
  // keeps it a tuple, which is needed to spread it as arguments.
  const listRoute = ['ConsultaRenovarAutorizaciones', { userSel: usuario, backView: 'InicioAutorizaciones' }] as const;
  /** Loads the list again instead of going back to it, because the renewal may have changed it. */
  const leave = () => navigation.replace(...listRoute);

  // Sends the number of the authorization and not the service on screen, so one renewal can cover
  // several services. Errors are not handled here but by the caller, press.
  async function renew() {
    const { authorizationNumber, period, listServices } = await dataOrThrow((callback) =>
      renovarAutorizacion(
        {
          patient: { identifier: patientIdentifier(usuario.tipDoc, usuario.numDoc) },
          serviceRequest: { identifier: [{ type: 'NUMERO_AUTORIZACION', value: idSolicitud }] },
        },
        callback,
      ),
    );
    // An answer without a number counts as a failure. The error ends up in showFailure, so neither
    // the event nor the success message follows.
    if (!authorizationNumber) throw new Error('Nothing was renewed.');
    // The text depends on how many services were renewed. For two or more it gives the number and
    // the end date; for one, or when the answer has no list, it also names the service on screen.
    // The placeholders shift accordingly: {1} is the number in the first text but the service in
    // the second.
    const [end] = datosFecha(period?.end);
    const text =
      listServices?.length > 1
        ? fillText(parameter('MSG_MODAL_RENOVACION_MV178'), [
            ['{1}', authorizationNumber],
            ['{2}', end],
          ])
        : fillText(parameter('MSG_MODAL_RENOVACION_MV179'), [
            ['{1}', service.descripcionServicio],
            ['{2}', authorizationNumber],
            ['{3}', end],
          ]);
    // Not awaited, so that reporting does not delay the message.
    void ReportEvent.reportarFirebase(60);
    showMessageAndLeave('', leave, { children: <MessageText>{text}</MessageText> });
  }

  // The argument is partial because the error thrown in renew has no data; the message is then
  // chosen from undefined and the key error_renovacion. Leaving reloads the list here too, since a
  // failed call does not prove that nothing changed.
  const showFailure = ({ data }: Partial<ServiceFailure>) =>
    showMessageAndLeave(failedChangeMessage(data, 'error_renovacion'), leave);

  // The network check and the renewal both run inside run, whose isBusy the layout receives as
  // isSending.
  const press = () =>
    run(async () => {
      // The catch belongs to renew alone; a failed network check skips the renewal without
      // reaching showFailure.
      if (await requireNetwork()) await renew().catch(showFailure);
    });

  return (
    <InnerScreen
      title="Detalles de la autorización"
      onBack={() => goBackOr(navigation, ...listRoute)}
      onClose={() => navigation.replace('InicioAutorizaciones')}
      message={message}
      isSending={isBusy}
    >
      <Heading>Detalle Solicitud</Heading>
      <LabeledValue label="Servicio" value={service.descripcionServicio} />
      <LabeledValue label="Estado" value={service.estado} />
      <LabeledValue label="Vigencia" value={service.fechaVigencia} />
      <LabeledValue label="Plan" value={plan} />
      <LabeledValue label="Detalle de la autorización" value={`Bilateralidad ${service.bilateralidad ?? ''}`} />
      <LabeledValue label="Prestador que ordena" value={service.prestadores.prestadorOrdena} />
      <LabeledValue label="Prestador que practica" value={service.prestadores.prestadorPractica} />
      <LabeledValue label="Dirección y teléfono" value={service.prestadores.prestadorPracticaContacto} />
      <LabeledValue label="Observaciones" value={service.observacion.toLowerCase()} />
      {service.estadoRenovacion === 'RENOVABLE' && <ButtonPersonalized title="RENOVAR" onPress={press} />}
    </InnerScreen>
  );
}
