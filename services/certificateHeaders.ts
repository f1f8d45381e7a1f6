/*
 * Builds the headers of certificate requests: a basic set, and a set for forms that extends it.
 * Both are made anew on each call, because the current date and the IP address of the session go
 * into them.
 */
import { constantesLocales } from '@/core/constants';
import { type Headers, obtenerFecha, obtenerIpEnSesion } from '@/core/requests';

const { HEADER_CODIGO_SISTEMA, HEADER_CONTENT_TYPE_APPLICATION_JSON, HEADER_TIPO_CONSULTA } = constantesLocales;

export const certificateHeaders = async (): Promise<Headers> => ({
  Accept: HEADER_CONTENT_TYPE_APPLICATION_JSON,
  tipoConsulta: HEADER_TIPO_CONSULTA,
  fechaPeticion: obtenerFecha(),
  ipPeticion: await obtenerIpEnSesion(),
  codigoSistema: HEADER_CODIGO_SISTEMA,
});

/**
 * Keys below the spread win over basic ones of the same name.
 */
export const certificateFormHeaders = async (): Promise<Headers> => ({
  ...(await certificateHeaders()),
  IdPeticion: '01',
  CodAplicacion: '01',
  IdTerminal: '1',
  'Content-Type': HEADER_CONTENT_TYPE_APPLICATION_JSON,
});
