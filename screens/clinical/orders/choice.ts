/*
 * Keeps what the member chose (person, period and encounter) in the store, so that each screen can
 * load from there instead of receiving route parameters. A missing person or encounter throws,
 * which the screens turn into an error message, while a missing period is normal and means the
 * default one.
 */
import dayjs from 'dayjs';

import type { Period } from '@/app/forms';
import { constantesLocales } from '@/core/constants';
import {
  getObjectFromAsyncStorage,
  getStringFromAsyncStorage,
  setObjectFromAsyncStorage,
  setStringFromAsyncStorage,
} from '@/core/store';

import { eliminarFechasFiltro, type EncounterRecord } from './ordersService';
import type { OrdersPersonRecord } from './personsInCare';

// The screens for medical orders pass these values to each other through the store.

const {
  KEY_DATOS_BENEFICIARIO_SELECCIONADO,
  KEY_FECHA_FILTRO_DESDE,
  KEY_FECHA_FILTRO_HASTA,
  KEY_ORDEN_MEDICA_SELECCIONADA,
  KEY_REGRESA_HOME,
} = constantesLocales;

/**
 * Has neither milliseconds nor an offset: the end of a day is stored as 2026-12-01T23:59:59 and is
 * read back as local time.
 */
const STORED_TIME = 'YYYY-MM-DDTHH:mm:ss';

/** Both the store and the requests use this format. */
export const periodTexts = ({ start, end }: Period) => ({
  start: start.format(STORED_TIME),
  end: end.format(STORED_TIME),
});

/** Set `regresaHome` if there was nobody else to choose, so that going back leads to "Home". */
export async function choosePerson(person: OrdersPersonRecord, regresaHome: boolean): Promise<void> {
  // The stored period was chosen for another person.
  await eliminarFechasFiltro();
  await setObjectFromAsyncStorage(KEY_DATOS_BENEFICIARIO_SELECCIONADO, person);
  await setObjectFromAsyncStorage(KEY_REGRESA_HOME, regresaHome);
}

/**
 * A record without a document number counts as no choice, since the requests identify the person
 * by it.
 */
export async function chosenPerson(): Promise<OrdersPersonRecord> {
  const person = await getObjectFromAsyncStorage(KEY_DATOS_BENEFICIARIO_SELECCIONADO);
  if (!person?.numeroDocumento) throw new Error('Nobody was chosen.');
  return person;
}

/**
 * If nothing is stored, this is false, and going back leads to the list of people.
 */
export const regresaHome = async (): Promise<boolean> => Boolean(await getObjectFromAsyncStorage(KEY_REGRESA_HOME));

export async function chosenPeriod(): Promise<Period | undefined> {
  const [start, end] = await Promise.all(
    [KEY_FECHA_FILTRO_DESDE, KEY_FECHA_FILTRO_HASTA].map(getStringFromAsyncStorage),
  );
  // Half a period is no period: with a start but no end, the default applies.
  return start && end ? { start: dayjs(start), end: dayjs(end) } : undefined;
}

/**
 * Choosing no period clears the stored one, so the default applies again at the next load.
 */
export async function choosePeriod(period: Period | undefined): Promise<void> {
  if (!period) return eliminarFechasFiltro();
  const { start, end } = periodTexts(period);
  await setStringFromAsyncStorage(KEY_FECHA_FILTRO_DESDE, start);
  await setStringFromAsyncStorage(KEY_FECHA_FILTRO_HASTA, end);
}

/**
 * Stores the whole record, because the next screen shows its fields without requesting them again.
 */
export async function chooseEncounter(encounter: EncounterRecord): Promise<void> {
  await setObjectFromAsyncStorage(KEY_ORDEN_MEDICA_SELECCIONADA, encounter);
}

export async function chosenEncounter(): Promise<EncounterRecord> {
  const encounter = await getObjectFromAsyncStorage(KEY_ORDEN_MEDICA_SELECCIONADA);
  if (!encounter?.identifier) throw new Error('No encounter was chosen.');
  return encounter;
}
