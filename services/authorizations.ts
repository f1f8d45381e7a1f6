import { constantesLocales } from '@/core/constants';
import { settings } from '@/core/environment';
import {
  encodePathSegment,
  callService,
  getUploadTimeoutMs,
  obtenerFecha,
  obtenerIpEnSesion,
  type Headers,
  type ServiceCallback,
} from '@/core/requests';
import { parameter } from '@/core/store';

import { answer, answerMutation } from './answer';
import type { Identifier, PatientIdentifier } from './patientIdentifier';
import { gatewayUrl } from './urls';

/** Here and in the records below, fields that are not known yet are missing. */
export interface AuthorizedServiceRecord {
  /** DD/MM/YYYY */
  fechaAprobacion?: string;
  estado?: string;
  descripcionServicio?: string;
  fechaVigencia?: string;
  bilateralidad?: string;
  prestador?: Partial<
    Record<`${'nombre' | 'direccion' | 'telefono'}Prestador${'Ordena' | 'Practica'}`, string | number | null>
  >;
  observacion?: { observacion?: string };
}

export interface AuthorizationRequestRecord {
  numeroAutorizacion?: number | string;
  /** "M" for medicines. Anything else means services. */
  tipoAutorizacion?: string;
  plan?: string;
  detalleSolicitud?: AuthorizedServiceRecord[];
}

/** Dates begin with YYYY-MM-DD. */
export interface RenewableAuthorizationRecord {
  /** The first identifier is the authorization's number. */
  identifier?: { value?: string }[];
  applicationDate?: string;
  occurrence?: { start?: string; end?: string };
  /** The plan's code, then its name. */
  insurance?: { coverage?: { insurancePlan?: { identifier?: { value?: string }[] } } };
  /** The services. The second identifier of each is its name. */
  procedure?: {
    identifier?: { value?: string }[];
    status?: { description?: string };
    interventionType?: { value?: string };
  }[];
  isSuitableRenewal?: boolean | string;
  isRenewed?: boolean | string;
  note?: { text?: string; printed?: boolean | string }[];
  serviceRequest?: { requester?: { practitioner?: { name?: string } } };
  performer?: { practitioner?: { name?: string; providerAddress?: { text?: string }; telecom?: string[] } };
}

export interface RenewableQueryRequest {
  subject: { patient: { identifier: PatientIdentifier } };
  /** YYYY-MM-DDTHH:mm:ss */
  validityRange: { start: string; end: string };
  onlyRenewAuthorization: true;
}

export interface RenewalRequest {
  patient: { identifier: PatientIdentifier };
  /** An identifier of the type "NUMERO_AUTORIZACION". */
  serviceRequest: { identifier: [Identifier] };
}

export interface AuthorizationFilingRequest {
  numeroFijoAfiliado: string;
  /** `contenido` is Base64. */
  adjunto: { extension: string; nombre: string; contenido: string; ruta: '' }[];
  /** "P" for services, "M" for medicines. */
  tipoAutorizacion: 'P' | 'M';
  prestadorRemite: '';
  emailAfiliado: string;
  numeroCelularAfiliado: string;
  rol: 'Usuario';
  /** Document type and number of the signed-in member, separated by a space. */
  login: string;
  estadoRadicacion: '3';
  /** The member that the request is for. */
  persona: {
    nombre: string;
    genero: string;
    numeroUsuario: string;
    plan: { Codigo: string };
    edad: number;
    familia: string;
    producto: { Codigo: string };
    tidentificacion: { tipoIdentificacion: number; numIdentificacion: string };
    contrato: string;
  };
  origen: 'Movil';
  /** City, delivery address and "Premium", joined by "%". */
  prestadorPractica: string;
}

const { HEADER_CONTENT_TYPE_APPLICATION_JSON, HEADER_ID_USUARIO } = constantesLocales;

const queryHeaders = (authorization: string): Headers => ({
  Authorization: authorization,
  fechaPeticion: obtenerFecha(),
  codigoSistema: parameter('HEADER_CODIGO_SISTEMA'),
  'Content-Type': HEADER_CONTENT_TYPE_APPLICATION_JSON,
  Accept: HEADER_CONTENT_TYPE_APPLICATION_JSON,
});

const renewalHeaders = (funcionNegocio: string) => async (authorization: string) => ({
  ...queryHeaders(authorization),
  IdTerminal: await obtenerIpEnSesion(),
  Usuario: HEADER_ID_USUARIO,
  tipoConsulta: '2',
  funcionNegocio,
  codAplicacion: settings.APPLICATION_CODE,
  IdPeticion: settings.AUTHORIZATIONS_REQUEST_ID,
});

/** Fetches `autorizacion.solicitudes`. `tipDoc` is the numeric document type. */
export async function consultarAutorizaciones(
  tipDoc: number | string,
  numDoc: number | string,
  callback: ServiceCallback,
): Promise<void> {
  const path = gatewayUrl('URL_SERVICE_CONSULTAR_AUTORIZACIONES');
  const result = await callService({
    token: 'general',
    method: 'GET',
    url: `${path}tipoId/${encodePathSegment(tipDoc)}/numeroId/${encodePathSegment(numDoc)}`,
    headers: async (authorization) => ({
      ...queryHeaders(authorization),
      ipAddress: await obtenerIpEnSesion(),
      tipoUsuario: HEADER_ID_USUARIO,
      tipoConsulta: '1',
    }),
    timeLimit: '50000',
    lists: ['solicitudes', 'detalleSolicitud'],
    refused: ({ status }) => status === 401 || status === 403,
  });
  answer(callback, result, result.dataBody);
}

/** Fetches a member's renewable authorizations (`authorization`). If there are none, `code` is "RAU02". */
export async function consultarAutorizacionesNew(
  body: RenewableQueryRequest,
  callback: ServiceCallback,
): Promise<void> {
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: gatewayUrl('URL_RENOVACION_AUTORIZACIONES'),
    headers: renewalHeaders('ConsultarAutorizacion'),
    body,
    timeLimit: '50000',
    lists: ['authorization', 'identifier', 'procedure', 'note', 'telecom'],
  });
  answer(callback, result, result.dataBody);
}

/** The response has `authorizationNumber`, `period.end` and `listServices`. */
export async function renovarAutorizacion(body: RenewalRequest, callback: ServiceCallback): Promise<void> {
  const result = await callService({
    token: 'general',
    method: 'PUT',
    url: gatewayUrl('URL_SOLICITUD_RENOVACION_AUTORIZACIONES'),
    headers: renewalHeaders('RenovarAutorizacion'),
    body,
    timeLimit: '50000',
    lists: ['listServices'],
  });
  answerMutation(callback, result, result.dataBody);
}

/** `radicacion` in the response has the number and time of the request. */
export async function radicarSolicitud(body: AuthorizationFilingRequest, callback: ServiceCallback): Promise<void> {
  const characters = body.adjunto.reduce((sum, { contenido }) => sum + contenido.length, 0);
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: gatewayUrl('URL_RADICACION_AUTORIZACION'),
    headers: (authorization) => ({
      Authorization: authorization,
      'Content-Type': HEADER_CONTENT_TYPE_APPLICATION_JSON,
      'Cache-Control': 'no-cache, no-store, must-revalidate',
      Pragma: 'no-cache',
      Expires: '0',
    }),
    body,
    // Allow enough time: a request that times out may still be filed. Encryption makes attachments a third longer.
    timeLimit: getUploadTimeoutMs((characters * 4) / 3),
  });
  answerMutation(callback, result);
}
