const AUTHORIZATION_LABELS: [label: string, states: string[]][] = [
  ['En trámite', ['Pendiente', 'Aprobado', 'Negada', 'NEGADA', 'PENDIENTE', 'APROBADO']],
  ['Autorizado', ['Impresa Aprobada', 'Cobrada', 'IMPRESA APROBADA', 'COBRADA']],
  ['Radicada', ['RADICADO', 'RADICACION BASICA']],
  [
    'No es necesaria Autorización',
    ['No requiere autorización', 'NO REQUIERE AUTORIZACION', 'NO REQUERIERE AUTORIZACION POR PRESTADOR Y LUGAR'],
  ],
  [
    'Pendiente por asignar medico y/o la institución que va realizar el servicio',
    ['No tiene asignado prestador', 'NO TIENE ASIGNADO PRESTADOR'],
  ],
  [
    'Señor usuario, se debe remitir a una de nuestras oficinas para el trámite de su autorización',
    ['Impresa Negada', 'IMPRESA NEGADA'],
  ],
];

const RELATIONSHIPS = new Map(
  Object.entries({
    CO: 'Conyuge',
    CP: 'Compañero(a) Permanente',
    SC: 'Segundo Grado de Consaguinidad',
    TC: 'Tercer Grado de Consaguinidad',
    MS: 'Menor de 12 Años sin Consaguinidad',
    PC: 'Suegro(a)',
    NI: 'Nieto',
    OT: 'Otros',
    HD: 'Hijo(a) con Incapacidad Permanente',
    HC: 'Hijo(a) del Conyuge o Compañero Permanente',
    HH: 'Hijo(a) fall del cot tercer grado de cons',
    MC: 'Hijo(a) custodia legal por el cotizante',
    SA: 'Segundo de afinidad',
    CC: 'Cuarto grado de consaguinidad',
    C: 'Cabeza',
    HI: 'Hijo(a)',
    T: 'Titular',
    TITULAR: 'Titular',
    P: 'Padres',
    M: 'Padres',
  }),
);

export const genderName = (code?: string): string | undefined => ({ M: 'Masculino', F: 'Femenino' })[code ?? ''];

const DOCUMENT_TYPES = new Map([
  ['CC', 1],
  ['CE', 2],
  ['MS', 3],
  ['NIT', 4],
  ['NU', 5],
  ['PA', 6],
  ['RC', 7],
  ['TI', 8],
  ['CD', 9],
  ['CN', 10],
  ['SC', 11],
  ['PD', 12],
  ['PE', 13],
  ['AS', 14],
  ['PT', 15],
]);
const DOCUMENT_LETTERS = new Map([...DOCUMENT_TYPES].map(([letters, code]) => [code, letters]));

export const labelEstadoAutoriza = (estado: string): string =>
  AUTHORIZATION_LABELS.find(([, states]) => states.includes(estado))?.[0] ?? estado;

export const obtenerParentesco = (codigo: string): string => RELATIONSHIPS.get(codigo) ?? 'Otros';

export const tipoDocNumero = (letras: string): number => DOCUMENT_TYPES.get(letras) ?? 1;

export const tipoDocNumeroRevez = (codigo: number | string): string => DOCUMENT_LETTERS.get(Number(codigo)) ?? 'CC';

/** The functions above turn unknown types into "CC". In a request, that would identify another person. */
export const isKnownDocumentType = (type: number | string): boolean =>
  DOCUMENT_TYPES.has(String(type)) || DOCUMENT_LETTERS.has(Number(type));

/** Converts the numeric code of a document type to its abbreviation, such as "CC". Other values stay unchanged. */
export const documentTypeLetters = (type: number | string): string =>
  DOCUMENT_LETTERS.get(Number(type)) ?? String(type);

/** Citizens get a new document at the ages of 7 and 18. */
const NATIONAL_DOCUMENTS = ['RC', 'TI', 'CC'];

/** Ignores which document a citizen with a ten-digit number has, because some services only know a previous one. */
export const personKey = (type: number | string, number: number | string): string => {
  const letters = documentTypeLetters(type);
  const isForLife = NATIONAL_DOCUMENTS.includes(letters) && /^\d{10}$/.test(String(number));
  return `${isForLife ? NATIONAL_DOCUMENTS.join('/') : letters} ${number}`;
};

/** Converts a document number to a number, unless part of it would be lost, such as a leading zero. */
export const documentNumberValue = (numero: number | string): number | string =>
  /^[1-9]\d{0,14}$/.test(String(numero)) ? Number(numero) : numero;

export const formatCurrencyNumber = <T>(value: T): T | string =>
  typeof value === 'number' && !Number.isNaN(value) ? `$${value.toLocaleString('en-US').replaceAll(',', '.')}` : value;

/** Formats a document number like "12.345.678". Numbers with letters or a leading zero are returned unchanged. */
export const formatCurrencyNumberDocument = (numero: number | string): string =>
  /^[1-9]\d*$/.test(String(numero)) ? String(numero).replace(/\B(?=(\d{3})+$)/g, '.') : String(numero ?? '');

export const formatCurrencyTypeDocument = (tipo: string): string => (tipo === 'CC' ? 'C.C.' : tipo);

export const conviertaMegas = (bytes: number): string => Math.max(bytes / 1048576, 0.1).toFixed(1);

/** Splits "YYYY-MM-DDTHH:mm:ss" into "DD/MM/YYYY" and "HH:mm:ss". */
export function datosFecha(fecha?: string | null): [fecha: string, hora: string] {
  const text = String(fecha ?? '');
  return [text.slice(0, 10).split('-').reverse().join('/'), text.slice(11, 19)];
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const getFormattedDateDayMonthYear = (date: Date): string =>
  [twoDigits(date.getDate()), twoDigits(date.getMonth() + 1), date.getFullYear()].join('/');

export const getFormattedDateHourMinutesSeconds = (date: Date): string =>
  [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':');
