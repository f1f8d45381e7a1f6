/*
 * Files a member's request to change basic data, sends the documents that support it, and reads
 * earlier requests and their details. To file a change, `crearNovedad` has to come first, because
 * the code in its response names the files that `subirArchivo` then sends. The queries and the
 * creation report through a callback, while `subirArchivo` returns a promise that rejects on
 * failure.
 */
import { configuracionAmbiente } from '@/core/environment';
import {
  callService,
  getFullParams,
  type ServiceCallback,
  type ServiceResult,
  standardHeaders,
  undefinedToNull,
} from '@/core/requests';
import { listParameter, parameter, type ParameterName } from '@/core/store';

import { answer, answerMutation } from './answer';
import {
  fileServerHeaders,
  getPayloadIdFileServer,
  submitFilesMft,
  type UploadItem,
  uploadFilesMft,
} from './fileServer';
import type { PersonaDatosBasicos, PersonaDatosBasicosGenericos } from './types';
import { gatewayUrl } from './urls';

export interface ChangeRequestRecord {
  codNovedad: number | string;
  /** 1 pending, 2 approved, 3 rejected. */
  codEstadoNovedad?: number | string;
  fechaNovedad?: string;
}

export interface FieldChange {
  /** Such as "PRIMNOMBRE". */
  nombreCampo: string;
  valorAnterior?: string;
  valorNuevo?: string;
}

/**
 * `names` is a parameter that holds a list of field names, and `getFullParams` builds the end of
 * the address from that list and `values`. If the server refuses, the callback gets null; if there
 * was no response, it gets the error.
 */
async function consultar(
  names: ParameterName,
  values: Record<string, unknown>,
  callback: ServiceCallback,
  headers = standardHeaders,
): Promise<void> {
  const path = getFullParams(listParameter(names), values);
  const url = gatewayUrl('URL_SERVICE_CONSULTAR_NOVEDADES') + path;
  const lists = ['listaNovedades', 'ListaCambios'];
  answer(callback, await callService({ token: 'general', method: 'GET', url, headers, lists }));
}

/** Fetches change requests (`listaNovedades`). If there are none, `codigoEjecucion` tells whether this succeeded. */
export const historicoUsuario = (query: { codtiponovedad: number; perscodigo?: string }, callback: ServiceCallback) =>
  consultar('PARAMETROS_NOVEDADES', query, callback, async (authorization) => ({
    ...(await standardHeaders(authorization)),
    ipAddress: '192.168.1.1',
  }));

/** Fetches the details of one change request (`ListaCambios`). */
export const historicoDetallesUsuario = (query: { codnovedad: number | string }, callback: ServiceCallback) =>
  consultar('PARAMETROS_DETALLE_NOVEDADES', query, callback);

/**
 * Both strings go into the request unchanged, so the caller has to join them in exactly this form.
 */
export interface ChangeLists {
  /** "TAG@old value@new value" for each field, joined by "|". */
  listaCambios: string;
  /** The names of the attached documents, joined by "@". */
  listaArchivos: string;
}

/** The files for `subirArchivo` are named after `codigoNovedad` in the response. */
export async function crearNovedad(
  { codigo, tipoIdentificacion, numIdentificacion }: PersonaDatosBasicosGenericos,
  { primerNombre, segundoNombre, primerApellido, segundoApellido }: PersonaDatosBasicos,
  { listaCambios, listaArchivos }: ChangeLists,
  callback: ServiceCallback,
): Promise<void> {
  // The caller supplies the person, the names and the two lists; the other fields are the same for
  // each request.
  const datosGenerales = {
    persCodigo: codigo,
    tipoIdentificacion,
    numIdentificacion,
    primerNombre,
    segundoNombre,
    primerApellido,
    segundoApellido,
    tipoNovedad: '5',
    funcionarioRegistra: 'UAPP',
    oficinaRegistra: 'APP',
    regional: 'BOGOTA',
    compania: 'EPS',
    reimpCarne: 'S',
    listaCambios,
    listaDocumentos: listaArchivos,
  };
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: configuracionAmbiente.URL_TRABENZA + parameter('URL_CREAR_NOVEDAD'),
    // `Accept` comes after the spread so that it wins over a standard header of the same name.
    headers: async (authorization) => ({ ...(await standardHeaders(authorization)), Accept: 'application/json' }),
    body: undefinedToNull({ datosGenerales }),
  });
  // After a status of 504 the callback gets a `NoResponseError` instead of null, since the request
  // may have been filed all the same. Sending it again at once could file it twice.
  answerMutation(callback, result);
}

/**
 * Also throws if there was no response at all; the message then ends in "undefined".
 */
function expectArrival({ status }: ServiceResult): void {
  if (status !== 200) throw new Error(`Error en la carga de archivos. Estado de respuesta: ${status}`);
}

export async function subirArchivo(items: UploadItem[]): Promise<void> {
  // Both links come from the same answer, so the files and the form that follows belong to one
  // submission.
  const { uploadFileLink, submitFormLink } = (await getPayloadIdFileServer()).dataBody.data;
  const headers = fileServerHeaders();
  // The files have to arrive before the form is submitted. If the upload fails, this throws and
  // the form is not sent.
  expectArrival(await uploadFilesMft(uploadFileLink, headers, items));
  const form = {
    option: parameter('OPTION_BODY_FILES_MFT'),
    location: parameter('LOCATION_MISDATOS_BODY_FILES_MFT'),
    criteria: [parameter('CRITERIA_BODY_FILES_MFT')],
  };
  expectArrival(await submitFilesMft(submitFormLink, headers, form));
}
