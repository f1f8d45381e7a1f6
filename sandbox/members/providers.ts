/** A city, a service or a specialty, in the format of the directory. */
export interface Option {
  nombre: string;
  cod: string;
}

/**
 * Object.entries returns every code as a string, so the number 101 becomes `cod: '101'`. It also
 * puts integer-like keys first, in ascending order, whatever their order in the source.
 */
const options = (names: Record<string, string>): Option[] =>
  Object.entries(names).map(([cod, nombre]) => ({ nombre, cod }));

/**
 * Codes with a leading zero must be quoted, as a number would lose the zero. Such keys are not
 * integer-like, so '05001' comes after '76001' in the entries; the sort by name replaces that
 * order.
 */
export const cities = options({
  '05001': 'MEDELLIN',
  '05266': 'ENVIGADO',
  '08001': 'BARRANQUILLA',
  '11001': 'BOGOTA D.C.',
  '13001': 'CARTAGENA',
  '25175': 'CHIA',
  '54001': 'CUCUTA',
  '68001': 'BUCARAMANGA',
  '76001': 'CALI',
}).sort((one, other) => one.nombre.localeCompare(other.nombre));

/**
 * The first digit of a specialty code is the `cod` of its service: 202 belongs to service 2.
 * Providers refer to specialties by these codes alone, so a code must stay unique across the
 * services.
 */
export const services = [
  {
    nombre: 'CONSULTA EXTERNA',
    cod: '1',
    // For premium members, the app sorts these by the list "TipoOdenamientoPremium".
    specialties: options({
      101: 'MEDICINA GENERAL',
      102: 'PEDIATRIA',
      103: 'GINECOLOGIA',
      104: 'CARDIOLOGIA',
      105: 'DERMATOLOGIA',
      106: 'ORTOPEDIA Y TRAUMATOLOGIA',
    }),
  },
  {
    nombre: 'ODONTOLOGIA',
    cod: '2',
    specialties: options({ 201: 'ORTODONCIA', 202: 'ODONTOLOGIA GENERAL', 203: 'ENDODONCIA' }),
  },
  { nombre: 'TERAPIA FISICA', cod: '3', city: '05001', specialties: options({ 301: 'FISIOTERAPIA' }) },
  // No provider offers this service.
  { nombre: 'MEDICINA NUCLEAR', cod: '4', city: '11001', specialties: options({ 401: 'GAMMAGRAFIA' }) },
];

export interface Provider {
  id: string;
  name: string;
  /** Specialty codes. */
  specialties: string[];
  /**
   * The `cod` of one of the `cities`.
   */
  city: string;
  address: string;
  /** The address where the specialties are offered, if it differs from `address`. */
  practice?: string;
  /**
   * Numbers run together without a separator, each after its own label "Tel1:" or "Tel2:". Empty
   * if there is no number.
   */
  phones: string;
  likes: number;
  /** A file name in `pictures/`. "provider.png" is the placeholder for providers without a photo. */
  photo?: string;
  remarks?: string;
  /**
   * Absent for provider 7004, so readers must not rely on it.
   */
  position?: [latitude: string, longitude: string];
}

const landline = 'Tel1:6015550131 Ext 12Tel2:3005550140';

/**
 * Derives the data from the index, which must be unique because the id comes from it. Index 6
 * gives the id "7007", 2 likes (42 % 40) and the latitude "4.656".
 */
const doctor = (name: string, index: number): Provider => ({
  id: String(7001 + index),
  name,
  specialties: ['104'],
  city: '11001',
  address: `CALLE ${90 + index} # 11 - ${20 + index} CONSULTORIO ${301 + index}`,
  phones: `Tel1:60155502${10 + index}`,
  likes: (index * 7) % 40,
  position: [`4.6${50 + index}`, `-74.0${40 + index}`],
});

/**
 * `map` passes the position as the index, so the 14 names get the ids 7001 to 7014. The keys of
 * `special` are such ids: a name inserted at the front would move the special data to other
 * people.
 */
const cardiologists = [
  'RICARDO ALBERTO SUAREZ PEÑA',
  'ADRIANA MARIA BELTRAN OCAMPO',
  'CAMILO ERNESTO VARGAS TORRES',
  'DIANA CAROLINA FORERO LEON',
  'ESTEBAN MAURICIO GALVIS ROA',
  'FERNANDO JOSE HERRERA LUNA',
  'GLORIA INES ACOSTA RINCON',
  'HECTOR FABIO MONTOYA CRUZ',
  'ISABEL CRISTINA DUARTE SILVA',
  'JORGE ELIECER NIÑO PARRA',
  'LILIANA PATRICIA ROZO GUERRA',
  'MARTHA LUCIA CASTRO VEGA',
  'NELSON DAVID QUINTERO ARIAS',
  'OLGA BEATRIZ SALAZAR MEJIA',
].map(doctor);

/** These cardiologists show optional and missing data. */
const special: Record<string, Partial<Provider>> = {
  7002: {
    photo: 'doctor.png',
    phones: landline,
    specialties: ['104', '101', '106'],
    remarks:
      'Atiende con cita previa.<br>Lleva los exámenes que tengas.<br><br>El consultorio queda en el tercer piso.',
  },
  7003: { photo: 'provider.png', phones: '' },
  7004: { position: undefined },
};

/**
 * An id without an entry in `special` spreads undefined, which adds nothing, while `position:
 * undefined` does replace the generated position of 7004. The indexes from 20 up give ids from
 * 7021, clear of the cardiologists.
 */
export const providers: Provider[] = [
  ...cardiologists.map((provider) => ({ ...provider, ...special[provider.id] })),
  { ...doctor('MONICA ALEJANDRA RUIZ SOTO', 20), specialties: ['102'], photo: 'doctor.png' },
  { ...doctor('PABLO ANDRES CARDENAS GIL', 21), specialties: ['105'] },
  { ...doctor('ROSA ELVIRA PINZON DAZA', 26), specialties: ['105'], practice: 'CARRERA 7 # 119 - 14' },
  { ...doctor('SONRISAS DEL NORTE', 22), specialties: ['202', '201', '203'], photo: 'center.png', phones: landline },
  {
    ...doctor('LUISA FERNANDA ARANGO URIBE', 23),
    specialties: ['101', '104'],
    city: '05001',
    address: 'CARRERA 43A # 7 - 50 CONSULTORIO 802',
    phones: 'Tel1:6045550150',
    position: ['6.2088', '-75.5706'],
  },
  {
    ...doctor('FISIOTERAPIA EL POBLADO', 24),
    specialties: ['301'],
    city: '05001',
    address: 'CALLE 10 # 40 - 33',
    phones: 'Tel1:6045550151',
    position: ['6.2094', '-75.5683'],
  },
];
