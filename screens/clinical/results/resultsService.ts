import { constantesLocales } from '@/core/constants';
import {
  callService,
  encodePathSegment,
  type Headers,
  obtenerFecha,
  type ServiceCallback,
  type ServiceResult,
} from '@/core/requests';
import { patientIdentifier } from '@/services/patientIdentifier';
import { gatewayUrl } from '@/services/urls';

export interface LabOrderRecord {
  /** ISO 8601 date and time. */
  Fecha: string;
  /** The code of `nombremodulo`, such as "LAB". It can be empty. */
  modulo?: string;
  nombremodulo: string;
  /** The order number that members see. */
  ordnumero: string;
  /** The number that is used to download the result. */
  year_orden: string;
  fecha_impresion: string;
}

export interface CovidReportRecord {
  identifier: string;
  /** When the sample was taken, in ISO format. */
  effective: string;
  /** When the result became available, in ISO format. */
  issued: string;
}

interface PatientDocument {
  /** A letter code such as "CC". */
  tipoDocumento: string;
  numDoc: string;
}

const { HEADER_CODIGO_SISTEMA, HEADER_CONTENT_TYPE_APPLICATION_JSON: JSON_TYPE } = constantesLocales;

const labHeaders = (authorization: string): Headers => ({
  Accept: JSON_TYPE,
  // This service expects a number, unlike the others.
  tipoConsulta: 1 as unknown as string,
  fechaPeticion: obtenerFecha(),
  codigoSistema: HEADER_CODIGO_SISTEMA,
  Authorization: authorization,
  'Content-Type': JSON_TYPE,
});

/** A successful response without `wanted` counts as a failure. */
function answerWith(callback: ServiceCallback, { status, error }: ServiceResult, wanted: unknown) {
  if (status === 200 && wanted) callback(wanted, false);
  else callback(status ?? error, true);
}

/** Calls back with a list of `LabOrderRecord`. */
export async function obtenerLaboratorios(
  { tipoDocumento, numDoc }: PatientDocument,
  callback: ServiceCallback,
): Promise<void> {
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: gatewayUrl('URL_LABORATORIOS_RESULTADOS'),
    headers: labHeaders,
    body: {
      opcion: '1',
      txtApellido: '',
      txtFecha: obtenerFecha(),
      txtHistoria: '',
      txtTipoUsuario: 'paciente',
      txtCodigo: tipoDocumento,
      txtUsuario: '',
      txtIdPaciente: numDoc,
    },
    lists: ['Ordenes'],
  });
  answerWith(callback, result, result.dataBody.Ordenes);
}

/** Calls back with the result of a lab order, a PDF in Base64. */
export async function descargarOrden(
  yearOrden: string,
  modulo: string | undefined,
  callback: ServiceCallback,
): Promise<void> {
  const [order, module] = [yearOrden, modulo || 'LAB'].map(encodePathSegment);
  const result = await callService({
    token: 'general',
    method: 'GET',
    url: `${gatewayUrl('URL_LABORATORIOS')}/orden/${order}/modulo/${module}/usuario/consu`,
    headers: labHeaders,
    lists: ['data'],
  });
  answerWith(callback, result, result.dataBody.data?.[0]?.laboratoryResultDocument);
}

/** Calls back with a list of `CovidReportRecord`. */
export async function consultarResultadosCovid(
  { tipoDocumento, numDoc }: PatientDocument,
  callback: ServiceCallback,
): Promise<void> {
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: gatewayUrl('URL_CONSULTAR_RESULTADOS_COVID'),
    headers: (authorization) => ({ Authorization: authorization, 'Content-Type': JSON_TYPE }),
    body: { patient: { identifier: patientIdentifier(tipoDocumento, numDoc) } },
    lists: ['DiagnosticReport'],
    refused: ({ status }) => status === 401 || status === 403,
  });
  if (result.status === 204) callback([], false);
  else answerWith(callback, result, result.dataBody.DiagnosticReport);
}

/** Calls back with one PDF for several COVID tests, as `diagnosticReportPdf` in Base64. */
export async function descargarResultadosCovid(identifiers: string[], callback: ServiceCallback): Promise<void> {
  const result = await callService({
    token: 'general',
    method: 'GET',
    url: gatewayUrl('URL_DESCARGAR_RESULTADOS_COVID') + identifiers.map(encodePathSegment).join(','),
    headers: (authorization) => ({ Authorization: authorization }),
  });
  answerWith(callback, result, result.dataBody.diagnosticReportPdf && result.dataBody);
}
