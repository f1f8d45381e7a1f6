// No screen uses this file. Its codes for document types differ from those in `labels.ts`, which the screens use.
const CODES: Record<string, number> = { CC: 1, CE: 2, NI: 3, NU: 4, TI: 5, PA: 6, RC: 9, CD: 11, MS: 11 };
const NUMBERS: Record<string, number> = { CC: 1, TI: 2, CE: 3, RC: 4, CD: 5, PA: 6, PE: 7, NI: 8, PD: 9 };

export const seleccionarTipoDocumento = (withoutPrefix: unknown, letters: string): string => {
  const code = String(CODES[letters] ?? '');
  return code && !withoutPrefix ? code.padStart(2, '0') : code;
};

export const homologarTipoDocumentoANumerico = (letters: string): number => NUMBERS[letters] ?? 0;
