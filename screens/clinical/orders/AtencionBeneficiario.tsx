/*
 * Shows the encounters of the chosen person, newest first, with a filter for the period. The first
 * load takes the person and the period from the store, while a change in the filter arrives
 * through `reload`. The new period reaches the store after its encounters have arrived, so that
 * the list, the filter and the store agree. Pressing an encounter stores it for "DetalleAtencion",
 * which reads it from there.
 */
import dayjs from 'dayjs';

import { type Period, PeriodFilter } from '@/app/forms';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useLoad, useMessage, useParameters, useReloadOnReconnect } from '@/app/screen';
import { EmptyText } from '@/app/ui';
import { constantesAmbiente } from '@/core/constants';
import { numberParameter } from '@/core/store';
import { Text } from '@/design-system';
import { dataOrThrow } from '@/services/answer';
import { patientIdentifier } from '@/services/patientIdentifier';

import { PersonList } from '../PersonList';
import { chooseEncounter, choosePeriod, chosenPeriod, chosenPerson, periodTexts, regresaHome } from './choice';
import { InformacionAtencion } from './InformacionAtencion';
import { OrdersPerson } from './OrdersPerson';
import { eliminarFechasFiltro, type EncounterRecord, obtenerOrdenesMedicas } from './ordersService';
import type { OrdersPersonRecord } from './personsInCare';

const MAX_PERIOD_DAYS = 365;

/**
 * Without a `period`, the request covers the last `months` months up to now.
 */
interface Choice {
  person: OrdersPersonRecord;
  period?: Period;
}

interface Shown extends Choice {
  /** Undefined if the phone was offline. */
  encounters?: EncounterRecord[];
}

/**
 * A missing or unreadable date parses to NaN, which would upset the sort. It counts as 0 instead,
 * so such encounters come after the dated ones.
 */
const time = ({ startDate }: EncounterRecord) => Date.parse(startDate ?? '') || 0;

export function AtencionBeneficiario({ navigation }: ScreenProps<'AtencionBeneficiario'>) {
  const parameter = useParameters();
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const { isBusy, run } = useBusy();
  const months = numberParameter('CANTIDAD_MESES_FILTRO');

  // If the first screen opened this one by itself, it would do so again, hence "Home" in that
  // case. Clearing the period needn't finish first, because `regresaHome` reads another key.
  const back = async () => {
    void eliminarFechasFiltro();
    navigation.replace((await regresaHome()) ? 'Home' : 'InicioConsultaOrdenesMedicas');
  };
  const close = () => {
    void eliminarFechasFiltro();
    navigation.replace('Home');
  };

  // `change` is the choice made in the filter. Without it, the load starts from the stored choice.
  const { data, isLoading, reload } = useLoad<Shown, Choice>(
    async (change, isCurrent) => {
      const choice = change ?? { person: await chosenPerson(), period: await chosenPeriod() };
      // If the filter changes while the phone is offline, the list and the filter stay as they were.
      if (!(await requireNetwork())) return change ? undefined : choice;

      const { person, period } = choice;
      const now = dayjs();
      // With 12 months, at 10:00 on 15 January 2027, the default period starts at
      // 2026-01-15T10:00:00 and ends at 2027-01-15T10:00:00.
      const request = {
        patient: { identifier: patientIdentifier(person.tipoDocumento, person.numeroDocumento) },
        period: periodTexts(period ?? { start: now.subtract(months, 'month'), end: now }),
        months: String(months),
      };
      const body = await dataOrThrow((callback) => obtenerOrdenesMedicas(request, callback));
      const encounters: EncounterRecord[] = body.encounter ?? [];
      // Subtracting in this order puts the newest first: 10/01/2027 comes before 01/12/2026.
      encounters.sort((one, other) => time(other) - time(one));
      // This check must come before the next two lines, or an outdated answer could overwrite the
      // stored period or make the member leave.
      if (!isCurrent()) return undefined;
      if (change) await choosePeriod(period);
      // With a period, the empty list stays open and shows its own text, so that the member can
      // pick other dates.
      if (encounters.length === 0 && !period) showMessageAndLeave('no_resultados_atenciones', back);
      return { ...choice, encounters };
    },
    () => showMessageAndLeave('error_interno', back),
  );
  // An empty list of encounters is still truthy, so this applies just to a load that ended
  // offline.
  useReloadOnReconnect(Boolean(data && !data.encounters), reload);

  const open = (encounter: EncounterRecord) =>
    run(async () => {
      // The next screen reads the encounter from the store as it loads, so navigation has to wait
      // for this.
      await chooseEncounter(encounter);
      navigation.push('DetalleAtencion');
    }).catch(() => showMessage('error_interno'));

  return (
    <InnerScreen
      title={parameter('ORDENES_MEDICAS_TITLE')}
      onBack={back}
      onClose={close}
      message={message}
      isLoading={isLoading || isBusy}
      hasOwnScroller
    >
      {data && (
        <PersonList
          nombre={data.person.nombre}
          data={data.encounters}
          keyExtractor={({ identifier, codAplicacion }, index) => `${codAplicacion} ${identifier} ${index}`}
          renderItem={({ item }) => <InformacionAtencion encounter={item} onPress={() => open(item)} />}
          ListHeaderComponent={
            <>
              <OrdersPerson person={data.person} />
              <Text>{`${parameter('MSG_ATENCIONES_1_MV095')} ${months} ${parameter('MSG_ATENCIONES_2_MV095')}`}</Text>
              <Text>{parameter('MSG_SELECCIONA_ATENCION')}</Text>
              <PeriodFilter
                period={data.period}
                onChange={(period) => reload({ person: data.person, period })}
                maxDays={MAX_PERIOD_DAYS}
              />
            </>
          }
          ListEmptyComponent={
            data.encounters && data.period && <EmptyText>{constantesAmbiente.MSG_NO_ATENCIONES_MV099}</EmptyText>
          }
        />
      )}
    </InnerScreen>
  );
}
