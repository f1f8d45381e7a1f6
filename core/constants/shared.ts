/** Product numbers of contracts. Some contracts contain the number as a string, so convert it before you compare. */
export const EPS = 30;
export const PREMIUM = 31;

/** State of an active contract: `EXPEDIDO` for EPS, `LIQUIDADO` for premium. */
export const EXPEDIDO = 'EXPEDIDO';
export const LIQUIDADO = 'LIQUIDADO';

export const TITULO_CERTIFICADO_TRIBUTARIO = 'Certificado tributario';
export const TITULO_CONDICION_MEDICA_DE_RIESGO = 'Certificado de condición médica de riesgo';
export const TITULO_RESULTADOS_COVID_19 = 'COVID - 19';

export const CERRAR = 'CERRAR';
