/*
 * Shows one encounter with its medical orders, and opens an order as a PDF. The person and the
 * encounter come from the store, where the earlier screens put them, and the orders are then
 * requested by the encounter's `identifier` and `codAplicacion`. Offline, the encounter appears
 * without orders, and they are loaded after reconnecting. A failure to load, an encounter without
 * orders and a failed download each show a message that leads back to the list of encounters.
 */
import { StyleSheet, View } from 'react-native';

import { DownloadCard } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useDownload, useLoad, useMessage, useParameters, useReloadOnReconnect } from '@/app/screen';
import { colores, Heading, LabeledValue } from '@/app/ui';
import { ReportEvent } from '@/core/analytics';
import { constantesAmbiente, constantesLocales } from '@/core/constants';
import { removeValue, setObjectFromAsyncStorage } from '@/core/store';
import { Text } from '@/design-system';
import { dataOrThrow } from '@/services/answer';

import { formatDate } from '../formatDate';
import { PersonList } from '../PersonList';
import { chosenEncounter, chosenPerson } from './choice';
import { OrdersPerson } from './OrdersPerson';
import {
  branchOf,
  eliminarFechasFiltro,
  type EncounterRecord,
  type MedicalOrderEntry,
  obtenerArchivoPdf,
  obtenerOrdenesMedicas,
} from './ordersService';
import type { OrdersPersonRecord } from './personsInCare';

/**
 * The parts of a `MedicalOrderEntry` that the list shows. `number` also serves as the list key and
 * identifies the order when its PDF is requested.
 */
interface MedicalOrder {
  number: string;
  name: string;
}

/**
 * `orders` tells two cases apart: undefined leads to a reload on reconnecting, while an empty list
 * makes the member leave.
 */
interface Visit {
  person: OrdersPersonRecord;
  encounter: EncounterRecord;
  /** Undefined if the phone was offline. */
  orders?: MedicalOrder[];
}

const specialtyOf = ({ serviceType }: EncounterRecord) => serviceType?.[0]?.value;

/**
 * The old specialty is removed before the check, so that an encounter without one doesn't leave
 * the previous encounter's specialty in the store. Such an encounter isn't reported either.
 */
async function reportVisit(encounter: EncounterRecord) {
  const specialty = specialtyOf(encounter);
  await removeValue(constantesLocales.ORDEN_SELECCIONADA);
  if (!specialty) return;
  await setObjectFromAsyncStorage(constantesLocales.ORDEN_SELECCIONADA, specialty);
  void ReportEvent.reportarFirebase(55);
}

/**
 * Failures are thrown, so they end in the error handler of `useLoad`.
 */
async function ordersOf({ identifier, codAplicacion }: EncounterRecord): Promise<MedicalOrder[]> {
  const { serviceRequest: found = [] } = await dataOrThrow((callback) =>
    obtenerOrdenesMedicas({ identifier, codAplicacion }, callback, true),
  );
  // A single order may come without the list around it.
  const orders: MedicalOrderEntry[] = found.length === 0 || Array.isArray(found[0]) ? found : [found];
  // An entry is a list whose second and third items hold the number and the name: `[{}, { value:
  // '9' }, { value: 'Orden 9' }]` becomes number '9' with name 'Orden 9'. Sorting by numeric value
  // gives 9, 10, 100, where sorting as text would give 10, 100, 9.
  return orders
    .map(([, number, name]) => ({ number: String(number?.value ?? ''), name: name?.value ?? '' }))
    .sort((one, other) => Number(one.number) - Number(other.number));
}

