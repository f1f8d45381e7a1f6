/*
 * Shows one specialty of a provider with its address, city and phone numbers, and lets the member
 * open a map or report wrong details. Both actions run through `run` and ask for the network
 * before they go on. A report takes three steps: the network check opens the dialog, the dialog
 * hands back the chosen details, and the outcome of the request becomes the message of this
 * screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardAction } from '@/app/buttons';
import { card, CardRow } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import { openMap } from '@/app/map';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useMessage } from '@/app/screen';
import { colores } from '@/app/ui';
import { CaseTypes, Text, VariantText } from '@/design-system';
import { dataOrThrow } from '@/services/answer';
import type { ProviderRecord, ProviderSpecialty } from '@/services/directory';
import { notificarInconsistencia } from '@/services/providerActions';

import { ModalReporte } from './ModalReporte';
import { PhoneRows } from './PhoneRows';

/**
 * Takes the first two runs of digits as numbers, so that leading zeros don't matter: 'CARRERA 07 #
 * 119 - 14' gives [7, 119]. No address, or one without digits, gives an empty list.
 */
const streetNumbers = (address?: string) => address?.match(/\d+/g)?.slice(0, 2).map(Number) ?? [];

/** Compares the first two numbers of both addresses. If one of them has fewer, they count as the same. */
function isSamePlace(provider: ProviderRecord, specialty: ProviderSpecialty): boolean {
  const [one, other] = [provider, specialty].map(({ direccion }) => streetNumbers(direccion));
  // Joined, the numbers compare as text: '7,119' differs from '7,120', while 'EDIFICIO 3' has a
  // single number and passes as the same place.
  return one!.length < 2 || other!.length < 2 || one!.join() === other!.join();
}

export function DetalleEspecialidad({ navigation, route }: ScreenProps<'DetalleEspecialidad'>) {
  const { prestador, especialidad, ciudad } = route.params;
  const { message, showMessage, requireNetwork } = useMessage();
  const { run } = useBusy();
  const [isReporting, setReporting] = useState(false);
  const [isSending, setSending] = useState(false);

  const showMap = () =>
    run(async () => {
      if (!(await requireNetwork())) return;
      const { nombrePrestador: nombre } = prestador;
      // The coordinates belong to the provider's own address. If the specialty is elsewhere they
      // are left out, and the map gets just the name and the address.
      const position = isSamePlace(prestador, especialidad)
        ? { latitude: prestador.latitud, longitude: prestador.longitud }
        : {};
      // Filtering first means that a missing address or city leaves no stray comma.
      const direccion = [especialidad.direccion, ciudad].filter(Boolean).join(', ');
      await openMap(navigation, {
        destination: { nombre, direccion, ...position },
        backScreen: 'RedAtencion',
      });
    });

  const report = (wrongDetails: string[]) =>
    run(async () => {
      // The dialog has to close first, because the outcome is shown in the screen's own message.
      setReporting(false);
      setSending(true);
      const body = {
        idPrestador: prestador.nombrePrestador,
        inconsistencia: wrongDetails.join('|'),
        ciudad,
        especialidad: prestador.nombreEspecialidad,
      };
      // A failed request becomes a message key too, so the code below still runs and ends the
      // sending state. The response code may be 0 or '0'; any other code gives 'envio_incidencia'.
      const outcome = await dataOrThrow((callback) => notificarInconsistencia(body, callback)).then(
        ({ codigoRespuesta }) => (String(codigoRespuesta) === '0' ? 'envio_correcto_incidencia' : 'envio_incidencia'),
        () => 'error_interno' as const,
      );
      setSending(false);
      showMessage(outcome);
    });

  return (
    <InnerScreen
      title="Especialidad"
      onBack={() => navigation.goBack()}
      onClose={() => navigation.replace('RedAtencion')}
      {...{ message, isSending }}
    >
      <View style={styles.card}>
        <View style={styles.head}>
          <Text
            role="heading"
            aria-level={2}
            variant={VariantText.h4}
            bold
            caseType={CaseTypes['Title Case']}
            style={styles.name}
          >
            {especialidad.nombre}
          </Text>
          <Text style={styles.kind}>Especialidades</Text>
        </View>
        <CardRow icon="Locationdot" label="Dirección:" text={especialidad.direccion} />
        <CardRow icon="Locationdot" label="Ciudad:" text={ciudad} />
        <PhoneRows telefono={especialidad.telefono} labelContext={especialidad.nombre} />
        <CardAction icon="Map" text="VER MAPA" onPress={showMap} />
        <CardAction
          icon="Circleexclamation"
          text="REPORTAR INFORMACIÓN ERRÓNEA"
          isSecondary
          onPress={() => run(async () => setReporting(await requireNetwork()))}
        />
      </View>
      {isReporting && <ModalReporte btnClose={() => setReporting(false)} btnConfirm={report} />}
    </InnerScreen>
  );
}

const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  head: { gap: 3, padding: 14 },
  name: { color: colores.coloresPrimarios.azulArvelia1 },
  kind: { color: colores.gris.grisOscuro2 },
});
