import dayjs from 'dayjs';

/** One person of a family group, as plainly as it can be said. Each service tells it in a form of its own. */
export interface Person {
  tipoIdentificacion: 'CC' | 'CE' | 'TI' | 'RC' | 'PA' | 'PE' | 'CD' | 'MS' | 'NU' | 'PT';
  /** An earlier type, under which contracts and family groups still list the person. */
  listedAs?: Person['tipoIdentificacion'];
  numIdentificacion: string;
  primerNombre: string;
  segundoNombre: string;
  primerApellido: string;
  segundoApellido: string;
  /** YYYY-MM-DD */
  fechaNacimiento: string;
  genero: 'M' | 'F';
  /** Relationship code: "T" the holder, "CO" a spouse, "HI" a child. */
  parentesco: string;
  /** State in the family group, such as "ACTIVO" or "EXCLUIDO". */
  estado: string;
  /** File name in `portraits/`; absent for a person without a photo. */
  portrait?: string;
  /** How many encounters and lab orders there are, and authorizations at the most; a dozen when absent. */
  records?: number;
}

/** A date that many years ago, so that nobody grows older than the sandbox needs them to be. */
export const yearsAgo = (years: number, format = 'YYYY-MM-DD') =>
  dayjs().subtract(years, 'year').subtract(40, 'day').format(format);

export const age = ({ fechaNacimiento }: Person) => dayjs().diff(fechaNacimiento, 'year');

/** "SURNAME_SURNAME,NAME_NAME" */
export const packedName = (person: Person) =>
  `${person.primerApellido}_${person.segundoApellido},${person.primerNombre}_${person.segundoNombre}`;

export const fullName = ({ primerNombre, segundoNombre, primerApellido, segundoApellido }: Person) =>
  [primerNombre, segundoNombre, primerApellido, segundoApellido].filter(Boolean).join(' ');

const codes = { CC: 1, CE: 2, MS: 3, NU: 5, PA: 6, RC: 7, TI: 8, CD: 9, PE: 13, PT: 15 };

/** The number by which the services for families and authorizations know a document type. */
export const documentTypeCode = ({ tipoIdentificacion, listedAs = tipoIdentificacion }: Person) => codes[listedAs];
