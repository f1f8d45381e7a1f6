/*
 * Shows one authorized service as a read-only list of labelled values. Everything displayed
 * arrives in the route parameters, so no service data is fetched here. The only asynchronous work
 * is a check on mount that somebody is signed in; otherwise the login replaces this screen. The
 * member and backView are not displayed, only handed back to the list.
 */
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useOnMount } from '@/app/screen';
import { LabeledValue } from '@/app/ui';
import type { AuthorizedServiceRecord } from '@/services/authorizations';
import { labelEstadoAutoriza } from '@/services/labels';
import { signedInPerson } from '@/services/signedInPerson';

/**
 * The part completes the property names, so 'Ordena' reads nombrePrestadorOrdena and its address
 * and phone. Missing or empty pieces are dropped before joining, which avoids blank lines; without
 * a prestador the result is an empty string.
 */
const providerText = ({ prestador }: AuthorizedServiceRecord, part: 'Ordena' | 'Practica') =>
  [
    prestador?.[`nombrePrestador${part}`],
    prestador?.[`direccionPrestador${part}`],
    prestador?.[`telefonoPrestador${part}`],
  ]
    .filter(Boolean)
    .join('\n');

export function DetalleAutorizacion({ navigation, route }: ScreenProps<'DetalleAutorizacion'>) {
  const { detalleServicio: service, informacionGeneral, datosUser, backView } = route.params;

  useOnMount(async () => {
    if (!(await signedInPerson())) navigation.replace('Login');
  });

  return (
    <InnerScreen
      title="Detalles de la autorización"
      onBack={() => goBackOr(navigation, 'ConsultaAutorizaciones', { userSel: datosUser, backView })}
      onClose={() => navigation.replace('InicioAutorizaciones')}
    >
      <LabeledValue label="Estado de solicitud" value={labelEstadoAutoriza(service.estado ?? '')} isStrong />
      <LabeledValue label="Vigencia" value={service.fechaVigencia} />
      <LabeledValue label="Plan" value={informacionGeneral.plan} />
      <LabeledValue label="Detalle de la autorización" value={`Bilateralidad: ${service.bilateralidad || 'N'}`} />
      <LabeledValue label="Prestador que ordena" value={providerText(service, 'Ordena')} />
      <LabeledValue label="Prestador que practica" value={providerText(service, 'Practica')} />
      <LabeledValue label="Observaciones" value={String(service.observacion?.observacion ?? '').toLowerCase()} />
    </InnerScreen>
  );
}
