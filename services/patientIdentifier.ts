import { documentTypeLetters } from './labels';

export interface Identifier {
  type: string;
  value: string;
}

export type PatientIdentifier = [documentType: Identifier, documentNumber: Identifier];

/** A person as the clinical services name them: by the letters of the document type, which may come as its code. */
export const patientIdentifier = (documentType: string, documentNumber: string): PatientIdentifier => [
  { type: 'TIPO_IDENTIFICACION', value: documentTypeLetters(documentType) },
  { type: 'NUMERO_IDENTIFICACION', value: documentNumber },
];