export function DetalleAtencion({ navigation }: ScreenProps<'DetalleAtencion'>) {
  const parameter = useParameters();
  const { message, showMessageAndLeave, requireNetwork } = useMessage();
  const back = () => goBackOr(navigation, 'AtencionBeneficiario');
  const close = () => {
    void eliminarFechasFiltro();
    navigation.replace('Home');
  };

  const { data, isLoading, reload } = useLoad<Visit>(
    async () => {
      // Both values are needed, so if either is absent from the store, the whole load fails with
      // "error_interno".
      const [person, encounter] = await Promise.all([chosenPerson(), chosenEncounter()]);
      // Report the encounter only once, even if the data loads again after a lost connection.
      if (!data) await reportVisit(encounter);
      // This comes after the report, so an encounter opened offline is reported too. Returning
      // without `orders` still lets the screen show the person and the encounter.
      if (!(await requireNetwork())) return { person, encounter };
      const orders = await ordersOf(encounter);
      if (orders.length === 0) showMessageAndLeave('no_ordenes_medicas', back);
      return { person, encounter, orders };
    },
    () => showMessageAndLeave('error_interno', back),
  );
  // The reload reads the store again and, because `data` is already set, skips the report.
  useReloadOnReconnect(Boolean(data && !data.orders), reload);

  // Each message about a download replaces the plain `showMessage` with one that also leaves the
  // screen when it is closed.
  const { isDownloading, download } = useDownload({
    requireNetwork,
    showMessage: (code) => showMessageAndLeave(code, back),
  });

  // `numOrder` is the order's number, while `identifier` and `codAplicacion` belong to the
  // encounter; the request needs all three. For order 7 of a person with document CC 1, the file
  // name is `OrdenNo_7_CC1`.
  const open = ({ person, encounter }: Visit, numOrder: string) => {
    const { identifier, codAplicacion } = encounter;
    return download({
      // Gives either the PDF's content or a function that shows why there is none.
      fetch: async () => {
        const request = { identifier, codAplicacion, numOrder };
        const body = await dataOrThrow((callback) => obtenerArchivoPdf(request, callback));
        const { code, medicalOrderPdf } = body.data?.[0] ?? {};
        // `Number` accepts the code as text or as a number. Code 1 means there is no information
        // for this order. Any other answer without a PDF, such as code 2 or an empty `data`,
        // counts as a failed download.
        if (Number(code) === 1) return () => showMessageAndLeave('error_informacion', back);
        return medicalOrderPdf || (() => showMessageAndLeave('error_descarga', back));
      },
      name: `OrdenNo_${numOrder}_${person.tipoDocumento}${person.numeroDocumento}`,
      // Reports whether the viewer could open the document. If no PDF arrived, nothing is
      // reported.
      onShown: (isShown) =>
        void ReportEvent.reportarFirebase(56, {
          No_atencion: numOrder,
          ordenSeleccionada: specialtyOf(encounter),
          estado: isShown ? 'EXITOSO' : 'FALLIDO',
        }),
      viewFailure: 'error_abrir_pdf',
    });
  };

  return (
    <InnerScreen
      title={parameter('ORDENES_MEDICAS_TITLE')}
      onBack={back}
      onClose={close}
      hasOwnScroller
      {...{ message, isLoading, isDownloading }}
    >
      {data && (
        <PersonList
          nombre={data.person.nombre}
          data={data.orders}
          keyExtractor={({ number }) => number}
          renderItem={({ item: { name, number } }) => (
            <DownloadCard title={name} fields={[['Orden No.', number]]} onDownload={() => open(data, number)} />
          )}
          ListHeaderComponent={
            <>
              <Heading>Detalle de atención</Heading>
              <OrdersPerson person={data.person} />
              <View style={styles.encounter}>
                <LabeledValue
                  label="Fecha de atención"
                  value={formatDate(data.encounter.startDate, 'DD/MM/YYYY HH:mm')}
                />
                <LabeledValue label="Tipo de atención" value={data.encounter.class?.[0]?.value} />
                <LabeledValue label="Especialidad" value={specialtyOf(data.encounter)} />
                <LabeledValue label="Sucursal" value={branchOf(data.encounter)} />
                <LabeledValue label="Médico" value={data.encounter.practicionerName} />
              </View>
              <Heading>{constantesAmbiente.MSG_RESULTADOS_ORDENES}</Heading>
              <Text>{constantesAmbiente.MSG_ORDENES_MEDICAS_ATENCION}</Text>
            </>
          }
        />
      )}
    </InnerScreen>
  );
}

const styles = StyleSheet.create({
  encounter: { gap: 10, padding: 14, borderRadius: 12, backgroundColor: colores.gris.grisClaro2 },
});
