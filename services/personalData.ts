/*
 * Reads a person's record from the insurer, picks the residence and phone numbers out of it, and
 * sends changed contact details back. An update combines parts of a record read earlier with the
 * values in `ContactChanges`. The address helpers work on the record alone and make no requests.
 * The two lookups share one URL but report failure differently: one throws, the other hands over
 * the whole response.
 */
import { constantesLocales } from '@/core/constants';
import { configuracionAmbiente } from '@/core/environment';
import {
  callService,
  getFullParams,
  obtenerFecha,
  service_method,
  standardHeaders,
  type ServiceResult,
  undefinedToNull,
} from '@/core/requests';
import { listParameter, parameter, type StringConstants } from '@/core/store';

import { listOf, ServiceFailure } from './answer';
import type { Persona, PersonaDatosBasicos, PersonaDatosBasicosGenericos, PersonaDireccion } from './types';
import { gatewayUrl } from './urls';

/**
 * The contact details that replace those in the stored record. `personUpdate` takes the remaining
 * fields from the record itself.
 */
export interface ContactChanges {
  /** "0" if there is none. */
  telefono_cont: string;
  celular_cont: string;
  correo_cont: string;
  direccion_cont: string;
  /**
   * Sent as the description of the city, while `cod_ciu` carries its code. The two must name the
   * same place, as nothing here compares them.
   */
  municipio_cont: string;
  departamento_cont: string;
  /**
   * An empty code is sent as null, and so is an empty `cod_ciu`.
   */
  cod_dep: string;
  cod_ciu: string;
}

const { HEADER_CODIGO_SISTEMA, HEADER_CONTENT_TYPE_APPLICATION_JSON, HEADER_ID_USUARIO } = constantesLocales;

/** The insurer expects the whole record back, but in a different format. */
const personUpdate = (
  generic: Partial<PersonaDatosBasicosGenericos>,
  basic: PersonaDatosBasicos,
  residence: PersonaDireccion,
  changes: ContactChanges,
) => ({
  datosBasicosGenericos: {
    codigo: generic.codigo,
    tipoIdentificacion: generic.tipoIdentificacion,
    numIdentificacion: generic.numIdentificacion,
    codactividadEconomica: '',
    mail: changes.correo_cont,
  },
  personaNatural: {
    datosBasicos: {
      indicadorExtranjero: basic.indicadorExtranjero,
      codGrupoPoblacional: basic.codGrupoPoblacional,
      estadoCivil: basic.estadoCivil,
      codCiudadNac: basic.codCiudadNac,
      codGradoEscolaridad: basic.codGradoEscolaridad,
      fechaNacimiento: basic.fechaNacimiento,
      primerNombre: basic.primerNombre,
      segundoNombre: basic.segundoNombre,
      primerApellido: basic.primerApellido,
      segundoApellido: basic.segundoApellido,
      genero: basic.genero,
      codEstadoPersona: basic.codEstadoPersona,
      codProfesion: basic.codProfesion,
      codDeptoNac: basic.codDeptoNac,
      codEstrato: basic.codEstrato,
      celular: changes.celular_cont,
    },
    datosDeContacto: [
      {
        codigo: residence.codigo,
        descPais: residence.descPais,
        direccionCompleta: changes.direccion_cont,
        localidad: residence.localidad,
        descDeptoDir: changes.departamento_cont,
        descCiudadDir: changes.municipio_cont,
        tipoDireccion: residence.tipoDireccion,
        codPais: residence.codPais,
        telefono: { codigo: '', telefono: changes.telefono_cont, codArea: '' },
        codTipoDireccion: residence.codTipoDireccion,
        codDeptoDir: changes.cod_dep || null,
        codCiudadDir: changes.cod_ciu || null,
      },
    ],
  },
});

/** The request succeeded if the status is 200 and `errorDetalle.errorCode` is "OK". */
export async function actualizarDatosPersonales(
  generic: Partial<PersonaDatosBasicosGenericos> | undefined,
  basic: PersonaDatosBasicos | undefined,
  residence: PersonaDireccion | undefined,
  changes: ContactChanges,
  stringConstants?: StringConstants,
): Promise<ServiceResult> {
  // A part of the record that is absent counts as an empty object. Its fields are then undefined,
  // and `undefinedToNull` keeps them in the JSON, which would otherwise leave them out.
  return callService({
    token: 'general',
    method: 'PUT',
    url: configuracionAmbiente.URL_TRABENZA + parameter('URL_ACTUALIZAR_DATOS_PERSONALES', stringConstants),
    headers: (authorization) => ({
      'Content-Type': HEADER_CONTENT_TYPE_APPLICATION_JSON,
      idUsuario: HEADER_ID_USUARIO,
      tipoConsulta: '1',
      fechaPeticion: obtenerFecha(),
      ipPeticion: '192.168.1.1',
      codigoSistema: HEADER_CODIGO_SISTEMA,
      Authorization: authorization,
    }),
    body: undefinedToNull({ persona: [personUpdate(generic ?? {}, basic ?? {}, residence ?? {}, changes)] }),
  });
}

