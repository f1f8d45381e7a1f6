import dayjs from 'dayjs';

import { constantesLocales } from '@/core/constants';
import { configuracionAmbiente, settings } from '@/core/environment';
import { callService, type Headers, type ServiceCallback, undefinedToNull } from '@/core/requests';
import { removeValue } from '@/core/store';
import { answer, listOf } from '@/services/answer';
import type { PatientIdentifier } from '@/services/patientIdentifier';

interface Valued {
  value?: string;
}

export interface EncounterRecord {
  identifier: string;
  codAplicacion: string;
  /** ISO 8601 date and time. */
  startDate?: string;
  /** The first entry is the kind of care. */
  class?: Valued[];
  /** The first entry is the specialty. */
  serviceType?: Valued[];
  /** The first identifier is the name of the branch or clinic. */
  serviceProvider?: { identifier?: Valued[] };
  practicionerName?: string;
}

export const branchOf = ({ serviceProvider }: EncounterRecord) => listOf(serviceProvider?.identifier)[0]?.value;

/** The second entry is the number of the order, and the third one its name. */
export type MedicalOrderEntry = Valued[];

interface EncounterRequest {
  patient: { identifier: PatientIdentifier };
  /** YYYY-MM-DDTHH:mm:ss */
  period: { start: string; end: string };
  months: string;
}

type EncounterKey = Pick<EncounterRecord, 'identifier' | 'codAplicacion'>;

const {
  HEADER_CONTENT_TYPE_APPLICATION_JSON: JSON_TYPE,
  KEY_FECHA_FILTRO_DESDE,
  KEY_FECHA_FILTRO_HASTA,
} = constantesLocales;

const ENCOUNTERS = 'healthcareModel/serviceProvision/service/attention/encounter/v1.0.0/';

const detailHeaders = (authorization: string): Headers => ({
  'Content-Type': JSON_TYPE,
  Authorization: authorization,
  Accept: JSON_TYPE,
  codAplicacion: settings.APPLICATION_CODE,
  fechaPeticion: dayjs().format('DD/MM/YYYY'),
  funcionNegocio: 'carpetasalud',
  sistemaFacturador: 'Sostenibilidad Torvex',
});

const headers = (authorization: string): Headers => ({
  ...detailHeaders(authorization),
  idPeticion: settings.MEDICAL_ORDERS_REQUEST_ID,
});

const ask = (path: string, body: object, ownHeaders = headers) =>
  callService({
    token: 'general',
    method: 'POST',
    url: configuracionAmbiente.URL_TRABENZA_API + path,
    headers: ownHeaders,
    body: undefinedToNull(body),
    timeLimit: '90000',
    lists: ['encounter', 'class', 'serviceType', 'serviceRequest', 'data'],
  });

/** With `detailed`, calls back with the medical orders of one encounter, as `serviceRequest`. */
export async function obtenerOrdenesMedicas(
  body: EncounterRequest | EncounterKey,
  callback: ServiceCallback,
  detailed = false,
): Promise<void> {
  const result = detailed
    ? await ask(`${ENCOUNTERS}obtainDetailedEncounter`, body, detailHeaders)
    : await ask(`${ENCOUNTERS}obtainEncounter`, body);
  answer(callback, result);
}

/** `data[0]` has `medicalOrderPdf` in Base64, or the `code` 1 or 2 if there is none. */
export async function obtenerArchivoPdf(
  body: EncounterKey & { numOrder: string },
  callback: ServiceCallback,
): Promise<void> {
  answer(callback, await ask('portalservicedxp/v1.0.0/medical-orders-eps-rest/medical-orders/generate-pdf', body));
}

export async function eliminarFechasFiltro(): Promise<void> {
  await Promise.all([KEY_FECHA_FILTRO_DESDE, KEY_FECHA_FILTRO_HASTA].map(removeValue));
}
