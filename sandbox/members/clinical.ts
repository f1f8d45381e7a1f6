/*
 * Generates a person's medical history: encounters with their orders, and lab orders. Both lists
 * come from `spread`, which decides how many entries there are and on which day each falls, while
 * a callback fills in the content by cycling through a fixed set of samples. Entries run from the
 * newest to the oldest.
 */
import dayjs, { type Dayjs } from 'dayjs';

import { dentalCentre, medicalCentre } from './centres';
import type { Person } from './person';

export interface MedicalOrder {
  number: string;
  name: string;
  /** Why the order has no document: 1 if the insurer doesn't know the order, 2 if the document can't be created. */
  failure?: 1 | 2;
}

export interface Encounter {
  identifier: string;
  start: Dayjs;
  kind: string;
  specialty?: string;
  branch: string;
  doctor: string;
  orders: MedicalOrder[];
}

export interface LabOrder {
  number: string;
  date: Dayjs;
  module: readonly [code: string, name: string];
}

/**
 * A sample must name its kind and its orders. Other fields, such as `branch`, replace the
 * generated ones.
 */
type Visit = Pick<Encounter, 'kind' | 'specialty'> &
  Partial<Encounter> & { ordered: readonly (readonly [name: string, failure?: 1 | 2])[] };

const visits: Visit[] = [
  {
    kind: 'CONSULTA EXTERNA',
    specialty: 'MEDICINA GENERAL',
    ordered: [
      ['HEMOGRAMA IV AUTOMATIZADO'],
      ['GLUCOSA EN SUERO'],
      ['CONSULTA DE CONTROL POR ORTOPEDIA Y TRAUMATOLOGIA'],
    ],
  },
  {
    kind: 'CONSULTA EXTERNA',
    specialty: 'ORTOPEDIA Y TRAUMATOLOGIA',
    ordered: [['RADIOGRAFIA DE RODILLA'], ['TERAPIA FISICA INTEGRAL', 1], ['RESONANCIA MAGNETICA DE RODILLA', 2]],
  },
  { kind: 'URGENCIAS', ordered: [['ACETAMINOFEN 500 MG TABLETA']] },
  { kind: 'CONSULTA EXTERNA', specialty: 'ODONTOLOGIA', branch: dentalCentre.nombreIPS, ordered: [] },
  { kind: 'TELECONSULTA', specialty: 'DERMATOLOGIA', ordered: [['HIDROCORTISONA 1% CREMA']] },
];

const modules = [
  ['LAB', 'LABORATORIO CLINICO'],
  ['PAT', 'PATOLOGIA'],
  ['', 'LABORATORIO CLINICO'],
] as const;

const DEFAULT_RECORDS = 12;

/**
 * Entry 0 falls two days ago and the others follow at even steps. With 12 records over 350 days,
 * entry 1 is 2 + 29 = 31 days old and entry 11 is 2 + 320 = 322. With 0 records the callback
 * doesn't run and the list is empty.
 */
const spread = <T>({ records = DEFAULT_RECORDS }: Person, days: number, make: (index: number, day: Dayjs) => T): T[] =>
  Array.from({ length: records }, (_record, index) =>
    make(index, dayjs().subtract(2 + Math.floor((index * days) / records), 'day')),
  );

export const encounters = (person: Person): Encounter[] =>
  spread(person, 350, (index, day) => {
    // The sixth encounter starts again with the first sample. `ordered` is taken out so that it
    // doesn't end up in the encounter.
    const { ordered, ...visit } = visits[index % visits.length]!;
    const identifier = `${person.numIdentificacion.slice(-4)}${String(index + 1).padStart(4, '0')}`;
    // Hours stay between 7 and 17. Order numbers count down: identifier "40500001" gives
    // 405000021, 405000020 and 405000019. They don't collide with those of the next encounter,
    // which start at 405000031, as long as a visit has at most ten orders.
    return {
      identifier,
      start: day
        .hour(7 + ((index * 7) % 11))
        .minute(30)
        .second(0),
      branch: medicalCentre.nombreIPS,
      doctor: 'PAULA ANDREA SUAREZ',
      // The latest order comes first.
      orders: ordered.map(([name, failure], at) => ({ number: `${Number(identifier) * 10 + 11 - at}`, name, failure })),
      ...visit,
    };
  });

export const labOrders = (person: Person): LabOrder[] =>
  spread(person, 700, (index, date) => ({
    number: `${person.numIdentificacion.slice(-4)}${String(index + 1).padStart(4, '0')}`,
    date,
    module: modules[index % modules.length]!,
  }));
