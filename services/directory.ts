import { constantesLocales, EPS, PREMIUM } from '@/core/constants';
import { callService, getFullParams, standardHeaders, type ServiceCallback } from '@/core/requests';
import { getObjectFromAsyncStorage, listParameter, parameter } from '@/core/store';

import { answer } from './answer';
import { gatewayUrl } from './urls';

/** Missing values are sent as "null". */
export interface DirectoryQueryParams {
  tipoId?: string;
  numeroId?: number | string;
  filtroCMW: boolean | 'TRUE';
  codEmpresa: string;
  codPlan: string;
  codCiudad?: string;
  codServicio?: string;
  codEspecialidad?: string;
  nombrePrestador?: string;
}

/** A city, a service or a specialty. */
export interface DirectoryOption {
  nombre: string;
  cod: string;
}

export interface ProviderSpecialty {
  nombre: string;
  direccion?: string;
  /** In the same format as in `ProviderRecord`. */
  telefono?: string;
}

export interface ProviderRecord {
  idPrestador: string;
  codigoPrestador?: string;
  nombrePrestador: string;
  /** The specialty that matched the search. */
  nombreEspecialidad?: string;
  direccion?: string;
  /** Such as "Tel1: 6015550140 Ext 12Tel2: 3005550140". */
  telefono?: string;
  /** How many members like the provider. */
  calificacion?: string;
  /** Whether the signed-in member likes the provider: "SI" or "NO". */
  calificacionAfiliado?: string;
  perfil?: { urlFoto?: string | null } | null;
  /** Lines separated by "<br>". */
  observaciones?: string;
  especialidades?: ProviderSpecialty[];
  /** "SI" if the insurer measures how soon the providers have appointments (`oportunidad`). */
  medicionOportunidad?: string;
  oportunidad?: string;
  centroMedicoPropio?: string;
  codSucursalPrestador?: number | string;
  /** 0 when the position is unknown. */
  latitud?: number | string;
  longitud?: number | string;
}

/** Each query has two remote parameters: one contains the path, the other lists the values to send. */
const queries = {
  cities: ['URL_SERVICE_DIRECTORIO_CIUDADES', 'PARAMETROS_DIRECTORIO_CIUDAD'],
  services: ['URL_SERVICE_DIRECTORIO_SERVICIOS', 'PARAMETROS_DIRECTORIO_SERVICIOS'],
  specialties: ['URL_SERVICE_DIRECTORIO_ESPECIALIDADES', 'PARAMETROS_DIRECTORIO_ESPECIALIDADES'],
  providers: ['URL_SERVICE_DIRECTORIO_MEDICO', 'PARAMETROS_DIRECTORIO_MEDICO'],
  providersOfMember: ['URL_SERVICE_DIRECTORIO_MEDICO_PERSONALIZADO', 'PARAMETROS_DIRECTORIO_MEDICO_PERSONALIZADO'],
} as const;

const ask =
  (query: keyof typeof queries) =>
  async (values: DirectoryQueryParams, callback: ServiceCallback): Promise<void> => {
    const [path, names] = queries[query];
    const result = await callService({
      token: 'general',
      method: 'GET',
      url:
        gatewayUrl('URL_BASE_SERVICE_DIRECTORIO') +
        parameter(path) +
        getFullParams(listParameter(names), { ...values }),
      headers: async (authorization) => {
        // This throws if no contract is selected, so that no request is sent.
        const { numContrato } = await getObjectFromAsyncStorage(constantesLocales.KEY_CONTRATO_SELECCIONADO);
        const { 'Content-Type': type, ...headers } = await standardHeaders(authorization);
        const isTyped = query === 'providersOfMember';
        return { ...headers, ...(isTyped && { 'Content-Type': type }), numeroContrato: String(numContrato) };
      },
      lists: ['prestadores', 'especialidades'],
    });
    answer(callback, result);
  };

/** This query and the next two return a list of `DirectoryOption`. */
export const consultarCiudades = ask('cities');

export const consultarServicios = ask('services');

export const consultarEspecialidades = ask('specialties');

export const consultarDirectorio = ask('providers');

/** Fetches the providers that a member may go to (`prestadores`). If there are none, `codigoRespuesta` is "1". */
export const consultarDirectorioPersonalizado = ask('providersOfMember');

export const validarContratos = <T extends { datosCotizanteBeneficiario: { producto: number | string } }>(
  records: T[],
): T[] => records.filter(({ datosCotizanteBeneficiario: { producto } }) => [EPS, PREMIUM].includes(Number(producto)));

/** "Tel1: 6015550140" becomes the key "tel1" with the value "6015550140". */
export const configurarTelefonos = (text?: string | null): { key: string; valor: string }[] =>
  String(text ?? '')
    .split('Tel')
    .slice(1)
    .map((piece) => piece.split(':'))
    .flatMap(([label, value]) => (value === undefined ? [] : { key: `tel${label}`, valor: value.trim() }));
