/** Products of a contract. A contract may name its product as a text: compare the values. */
export const EPS = 30;
export const PREMIUM = 31;

/** States of an EPS and of a premium contract that is in force. */
export const EXPEDIDO = 'EXPEDIDO';
export const LIQUIDADO = 'LIQUIDADO';

export const TITULO_CERTIFICADO_TRIBUTARIO = 'Certificado tributario';
export const TITULO_CONDICION_MEDICA_DE_RIESGO = 'Certificado de condición médica de riesgo';
export const TITULO_RESULTADOS_COVID_19 = 'COVID - 19';

export const CERRAR = 'CERRAR';
