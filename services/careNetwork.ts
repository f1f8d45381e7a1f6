/*
 * Looks up the insurer's own offices and medical centres, by department and city, with the
 * services that each place offers. A caller normally goes from departments to cities, then to
 * service types and places, and last to the services of one place, since each step needs codes
 * from an earlier one. Requests all pass through `ask`, which throws unless the status is 200. The
 * two kinds of place arrive as different records, but both are turned into `CarePlace`, so that
 * screens can treat them alike.
 */
import { constantesLocales } from '@/core/constants';
import { configuracionAmbiente } from '@/core/environment';
import { encodePathSegment, callService, obtenerFecha, obtenerIpEnSesion, type Headers } from '@/core/requests';

import { listOf, ServiceFailure } from './answer';

export interface DepartmentRecord {
  idDpto: string;
  nombreDpto: string;
}

export interface CityRecord {
  /** Only unique within its department. */
  idCiudad: string;
  nombreCiudad: string;
}

export interface ServiceTypeItem {
  code: string;
  label: string;
}

export interface CareNetworkQuery {
  departamento: string;
  ciudad: string;
  tipoServicio?: string;
}

/** An office or a medical centre. */
export interface CarePlace {
  id: string;
  nombre: string;
  direccion: string;
  ciudad?: string;
  telefono?: string;
  foto?: string;
  horarios: string[];
  latitud?: number | string;
  longitud?: number | string;
}

export interface PlaceService {
  nombre: string;
  horarios: string[];
}

type MaybeText = string | null | undefined;

/**
 * An office as the server sends it. The fields left out of `CarePlace` here are those that have
 * another name or form, or can be null.
 */
type OfficeRecord = Omit<CarePlace, 'id' | 'nombre' | 'horarios'> & {
  nombre: string | null;
  idOficina: string;
  /** Two sets of opening hours, each with its days, opening time and closing time. */
  atencion1: MaybeText;
  apertura1: MaybeText;
  cierre1: MaybeText;
  atencion2: MaybeText;
  apertura2: MaybeText;
  cierre2: MaybeText;
};

/**
 * Unlike an office, a medical centre has opening hours that are already complete lines of text.
 */
type MedicalCentreRecord = Omit<CarePlace, 'id' | 'nombre' | 'horarios'> & {
  nombre: string | null;
  idCentro: string;
  horario1: MaybeText;
  horario2: MaybeText;
  horario3: MaybeText;
};

interface ServiceEntry {
  prestacion: { nombrePrestacion: string; horario1: MaybeText; horario2: MaybeText };
}

/**
 * Drops null, undefined and empty texts and keeps the order of the rest. A text of spaces only is
 * kept.
 */
const nonEmpty = (...texts: MaybeText[]): string[] =>
  texts.filter((text): text is string => typeof text === 'string' && text !== '');

const { HEADER_CODIGO_SISTEMA, HEADER_CONTENT_TYPE_APPLICATION_JSON, HEADER_TIPO_CONSULTA } = constantesLocales;

const headers = async (authorization: string): Promise<Headers> => ({
  Accept: HEADER_CONTENT_TYPE_APPLICATION_JSON,
  tipoConsulta: HEADER_TIPO_CONSULTA,
  fechaPeticion: obtenerFecha(),
  ipPeticion: await obtenerIpEnSesion(),
  codigoSistema: HEADER_CODIGO_SISTEMA,
  Authorization: authorization,
});

/** The functions below throw if the body lacks the requested data. */
async function ask(...path: string[]) {
  // The path alternates names and values, as in
  // `consultaCiudadXDpto/codCia/30/codDpto/11/tipoConsulta/1`. Each segment is encoded by itself,
  // so the slashes that join them have to be added afterwards.
  const { status, dataBody, error } = await callService({
    token: 'general',
    method: 'GET',
    url: configuracionAmbiente.URL_SERVICES_RED_ATENCION + path.map(encodePathSegment).join('/'),
    headers,
    lists: ['departamentos', 'ciudades', 'Oficina', 'CentroMedico'],
  });
  // The failure carries the status if the server replied, such as 404, and otherwise the error of
  // the request.
  if (status !== 200) throw new ServiceFailure(status ?? error);
  return dataBody;
}

/** Fetches the departments in which the insurer has its own offices or medical centres. */
export async function listaDepartamentos(): Promise<DepartmentRecord[]> {
  const answer = await ask('consultaDptoXCia', 'codCia', '30', 'tipoConsulta', '1');
  // Each entry wraps its record in a `departamento` field, which the next step removes.
  const found: { departamento: DepartmentRecord }[] = answer.consultarDptoXCiaResponse.departamentos;
  return found.map(({ departamento }) => departamento);
}

