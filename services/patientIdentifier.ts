import { documentTypeLetters } from './labels';

export interface Identifier {
  type: string;
  value: string;
}

export type PatientIdentifier = [documentType: Identifier, documentNumber: Identifier];

/** The document type can be an abbreviation ("CC") or a numeric code. */
export const patientIdentifier = (documentType: string, documentNumber: string): PatientIdentifier => [
  { type: 'TIPO_IDENTIFICACION', value: documentTypeLetters(documentType) },
  { type: 'NUMERO_IDENTIFICACION', value: documentNumber },
];
