import { constantesLocales, EPS, PREMIUM } from '@/core/constants';
import { callService, getFullParams, standardHeaders, type ServiceCallback } from '@/core/requests';
import { getObjectFromAsyncStorage, getStringConstants, listParameter, parameter } from '@/core/store';

import { answer } from './answer';
import { gatewayUrl } from './urls';

/** What a query goes by. The service reads "null" for a value that is not given. */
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
  /** As that of the provider. */
  telefono?: string;
}

export interface ProviderRecord {
  idPrestador: string;
  codigoPrestador?: string;
  nombrePrestador: string;
  /** The one under which the provider was found. */
  nombreEspecialidad?: string;
  direccion?: string;
  /** Each number after "Tel", a label and a colon. */
  telefono?: string;
  /** How many members like the provider. */
  calificacion?: string;
  /** Whether the signed-in member does: "SI" or "NO". */
  calificacionAfiliado?: string;
  perfil?: { urlFoto?: string | null } | null;
  /** Lines with "<br>" between them. */
  observaciones?: string;
  especialidades?: ProviderSpecialty[];
  /** "SI" when the providers come with their `oportunidad`. */
  medicionOportunidad?: string;
  oportunidad?: string;
  centroMedicoPropio?: string;
  codSucursalPrestador?: number | string;
  /** 0 when the position is unknown. */
  latitud?: number | string;
  longitud?: number | string;
}

/** Path and names of the values of each query. */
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
    const parameters = await getStringConstants();
    const [path, names] = queries[query];
    const result = await callService({
      token: 'general',
      method: 'GET',
      url:
        gatewayUrl('URL_BASE_SERVICE_DIRECTORIO', parameters) +
        parameter(path, parameters) +
        getFullParams(listParameter(names, parameters), { ...values }),
      headers: async (authorization) => {
        // Without a selected contract nothing is asked.
        const { numContrato } = await getObjectFromAsyncStorage(constantesLocales.KEY_CONTRATO_SELECCIONADO);
        const { 'Content-Type': type, ...headers } = await standardHeaders(authorization);
        const isTyped = query === 'providersOfMember';
        return { ...headers, ...(isTyped && { 'Content-Type': type }), numeroContrato: String(numContrato) };
      },
      lists: ['prestadores', 'especialidades'],
    });
    answer(callback, result);
  };

/** The cities in which the plan has providers: a list of `DirectoryOption`. */
export const consultarCiudades = ask('cities');

/** The services of a city, likewise. */
export const consultarServicios = ask('services');

/** The specialties of a service in a city, likewise. */
export const consultarEspecialidades = ask('specialties');

/** The providers of a plan. */
export const consultarDirectorio = ask('providers');

/** The providers that a member may go to: `prestadores`, if any; `codigoRespuesta` is "1" when there are none. */
export const consultarDirectorioPersonalizado = ask('providersOfMember');

/** Those of the EPS contract's records that belong to the EPS or to the premium plan. */
export const validarContratos = <T extends { datosCotizanteBeneficiario: { producto: number | string } }>(
  records: T[],
): T[] => records.filter(({ datosCotizanteBeneficiario: { producto } }) => [EPS, PREMIUM].includes(Number(producto)));

/** The numbers in the phone text of a provider, each with the key "tel" and its label. An extension may follow one. */
export const configurarTelefonos = (text?: string | null): { key: string; valor: string }[] =>
  String(text ?? '')
    .split('Tel')
    .slice(1)
    .map((piece) => piece.split(':'))
    .flatMap(([label, value]) => (value === undefined ? [] : { key: `tel${label}`, valor: value.trim() }));
