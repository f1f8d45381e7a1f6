/*
 * Builds the headers that service requests have in common, among them an IP address and the
 * Colombian time. The address comes from storage if there is one. Otherwise, one shared lookup
 * uses the network state on Wi-Fi or a public service on other connections, and stores the result.
 */
import { networkState } from '@/platform/network';

import { constantesLocales } from '../constants';
import { dedupeInFlight } from '../dedupeInFlight';
import { settings } from '../environment';
import { getStringFromAsyncStorage, setStringFromAsyncStorage } from '../store';
import { withTimeLimit } from './timeLimit';
import type { Headers } from './types';

const KEY_IP = 'ip';
const FALLBACK_IP = '192.168.1.1';
/** Short, because the first requests wait for the IP address, although none of them depends on it. */
const IP_LOOKUP_TIMEOUT_MS = 4000;
const COLOMBIAN_UTC_OFFSET_MS = 5 * 60 * 60 * 1000;

/**
 * Shifts the time before formatting it as UTC, so 03:04:05Z becomes 22:04:05 of the previous day.
 * `slice` cuts off the milliseconds and the "Z".
 */
export const obtenerFecha = (): string => new Date(Date.now() - COLOMBIAN_UTC_OFFSET_MS).toISOString().slice(0, 19);

async function findIpAddress(): Promise<string> {
  const { type, details } = await networkState();
  const ipAddress =
    type === 'wifi'
      ? details?.ipAddress
      : await withTimeLimit(IP_LOOKUP_TIMEOUT_MS, async (signal) => {
          const response = await fetch(settings.PUBLIC_ADDRESS_URL, { signal });
          return (await response.json()).ip;
        });
  return ipAddress || FALLBACK_IP;
}

/**
 * A failed lookup gives the fallback, which is stored like a real address, so later calls don't
 * look again while it is there.
 */
export async function obtenerIp(): Promise<string> {
  const ipAddress = await findIpAddress().catch(() => FALLBACK_IP);
  await setStringFromAsyncStorage(KEY_IP, ipAddress);
  return ipAddress;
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
