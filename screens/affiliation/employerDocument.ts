import type { EmployerRecord } from '@/services/fetchEpsRecords';

/** EPS contracts shorten "NIT", the type of a company's tax number, to "NI". */
export const fixWrongDocumentTypes = (type: string): string => (type === 'NI' ? 'NIT' : type);

export const employerDocument = ({
  tipoIdentificacionEmpleador: type,
  numIdentificacionEmpleador: number,
}: Pick<EmployerRecord, 'tipoIdentificacionEmpleador' | 'numIdentificacionEmpleador'>): string =>
  [fixWrongDocumentTypes(type), number].filter(Boolean).join(' ');
