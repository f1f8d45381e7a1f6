import { ButtonPersonalized } from '@/app/buttons';
import { InnerScreen } from '@/app/frame';
import { Field, Heading } from '@/app/look';
import { changeFailure, MessageText } from '@/app/message';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useBusy, useMessage, useParameters } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { fillText } from '@/core/constants';
import { dataOf, type ServiceFailure } from '@/services/answer';
import { renovarAutorizacion } from '@/services/authorizations';
import { datosFecha } from '@/services/labels';
import { patientIdentifier } from '@/services/patientIdentifier';

/** One service of an authorization, and the button that renews it. */
export function DetalleRenovarAutorizacion({ navigation, route }: ScreenProps<'DetalleRenovarAutorizacion'>) {
  const { detalleServicio: service, informacionGeneral } = route.params;
  const { plan, usuario, idSolicitud } = informacionGeneral;
  const parameter = useParameters();
  const { message, leaveAfter, hasNetwork } = useMessage();
  const { isBusy, run } = useBusy();
  const list = ['ConsultaRenovarAutorizaciones', { userSel: usuario, backView: 'InicioAutorizaciones' }] as const;
  /** Once a renewal was tried, the list is loaded anew. */
  const leave = () => navigation.replace(...list);

  async function renew() {
    const { authorizationNumber, period, listServices } = await dataOf((callback) =>
      renovarAutorizacion(
        {
          patient: { identifier: patientIdentifier(usuario.tipDoc, usuario.numDoc) },
          serviceRequest: { identifier: [{ type: 'NUMERO_AUTORIZACION', value: idSolicitud }] },
        },
        callback,
      ),
    );
    if (!authorizationNumber) throw new Error('Nothing was renewed.');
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
    void ReportEvent.reportarFirebase(60);
    leaveAfter('', leave, { children: <MessageText>{text}</MessageText> });
  }

  const tellFailure = ({ data }: Partial<ServiceFailure>) => leaveAfter(changeFailure(data, 'error_renovacion'), leave);

  const press = () =>
    run(async () => {
      if (await hasNetwork()) await renew().catch(tellFailure);
    });

  return (
    <InnerScreen
      title="Detalles de la autorización"
      onBack={() => goBackOr(navigation, ...list)}
      onClose={() => navigation.replace('InicioAutorizaciones')}
      message={message}
      isSending={isBusy}
    >
      <Heading>Detalle Solicitud</Heading>
      <Field label="Servicio" value={service.descripcionServicio} />
      <Field label="Estado" value={service.estado} />
      <Field label="Vigencia" value={service.fechaVigencia} />
      <Field label="Plan" value={plan} />
      <Field label="Detalle de la autorización" value={`Bilateralidad ${service.bilateralidad ?? ''}`} />
      <Field label="Prestador que ordena" value={service.prestadores.prestadorOrdena} />
      <Field label="Prestador que practica" value={service.prestadores.prestadorPractica} />
      <Field label="Dirección y teléfono" value={service.prestadores.prestadorPracticaContacto} />
      <Field label="Observaciones" value={service.observacion.toLowerCase()} />
      {service.estadoRenovacion === 'RENOVABLE' && <ButtonPersonalized title="RENOVAR" onPress={press} />}
    </InnerScreen>
  );
}
