/** The code of a city is only unique within its department. */
export const departments = [
  {
    idDpto: '05',
    nombreDpto: 'ANTIOQUIA',
    cities: [
      { idCiudad: '001', nombreCiudad: 'MEDELLIN' },
      // There are no offices or medical centres here.
      { idCiudad: '266', nombreCiudad: 'ENVIGADO' },
    ],
  },
  { idDpto: '11', nombreDpto: 'BOGOTA D.C.', cities: [{ idCiudad: '001', nombreCiudad: 'BOGOTA D.C.' }] },
  { idDpto: '94', nombreDpto: 'GUAINIA', cities: [] },
];

interface Opening {
  days: string;
  from: string;
  to: string;
}

/**
 * These three are shared by many places, so an edit here shows in all of them.
 */
const week: Opening = { days: 'Lunes a viernes', from: '7:00 a.m.', to: '5:00 p.m.' };
const saturday: Opening = { days: 'Sábados', from: '8:00 a.m.', to: '12:00 m.' };
const paperwork: Opening = { days: 'Lunes a viernes', from: '8:00 a.m.', to: '4:00 p.m.' };

/** An office or a medical centre. */
export interface Place {
  /**
   * Unique across offices and medical centres, because the two lists use different prefixes.
   */
  id: string;
  /** The department's code followed by the city's code. */
  city: string;
  name: string;
  address: string;
  phone: string;
  /**
   * Decimal degrees, kept as text.
   */
  position: [latitude: string, longitude: string];
  hasPhoto: boolean;
  /** In medical centres, the first entry is for treatments and the second for paperwork. */
  openings: Opening[];
  /** Service codes. */
  services: string[];
}

/**
 * Takes what a list has in common first and returns a callback for `map`. The position in the list
 * makes the ID, phone and coordinates differ: prefix "1" and index 0 give "0110", "6015557110" and
 * "4.610", "-74.060". Moving a row therefore changes these values for the rows around it.
 * Longitudes keep their three decimals up to index 39. Places without changes of their own share
 * the same `openings` and `services` arrays, so altering one in place would alter the others.
 */
const place =
  (prefix: string, openings: Opening[], services: string[]) =>
  ([name, address, changes]: [name: string, address: string, changes?: Partial<Place>], index: number): Place => ({
    id: `0${prefix}${10 + index}`,
    city: '11001',
    name,
    address,
    phone: `6015557${prefix}${10 + index}`,
    position: [`4.6${10 + index}`, `-74.0${60 + index}`],
    hasPhoto: true,
    openings,
    services,
    ...changes,
  });

/**
 * The codes that `services` of an office refers to. They don't overlap with those of the medical
 * centres.
 */
export const officeServices: Record<string, string> = {
  '01': 'AFILIACIONES',
  '02': 'ÓRDENES DE MEDICAMENTOS',
  '03': 'AUTORIZACIONES',
  '04': 'INCAPACIDADES Y LICENCIAS',
};
export const centreServices: Record<string, string> = {
  '11': 'MEDICINA GENERAL',
  '12': 'ODONTOLOGIA',
  '13': 'LABORATORIO CLINICO',
};

/**
 * Spread over the defaults, which place everything in Bogotá. The city is department "05" followed
 * by city "001". `satisfies` keeps the position a pair, where a plain array of strings wouldn't
 * fit `Place`.
 */
const medellin = { city: '05001', position: ['6.2088', '-75.5706'] } satisfies Partial<Place>;

/**
 * The third element of a row replaces whole fields: `[week]` drops the Saturday hours, and an
 * empty `services` leaves none. By default an office lacks "02", which is listed just for
 * Teusaquillo. `satisfies` makes the compiler read the rows as tuples, as the callback expects.
 * The 14 rows get the IDs "0110" to "0123".
 */
export const offices = (
  [
    ['OFICINA CHAPINERO', 'CALLE 53 # 13 - 40 LOCAL 2'],
    ['OFICINA USAQUEN', 'CARRERA 7 # 119 - 14', { openings: [week] }],
    ['OFICINA SUBA', 'AVENIDA CALLE 145 # 91 - 19 PISO 2', { services: ['01', '03'] }],
    ['OFICINA KENNEDY', 'CARRERA 78K # 37A - 12 SUR'],
    ['OFICINA RESTREPO', 'CALLE 18 SUR # 19 - 30', { services: [] }],
    ['OFICINA FONTIBON', 'CALLE 17 # 99 - 55'],
    ['OFICINA ENGATIVA', 'CALLE 80 # 89A - 40'],
    ['OFICINA TEUSAQUILLO', 'CARRERA 17 # 39 - 22', { services: ['01', '02'] }],
    ['OFICINA BOSA', 'CALLE 65 SUR # 80C - 15'],
    ['OFICINA CALLE 100', 'CALLE 100 # 19 - 61', { hasPhoto: false }],
    ['OFICINA SANTA BARBARA', 'CARRERA 15 # 122 - 75'],
    ['OFICINA CENTRO INTERNACIONAL', 'CARRERA 13 # 27 - 98 LOCAL 104'],
    ['OFICINA VEINTE DE JULIO', 'CARRERA 6 # 22 - 41 SUR'],
    ['OFICINA EL POBLADO', 'CARRERA 43A # 7 - 50', medellin],
  ] satisfies Parameters<ReturnType<typeof place>>[0][]
).map(place('1', [week, saturday], ['01', '03', '04']));

/**
 * The default hours follow the order that `Place` asks of medical centres, treatments before
 * paperwork, so a centre with just `[week]` has no paperwork hours. The first and the last row
 * have the same name and city as `medicalCentre` and `distantCentre`, so a renaming has to be made
 * in both places.
 */
export const medicalCentres = (
  [
    ['CENTRO MEDICO CHAPINERO', 'CALLE 53 # 13 - 40'],
    ['CENTRO MEDICO USAQUEN', 'CARRERA 7 # 120 - 20', { openings: [] }],
    ['CENTRO MEDICO SUBA', 'CALLE 140 # 91 - 34', { openings: [week] }],
    ['CENTRO MEDICO KENNEDY', 'CARRERA 78 # 35 - 71 SUR'],
    ['CENTRO MEDICO OLAYA', 'CARRERA 21 # 22 - 51 SUR'],
    ['CENTRO MEDICO FONTIBON', 'CALLE 17A # 100 - 12', { hasPhoto: false }],
    ['CENTRO MEDICO ALAMOS', 'CALLE 71 # 94 - 20'],
    ['CENTRO MEDICO QUIRINAL', 'CARRERA 27 # 46 - 11', { services: [] }],
    ['CENTRO MEDICO BOSA', 'CARRERA 80I # 61 - 05 SUR'],
    ['CENTRO MEDICO CEDRITOS', 'CALLE 140 # 11 - 45'],
    ['CENTRO MEDICO PLAZA CENTRAL', 'CARRERA 65 # 11 - 50 PISO 3', { services: ['11'] }],
    ['CENTRO MEDICO TEUSAQUILLO', 'CARRERA 18 # 39A - 46'],
    ['UNIDAD DE URGENCIAS PEDIATRICAS Y DE ADULTOS CALLE 94', 'CARRERA 23 # 94 - 10'],
    ['CENTRO DE SALUD LAURELES', 'CARRERA 76 # 35 - 20', medellin],
  ] satisfies Parameters<ReturnType<typeof place>>[0][]
).map(place('2', [week, paperwork], ['11', '12', '13']));