export async function listaCiudades(idDpto: string): Promise<CityRecord[]> {
  const answer = await ask('consultaCiudadXDpto', 'codCia', '30', 'codDpto', idDpto, 'tipoConsulta', '1');
  const found: { ciudad: CityRecord }[] = answer.consultarCiudadesXDptoResponse.ciudades;
  return found.map(({ ciudad }) => ciudad);
}

/**
 * Leaving out `tipoServicio`, or passing an empty string, asks for the places without a filter by
 * service.
 */
function askInCity(what: string, { departamento, ciudad, tipoServicio }: CareNetworkQuery) {
  const service = tipoServicio ? ['codPrestacion', tipoServicio] : [];
  // A city's code is unique only within its department, so the two codes are sent as one:
  // department "11" and city "001" become "11001".
  return ask(what, 'codCia', '30', 'codCiudad', `${departamento}${ciudad}`, ...service);
}

/**
 * Offices and medical centres differ only in the path of this request, so one function makes both
 * versions.
 */
const serviceTypes =
  (what: string) =>
  async (city: CareNetworkQuery): Promise<ServiceTypeItem[]> => {
    const { prestaciones } = await askInCity(what, city);
    // If the city has no services, `prestaciones` can be missing or null, and the result is an
    // empty list. A single service that arrives as an object becomes a list of one.
    const found = listOf<{ ID_PRESTACION: string; NOMBRE_PRESTACION: string }>(prestaciones?.prestacion);
    return found.map(({ ID_PRESTACION: code, NOMBRE_PRESTACION: label }) => ({ code, label }));
  };

export const servicioOficinas = {
  listaTipoServicio: serviceTypes('consultarPrestacionesXCiaXCiudad'),

  async listaOficinas(query: CareNetworkQuery): Promise<CarePlace[]> {
    const { Oficinas } = await askInCity('consultarOficinaXCiaXCiudad', query);
    // A missing or null `Oficina` means that there are no offices, but `Oficinas` itself has to be
    // there, or this throws.
    return (Oficinas.Oficina ?? []).map((office: OfficeRecord) => {
      const { idOficina: id, nombre, direccion, foto, latitud, longitud } = office;
      // Joins what is known: "Lunes a viernes", "8:00" and "17:00" become "Lunes a viernes 8:00 a
      // 17:00". Without a closing time, only "Lunes a viernes 8:00" remains. If all three are
      // missing, the text is empty and the outer `nonEmpty` drops it, so `horarios` has no blank
      // entries.
      const opening = (days: MaybeText, ...times: MaybeText[]) =>
        nonEmpty(days, nonEmpty(...times).join(' a ')).join(' ');
      const horarios = nonEmpty(
        opening(office.atencion1, office.apertura1, office.cierre1),
        opening(office.atencion2, office.apertura2, office.cierre2),
      );
      // A place without a name gets an empty string, because `CarePlace` promises a text.
      return { id, nombre: nombre ?? '', direccion, foto, horarios, latitud, longitud };
    });
  },

  async listaTipoServicioXOficina(idOficina: string): Promise<PlaceService[]> {
    const answer = await ask('consultaPrestacionesXOficina', 'idOficina', idOficina);
    // `prestaciones` is not among the lists that `ask` names, so a single record has to be turned
    // into a list here.
    const found = listOf<ServiceEntry>(answer.consultarPrestacionesXOficinaResponse.prestaciones);
    return found.map(({ prestacion: { nombrePrestacion: nombre, horario1, horario2 } }) => ({
      nombre,
      horarios: nonEmpty(horario1, horario2),
    }));
  },
};

export const servicioCentrosMedicos = {
  listaTipoServicio: serviceTypes('consultaPrestacionesCmXCiaXCiudad'),

  async sListadoCentrosMedicos(query: CareNetworkQuery): Promise<CarePlace[]> {
    const { CentrosMedicos } = await askInCity('consultaCentroMedicoXCiudadXCia', query);
    // As with offices, no centres gives an empty list, while a body without `CentrosMedicos`
    // throws.
    return (CentrosMedicos.CentroMedico ?? []).map((centre: MedicalCentreRecord) => {
      const { idCentro: id, nombre, direccion, telefono, foto, latitud, longitud } = centre;
      const horarios = nonEmpty(centre.horario1, centre.horario2, centre.horario3);
      return { id, nombre: nombre ?? '', direccion, telefono, foto, horarios, latitud, longitud };
    });
  },

  async prestacionesPorCentroMedico(idCentro: string): Promise<PlaceService[]> {
    const answer = await ask('consultaPrestacionesXCentroMedico', 'idCentroMedico', idCentro);
    // The response's name begins with "consultar", while the path above begins with "consulta";
    // both spellings have to stay as they are.
    const found = listOf<ServiceEntry>(answer.consultarPrestacionesXCentroMedicoResponse.prestaciones);
    return found.map(({ prestacion: { nombrePrestacion: nombre, horario1 } }) => ({
      nombre,
      horarios: nonEmpty(horario1),
    }));
  },
};
