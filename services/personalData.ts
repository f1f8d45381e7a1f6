import { constantesLocales } from '@/core/constants';
import { configuracionAmbiente } from '@/core/environment';
import {
  callService,
  getFullParams,
  obtenerFecha,
  service_method,
  standardHeaders,
  type ServiceResult,
} from '@/core/requests';
import { parameter, type StringConstants } from '@/core/store';

import { gatewayAddress } from './addresses';
import type { Persona, PersonaDatosBasicos, PersonaDatosBasicosGenericos, PersonaDireccion } from './types';

export interface ContactChanges {
  /** "0" for none. */
  telefono_cont: string;
  celular_cont: string;
  correo_cont: string;
  direccion_cont: string;
  municipio_cont: string;
  departamento_cont: string;
  cod_dep: string;
  cod_ciu: string;
}

const { HEADER_CODIGO_SISTEMA, HEADER_CONTENT_TYPE_APPLICATION_JSON, HEADER_ID_USUARIO } = constantesLocales;

/** The whole record goes back, in a form that differs from the one in which it came. */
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
        codDeptoDir: changes.cod_dep,
        codCiudadDir: changes.cod_ciu,
      },
    ],
  },
});

/** Stores changed contact data. It worked when the status is 200 and `errorDetalle.errorCode` "OK". Never repeated. */
export async function actualizarDatosPersonales(
  generic: Partial<PersonaDatosBasicosGenericos> | undefined,
  basic: PersonaDatosBasicos | undefined,
  residence: PersonaDireccion | undefined,
  changes: ContactChanges,
  stringConstants?: StringConstants,
): Promise<ServiceResult> {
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
    body: { persona: [personUpdate(generic ?? {}, basic ?? {}, residence ?? {}, changes)] },
    repeats: () => false,
  });
}

const isResidence = ({ codTipoDireccion }: PersonaDireccion) => codTipoDireccion === '1';

/** The residence among a person's addresses, which come as a list or as a record by position. A lone one counts. */
export function getDireccionResidencial(
  addresses: PersonaDireccion[] | Record<string, PersonaDireccion>,
): PersonaDireccion | undefined {
  if (Array.isArray(addresses)) return addresses.length === 1 ? addresses[0] : addresses.find(isResidence);
  const entries = Object.values(addresses);
  return entries.length === 1 ? addresses['0'] : (entries.filter(isResidence).at(-1) ?? {});
}

/** The landline of a person's residence, or else the mobile phone. */
export function getTelefonoPagador({ personaNatural }: Persona): string | undefined {
  const residence = personaNatural?.datosContacto?.find(isResidence);
  return residence?.telefono?.at(-1)?.numero ?? personaNatural?.datosBasicos?.celular;
}

/** A person's record by document. */
export async function personaConsultar(
  token: string,
  tipoidentificacion: string,
  numidentificacion: string,
): Promise<ServiceResult> {
  const path = getFullParams(parameter('PARAMETROS_PERSONA'), { tipoidentificacion, numidentificacion });
  return service_method(gatewayAddress('URL_SERVICE_PERSONAS') + path, 'GET', await standardHeaders(token));
}
