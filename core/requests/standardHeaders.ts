import { networkState } from '@/platform/network';

import { constantesLocales } from '../constants';
import { dedupeInFlight } from '../dedupeInFlight';
import { settings } from '../environment';
import { getStringFromAsyncStorage, setStringFromAsyncStorage } from '../store';
import { withTimeLimit } from './timeLimit';
import type { Headers } from './types';

const KEY_IP = 'ip';
const UNKNOWN_ADDRESS = '192.168.1.1';
/** In milliseconds. The first requests wait for the address, which none of them depends on. */
const IP_LOOKUP_TIMEOUT_MS = 4000;
const COLOMBIAN_OFFSET = 5 * 60 * 60 * 1000;

/** The time of a request in Colombia, wherever the phone is. */
export const obtenerFecha = (): string => new Date(Date.now() - COLOMBIAN_OFFSET).toISOString().slice(0, 19);

async function deviceAddress(): Promise<string> {
  const { type, details } = await networkState();
  const address =
    type === 'wifi'
      ? details?.ipAddress
      : await withTimeLimit(IP_LOOKUP_TIMEOUT_MS, async (signal) => {
          const answer = await fetch(settings.PUBLIC_ADDRESS_URL, { signal });
          return (await answer.json()).ip;
        });
  return address || UNKNOWN_ADDRESS;
}

/** Finds the device's address and keeps it until the next start. */
export async function obtenerIp(): Promise<string> {
  const address = await deviceAddress().catch(() => UNKNOWN_ADDRESS);
  await setStringFromAsyncStorage(KEY_IP, address);
  return address;
}

const findIp = dedupeInFlight(obtenerIp);

export const obtenerIpEnSesion = async (): Promise<string> => (await getStringFromAsyncStorage(KEY_IP)) || findIp();

export const standardHeaders = async (authorization: string): Promise<Headers> => ({
  Authorization: authorization,
  tipoConsulta: constantesLocales.HEADER_TIPO_CONSULTA,
  idUsuario: constantesLocales.HEADER_ID_USUARIO,
  ipAddress: await obtenerIpEnSesion(),
  fechaPeticion: obtenerFecha(),
  codigoSistema: constantesLocales.HEADER_CODIGO_SISTEMA,
  'Content-Type': constantesLocales.HEADER_CONTENT_TYPE_APPLICATION_JSON,
});