/**
 * Compares with a string, so a numeric 1 would not match.
 */
const isResidence = ({ codTipoDireccion }: PersonaDireccion) => codTipoDireccion === '1';

/** A single address counts as the residence. */
export function getDireccionResidencial(
  addresses: PersonaDireccion[] | Record<string, PersonaDireccion>,
): PersonaDireccion | undefined {
  // With several addresses, the first of type "1" is the residence. Two offices give undefined,
  // and so does an empty list.
  if (Array.isArray(addresses)) return addresses.length === 1 ? addresses[0] : addresses.find(isResidence);
  // The addresses can also come as an object with the keys "0", "1" and so on. Here the last match
  // wins, and without a match the result is an empty object instead of undefined.
  const entries = Object.values(addresses);
  return entries.length === 1 ? addresses['0'] : (entries.filter(isResidence).at(-1) ?? {});
}

/**
 * `listOf` supplies an array, so a missing residence is undefined here and the fallback can run.
 * It looks for the description "RESIDENCIAL" among several addresses of which none has the code
 * "1".
 */
export function residenceOf(person?: Persona): PersonaDireccion | undefined {
  const addresses = listOf(person?.personaNatural?.datosContacto);
  return getDireccionResidencial(addresses) ?? addresses.find(({ tipoDireccion }) => tipoDireccion === 'RESIDENCIAL');
}

/** The insurer sends this if there is no landline. */
export const NO_LANDLINE = '0';

/**
 * Takes the last entry if there are several. An address without landlines, or no address, gives
 * undefined.
 */
export const landlineOf = (address?: PersonaDireccion): string | undefined => listOf(address?.telefono).at(-1)?.numero;

/**
 * The landline as text to show: empty if there is none, or if the insurer has sent its "0".
 * `String` makes a numeric 0 match as well.
 */
export function landlineText(address?: PersonaDireccion): string {
  const landline = String(landlineOf(address) ?? '');
  return landline === NO_LANDLINE ? '' : landline;
}

/**
 * Stricter than `residenceOf`: a single address counts only if its code is "1". A person with
 * nothing but an office address therefore gets the mobile number.
 */
export function getTelefonoPagador({ personaNatural }: Persona): string | undefined {
  const residence = listOf(personaNatural?.datosContacto).find(isResidence);
  return landlineOf(residence) ?? personaNatural?.datosBasicos?.celular;
}

interface PersonQuery {
  /** An abbreviation, such as "CC". */
  tipoidentificacion: string;
  numidentificacion: number | string;
}

/**
 * Shared by both lookups, so that they ask for a person in the same way.
 */
const personUrl = (query: PersonQuery) =>
  gatewayUrl('URL_SERVICE_PERSONAS') + getFullParams(listParameter('PARAMETROS_PERSONA'), { ...query });

/**
 * A record counts as a person only if it has both a document type and a number. Null, undefined
 * and empty strings give false, so callers can pass a response's first entry unchecked.
 */
export function isPersona(record: Partial<Persona> | null | undefined): record is Persona {
  const { tipoIdentificacion, numIdentificacion } = record?.datosBasicosGenericos ?? {};
  return Boolean(tipoIdentificacion && numIdentificacion);
}

/**
 * Resolves only with an identified person. A status of 200 is not enough: an empty list, or a
 * record without its document number, also throws `ServiceFailure`.
 */
export async function informacionUsuario(query: PersonQuery): Promise<Persona> {
  const { status, dataBody, error } = await callService({
    token: 'general',
    method: 'GET',
    url: personUrl(query),
    lists: ['persona', 'datosContacto', 'telefono'],
    relay: false,
  });
  // Later persons in the list are ignored.
  const person = dataBody.persona?.[0];
  if (status === 200 && isPersona(person)) return person;
  throw new ServiceFailure(error);
}

/** Like `informacionUsuario`, but uses the relay and the caller's token, and returns the whole response. */
export const personaConsultar = async (
  token: string,
  tipoidentificacion: string,
  numidentificacion: string,
): Promise<ServiceResult> =>
  service_method(personUrl({ tipoidentificacion, numidentificacion }), 'GET', await standardHeaders(token));
