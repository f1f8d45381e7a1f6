/*
 * Lists, removes and registers the phones that a member has secured, through requests to the
 * insurer's portal. Listing and removing use the general token and judge the answer by the code
 * inside its body. Registering uses the public token and judges by the HTTP status, leaving the
 * code in the body to the caller. The removal fields are also the base of a registration.
 */
import { configuracionAmbiente } from '@/core/environment';
import { callService, withQuery, type Headers, type ServiceResult } from '@/core/requests';
import { parameter } from '@/core/store';

import type { Persona } from './types';
import { portalUrl } from './urls';

export interface SecureDeviceRecord {
  /** The device's identifier for this member. */
  id: string;
  nombre: string;
  tipo: string;
  sistemaOperativo: string;
  /**
   * Not from the service: `deviceRecord` starts it as false.
   */
  expanded: boolean;
  info: {
    ciudad: string;
    pais: string;
    plataforma: string;
    primerAcceso: string;
    ultimaActualizacion: string;
    direccionIP: string;
  };
}

/**
 * Takes three shapes: a list with code 200, another code alone, or an empty object if the service
 * reports 200 but sends no list.
 */
export interface SecureDeviceListResult {
  /** Only if `statusCode` is 200. */
  dispositivos?: SecureDeviceRecord[];
  statusCode?: number;
}

interface SecureDeviceRemoval {
  documentType: string;
  documentNumber: number | string;
  macDevice: string;
  company: string;
}

export interface SecureDeviceRegistration extends SecureDeviceRemoval {
  device: string;
  operativeSystem: string;
  department: string;
  country: string;
  city: string;
  plataform: 'APP';
  ipDevice: string;
  verificationCode: string;
}

const headers = (authorization: string): Headers => ({
  'Content-Type': parameter('HEADER_CONTENT_TYPE_APPLICATION_JSON'),
  Authorization: authorization,
});

/**
 * A body without a code gives NaN, which equals neither 200 nor 401.
 */
const responseCode = ({ dataBody }: ServiceResult) => Number(dataBody.response?.responseCode);

/**
 * The service's keys mix cases and contain spaces, so they must be spelled exactly as here. The
 * `!` has no effect at run time: a key that the service omits leaves undefined in the record.
 */
const deviceRecord = (device: Record<string, string>): SecureDeviceRecord => ({
  id: device.MAC!,
  nombre: device.nombre!,
  tipo: device.Plataforma!,
  sistemaOperativo: device['Sistema Operativo']!,
  expanded: false,
  info: {
    ciudad: device.Departamento!,
    pais: device.Pais!,
    plataforma: device.Plataforma!,
    primerAcceso: device['Fecha de registro']!,
    ultimaActualizacion: device['Fecha de actualizacion']!,
    direccionIP: device.IP!,
  },
});

/** Fetches the phones on which a member can sign in without a one-time code. */
export async function getInSecureDevice(persona: Persona): Promise<SecureDeviceListResult> {
  const { tipoIdentificacion, numIdentificacion } = persona.datosBasicosGenericos;
  const result = await callService({
    token: 'general',
    method: 'GET',
    url: withQuery(configuracionAmbiente.URL_LIFERAY + parameter('URL_GET_SECURE_DEVICES'), {
      documentType: tipoIdentificacion,
      documentNumber: numIdentificacion,
      company: parameter('COMPANY_REGISTER_DEVICE_SECURE'),
    }),
    headers,
    lists: ['data', 'securedDevices'],
    // The refusal can come as HTTP status 401 or as code 401 in the body, so both are checked.
    refused: (answer) => answer.status === 401 || responseCode(answer) === 401,
  });
  // NaN and 0 are falsy and become 500. An answer without `response` thus returns `{ statusCode:
  // 500 }`.
  const statusCode = responseCode(result) || 500;
  if (statusCode !== 200) return { statusCode };
  const devices = result.dataBody.data?.[0]?.securedDevices;
  return devices ? { dispositivos: devices.map(deviceRecord), statusCode } : {};
}

export async function deleteSecureDevice(body: SecureDeviceRemoval): Promise<boolean> {
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: configuracionAmbiente.URL_LIFERAY + parameter('URL_DELETE_SECURE_DEVICE'),
    headers,
    body,
  });
  // A missing code also ends as false, so the caller cannot tell a refusal from an unreadable
  // answer.
  return responseCode(result) === 200;
}

/** If the phone was registered, `responseCode` is 200. Returns false if the request failed. */
export async function registerSecureDevice(
  body: SecureDeviceRegistration,
): Promise<false | { response?: { responseCode: number; responseDescription?: string } }> {
  const result = await callService({
    token: 'public',
    method: 'POST',
    url: portalUrl('URL_REGISTER_SECURE_DEVICE'),
    headers,
    body,
    timeLimit: '30000',
  });
  // A body with HTTP status 200 is returned even if its own `responseCode` reports a refusal.
  return result.status === 200 && result.dataBody;
}
