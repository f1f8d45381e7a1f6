import dayjs from 'dayjs';

/** A person in a neutral format. Each service converts it to its own. */
export interface Person {
  tipoIdentificacion: 'CC' | 'CE' | 'TI' | 'RC' | 'PA' | 'PE' | 'CD' | 'MS' | 'NU' | 'PT';
  /** The previous document type, if contracts and family groups still use it. */
  listedAs?: Person['tipoIdentificacion'];
  numIdentificacion: string;
  primerNombre: string;
  segundoNombre: string;
  primerApellido: string;
  segundoApellido: string;
  /** YYYY-MM-DD */
  fechaNacimiento: string;
  genero: 'M' | 'F';
  /** Relationship code, such as "T" for the holder, "CO" for a spouse and "HI" for a child. */
  parentesco: string;
  /** State in the family group, such as "ACTIVO" or "EXCLUIDO". */
  estado: string;
  /** File name in `portraits/`. */
  portrait?: string;
  /** The number of encounters and of lab orders, 12 by default. Also limits the number of authorizations. */
  records?: number;
}

/** Birth dates are relative to today, so that nobody in the sandbox grows older. */
export const yearsAgo = (years: number, format = 'YYYY-MM-DD') =>
  dayjs().subtract(years, 'year').subtract(40, 'day').format(format);

export const age = ({ fechaNacimiento }: Person) => dayjs().diff(fechaNacimiento, 'year');

export const packedName = (person: Person) =>
  `${person.primerApellido}_${person.segundoApellido},${person.primerNombre}_${person.segundoNombre}`;

export const fullName = ({ primerNombre, segundoNombre, primerApellido, segundoApellido }: Person) =>
  [primerNombre, segundoNombre, primerApellido, segundoApellido].filter(Boolean).join(' ');

const codes = { CC: 1, CE: 2, MS: 3, NU: 5, PA: 6, RC: 7, TI: 8, CD: 9, PE: 13, PT: 15 };

/** Some services use a number instead of an abbreviation such as "CC". */
export const documentTypeCode = ({ tipoIdentificacion, listedAs = tipoIdentificacion }: Person) => codes[listedAs];
