export interface Identifier {
  type: string;
  value: string;
}

export type PatientIdentifier = [documentType: Identifier, documentNumber: Identifier];

/** A person as the clinical services name them. The document type is in letters. */
export const patientIdentifier = (documentType: string, documentNumber: string): PatientIdentifier => [
  { type: 'TIPO_IDENTIFICACION', value: documentType },
  { type: 'NUMERO_IDENTIFICACION', value: documentNumber },
];
