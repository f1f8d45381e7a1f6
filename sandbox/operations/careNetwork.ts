/*
 * Answers searches for offices and medical centres by department, city and service. Small
 * factories build the operations: `serviceTypes` lists what a city offers, `searches` finds
 * places, and `servicesOf` lists the services of one place. Each is applied to the offices and to
 * the centres, which differ in paths, wrappers and some fields. The handlers change no data, so
 * calls may come in any order, and an unknown city or id gives an empty result instead of an
 * error.
 */
import { centreServices, departments, medicalCentres, offices, officeServices, type Place } from '../members/places';
import { ok, type Operation } from '../operation';

const base = '/gateway/vurn/api/dss/redatencion/v1.0.0/';

/**
 * These headers take the place of `standardHeaders`; the IP address is called `ipPeticion` here.
 */
const query = (name: string, path: string, rest: Pick<Operation, 'empty' | 'handle'>): Operation => ({
  name,
  method: 'GET',
  path: base + path,
  token: 'user',
  headers: {
    Accept: 'application/json',
    tipoConsulta: '1',
    fechaPeticion: /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/,
    ipPeticion: /^[\d.:a-f]+$/i,
    codigoSistema: '01',
  },
  ...rest,
});

const departmentList = query('listaDepartamentos', 'consultaDptoXCia/codCia/30/tipoConsulta/1', {
  empty: { consultarDptoXCiaResponse: { departamentos: [] } },
  handle: () =>
    ok({
      consultarDptoXCiaResponse: {
        departamentos: departments.map(({ idDpto, nombreDpto }) => ({ departamento: { idDpto, nombreDpto } })),
      },
    }),
});

const cityList = query('listaCiudades', 'consultaCiudadXDpto/codCia/30/codDpto/:department/tipoConsulta/1', {
  empty: { consultarCiudadesXDptoResponse: { ciudades: [] } },
  handle({ params }) {
    const cities = departments.find(({ idDpto }) => idDpto === params.department)?.cities ?? [];
    return ok({ consultarCiudadesXDptoResponse: { ciudades: cities.map((ciudad) => ({ ciudad })) } });
  },
});

/**
 * One text per opening: the days "L-V" from "7:00" to "17:00" become "L-V 7:00 a 17:00".
 */
const hours = ({ openings }: Place) => openings.map(({ days, from, to }) => `${days} ${from} a ${to}`);

/** If a city has no services, the response has no list at all. */
const serviceTypes = (name: string, path: string, places: Place[], names: Record<string, string>) =>
  query(name, `${path}/codCia/30/codCiudad/:city`, {
    empty: { prestaciones: {} },
    handle({ params }) {
      const offered = places.filter(({ city }) => city === params.city).flatMap(({ services }) => services);
      // Starts from the names and not from `offered`, which repeats a code for each place that has
      // it. So a service appears once, and a code without a name is left out.
      const prestacion = Object.entries(names)
        .filter(([code]) => offered.includes(code))
        .map(([ID_PRESTACION, NOMBRE_PRESTACION]) => ({ ID_PRESTACION, NOMBRE_PRESTACION }));
      return ok({ prestaciones: prestacion.length > 0 ? { prestacion } : {} });
    },
  });

/**
 * Returns two operations, because the service is an optional end of the path: `listaOficinas` for
 * a whole city and `listaOficinas/service` for one service in it. `wrapList` builds both the
 * normal and the empty response, so their shapes agree.
 */
const searches = (
  name: string,
  path: string,
  places: Place[],
  wrapList: (found: object[]) => object,
  extraFields: ExtraFields,
) =>
  ['', '/codPrestacion/:service'].map((end) =>
    query(end ? `${name}/service` : name, `${path}/codCia/30/codCiudad/:city${end}`, {
      empty: wrapList([]),
      handle({ params: { city, service }, origin }) {
        // Without the service segment, `service` is undefined and every place in the city matches.
        const found = places.filter((place) => place.city === city && (!service || place.services.includes(service)));
        return ok(wrapList(found.map((place) => ({ ...common(place, origin), ...extraFields(place) }))));
      },
    }),
  );

type ExtraFields = (place: Place) => object;

const common = ({ name, address, phone, position: [latitud, longitud], hasPhoto }: Place, origin: string) => ({
  nombre: name,
  direccion: address,
  telefono: phone,
  foto: hasPhoto ? `${origin}/pages/pictures/center.png` : '',
  latitud,
  longitud,
});

const servicesOf = (name: string, path: string, places: Place[], names: Record<string, string>, record: string) =>
  query(name, `${path}/:id`, {
    empty: { [record]: { prestaciones: [] } },
    handle({ params }) {
      const place = places.find(({ id }) => id === params.id);
      // Reads the first two openings only. A missing one stays undefined, and all services of the
      // place get the same hours.
      const [horario1, horario2] = place ? hours(place) : [];
      const prestaciones = (place?.services ?? []).map((idPrestacion) => ({
        prestacion: { idPrestacion, nombrePrestacion: names[idPrestacion], horario1, horario2 },
      }));
      return ok({ [record]: { prestaciones } });
    },
  });

/**
 * Offices give days, opening and closing time as separate fields, with an empty text where an
 * opening is missing.
 */
const ofOffices = [
  serviceTypes('listaTipoServicio/offices', 'consultarPrestacionesXCiaXCiudad', offices, officeServices),
  ...searches(
    'listaOficinas',
    'consultarOficinaXCiaXCiudad',
    offices,
    (Oficina) => ({ Oficinas: { Oficina } }),
    ({ id, city, openings: [first, second] }) => ({
      idOficina: id,
      idCiudad: city,
      atencion1: first?.days ?? '',
      apertura1: first?.from ?? '',
      cierre1: first?.to ?? '',
      atencion2: second?.days ?? '',
      apertura2: second?.from ?? '',
      cierre2: second?.to ?? '',
    }),
  ),
  servicesOf(
    'listaTipoServicioXOficina',
    'consultaPrestacionesXOficina/idOficina',
    offices,
    officeServices,
    'consultarPrestacionesXOficinaResponse',
  ),
];

const ofCentres = [
  serviceTypes('listaTipoServicio/centres', 'consultaPrestacionesCmXCiaXCiudad', medicalCentres, centreServices),
  ...searches(
    'sListadoCentrosMedicos',
    'consultaCentroMedicoXCiudadXCia',
    medicalCentres,
    (CentroMedico) => ({ CentrosMedicos: { CentroMedico } }),
    (place) => {
      // The defaults keep both fields in the response, even for a centre without openings.
      const [horario1 = '', horario2 = ''] = hours(place);
      return { idCentro: place.id, horario1, horario2, horario3: '' };
    },
  ),
  servicesOf(
    'prestacionesPorCentroMedico',
    'consultaPrestacionesXCentroMedico/idCentroMedico',
    medicalCentres,
    centreServices,
    'consultarPrestacionesXCentroMedicoResponse',
  ),
];

export const careNetwork: Operation[] = [departmentList, cityList, ...ofOffices, ...ofCentres];
