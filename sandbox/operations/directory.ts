/*
 * Answers queries about medical providers: the lists of cities, services and specialties that
 * narrow a search, the search itself, and the rating and reporting of a provider. The assigned
 * centres and the other providers are merged into one list, which search, rating and report share.
 * Likes are the only data that changes here: a rating adds or removes a provider's id for the
 * member, and later searches in the same sandbox read it to adjust the score.
 */
import { type AssignedCentre, centres, type Member } from '../members';
import { cities, type Option, type Provider, providers, services } from '../members/providers';
import { badRequest, ok, type Operation, pairs, standardHeaders } from '../operation';
import { perSandbox } from '../state';

/** By branch number. The dental centre has no position. */
const positions: Record<string, Provider['position']> = {
  101: ['4.6405', '-74.0652'],
  103: ['6.2452', '-75.5961'],
};

/**
 * The branch is part of the id, so that branches of one provider stay distinct: number 900 with
 * branch 101 gives "900-101". `asSearchResult` relies on the hyphen to get the number back.
 */
const asProvider = (centre: AssignedCentre): Provider & { branch: number } => ({
  id: `${centre.numIdentificacionPrestador}-${centre.sucursalIPS}`,
  name: centre.nombreIPS,
  specialties: [centre.tipoPrestador === 'ODONTOLOGICA' ? '202' : '101'],
  city: centre.codCiudad,
  address: centre.direccion,
  phones: `Tel1: ${centre.telefono} Ext 12Tel2: 3005550140`,
  likes: 12,
  photo: 'center.png',
  position: positions[centre.sucursalIPS],
  branch: Number(centre.sucursalIPS),
});

const all: (Provider & { branch?: number })[] = [...centres.map(asProvider), ...providers];

/**
 * Keyed by the member object itself, so likes are only found again while the state hands out the
 * same object for a member. There is no entry until the first rating.
 */
const likes = perSandbox(() => new Map<Member | undefined, Set<string>>());

/**
 * A code that occurs in several services keeps the name from the last one.
 */
const specialtyNames = new Map(
  services.flatMap(({ specialties }) => specialties).map(({ cod, nombre }) => [cod, nombre]),
);

/**
 * What a search result depends on besides the provider. `liked` is undefined for a member who
 * hasn't rated anyone yet.
 */
interface Viewer {
  liked?: Set<string>;
  origin: string;
  /** The specialty that the member searched for. */
  specialty?: string;
}

/**
 * The member's own like is added to the provider's fixed count, so 12 becomes "13" for that member
 * and stays "12" for others. The specialty shown is the one searched for, or else the provider's
 * first. A provider without a position gets the coordinates "0", "0".
 */
function asSearchResult(provider: (typeof all)[number], { liked, origin, specialty }: Viewer) {
  const { id, address: direccion, phones: telefono, photo, position = ['0', '0'] } = provider;
  const isLiked = liked?.has(id) ?? false;
  return {
    idPrestador: id,
    codigoPrestador: id.split('-')[0],
    nombrePrestador: provider.name,
    nombreEspecialidad: specialtyNames.get(specialty ?? provider.specialties[0]!),
    direccion,
    telefono,
    calificacion: String(provider.likes + Number(isLiked)),
    calificacionAfiliado: isLiked ? 'SI' : 'NO',
    perfil: { urlFoto: photo ? `${origin}/pages/pictures/${photo}` : null },
    observaciones: provider.remarks ?? '',
    especialidades: provider.specialties.map((code) => ({
      nombre: specialtyNames.get(code),
      direccion: provider.practice ?? direccion,
      telefono,
    })),
    codSucursalPrestador: provider.branch,
    latitud: position[0],
    longitud: position[1],
  };
}

const base = '/gateway/vurn/api/prestadores/dm/v1.0.0/';
/**
 * The list queries don't declare a content type, so it is taken out here; the search, although
 * also a GET, puts it back.
 */
const { 'Content-Type': json, ...untyped } = standardHeaders;
const headers = { ...untyped, numeroContrato: /^\d+$/ };

/** The app sends "null" for a missing value. */
const given = (value?: string) => (value === 'null' ? undefined : value);

/**
 * NFD splits an accented letter into the letter and its mark, and the marks are then removed:
 * "Bogotá" becomes "BOGOTA". Both sides of a comparison must go through this.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toUpperCase();

/**
 * Keeps a service's city and specialties out of the service list.
 */
const option = ({ nombre, cod }: Option) => ({ nombre, cod });

/**
 * A service without a city is offered everywhere. Without a `city` argument, only those services
 * are returned.
 */
const servicesOf = (city?: string) => services.filter((service) => !service.city || service.city === city);

const cityList: Operation = {
  name: 'consultarCiudades',
  method: 'GET',
  path: `${base}consultarCiudades/${pairs('filtroCMW', 'codEmpresa', 'codPlan')}`,
  token: 'user',
  headers,
  empty: [],
  handle: () => ok(cities),
};

const serviceList: Operation = {
  name: 'consultarServicios',
  method: 'GET',
  path: `${base}consultarServicios/${pairs('filtroCMW', 'codEmpresa', 'codPlan', 'codCiudad')}`,
  token: 'user',
  headers,
  empty: [],
  handle: ({ params }) => ok(servicesOf(params.codCiudad).map(option)),
};

const specialtyList: Operation = {
  name: 'consultarEspecialidades',
  method: 'GET',
  path: `${base}consultarEspecialidades/${pairs('filtroCMW', 'codEmpresa', 'codPlan', 'codCiudad', 'codServicio')}`,
  token: 'user',
  headers,
  empty: [],
  // The service must be offered in the given city too; otherwise the list is empty.
  handle: ({ params }) =>
    ok(servicesOf(params.codCiudad).find(({ cod }) => cod === params.codServicio)?.specialties ?? []),
};

const search: Operation = {
  name: 'consultarDirectorioPersonalizado',
  method: 'GET',
  path:
    `${base}consultarDirectorioMedicoPersonalizado/` +
    pairs(
      'tipoId',
      'numeroId',
      'filtroCMW',
      'codEmpresa',
      'codPlan',
      'codCiudad',
      'codServicio',
      'codEspecialidad',
      'nombrePrestador',
    ),
  token: 'user',
  headers: { ...headers, 'Content-Type': json! },
  empty: { codigoRespuesta: '1', prestadores: null },
  handle({ params, member, state, origin }) {
    // The default for `name` also applies when the app sends "null", since `given` turns that into
    // undefined. Every name contains the empty text, so the name then doesn't filter.
    const [city, service, specialty, name = ''] = [
      params.codCiudad,
      params.codServicio,
      params.codEspecialidad,
      params.nombrePrestador,
    ].map(given);
    const ofService = services.find(({ cod }) => cod === service)?.specialties.map(({ cod }) => cod);
    // A specialty takes precedence over its service; a service alone stands for all of its
    // specialties, and a provider needs just one of them.
    const wanted = specialty ? [specialty] : ofService;
    const found = all.filter(
      (provider) =>
        (!city || provider.city === city) &&
        (!wanted || provider.specialties.some((code) => wanted.includes(code))) &&
        plain(provider.name).includes(plain(name)),
    );
    const viewer = { liked: likes(state).get(member), origin, specialty };
    return ok({
      codigoRespuesta: found.length ? '0' : '1',
      prestadores: found.map((provider) => asSearchResult(provider, viewer)),
    });
  },
};

const rating: Operation = {
  name: 'calificarPrestador',
  method: 'POST',
  path: `${base}calificarPrestador`,
  token: 'user',
  body: ['tipoIdUsuario', 'numIdUsuario', 'idPrestador', 'calificacion'],
  handle({ body, member, state }) {
    // `findMember` must return the same object as the signed-in member, so the document of another
    // member or an unknown one is rejected.
    if (state.findMember(body.tipoIdUsuario, body.numIdUsuario) !== member) {
      return badRequest('the request is not for the signed-in member');
    }
    // An unknown provider is reported in the body of an OK answer. The codes are numbers here, but
    // text in the search.
    if (!all.some(({ id }) => id === body.idPrestador)) return ok({ codigoRespuesta: 1 });
    const liked = likes(state).get(member) ?? new Set();
    // Stores the set before changing it, as the one for a first rating is new and would otherwise
    // be lost.
    likes(state).set(member, liked);
    // Only the number 1 adds a like; any other value, even the text "1", removes it. Repeating a
    // rating changes nothing.
    if (body.calificacion === 1) liked.add(body.idPrestador);
    else liked.delete(body.idPrestador);
    return ok({ codigoRespuesta: 0 });
  },
};

const report: Operation = {
  name: 'notificarInconsistencia',
  method: 'POST',
  path: `${base}notificarInconsistencia`,
  token: 'user',
  body: ['idPrestador', 'inconsistencia', 'ciudad', 'especialidad'],
  handle({ body }) {
    // `idPrestador` holds the provider's name in this request, whereas the rating sends the id.
    const isKnown =
      all.some(({ name }) => name === body.idPrestador) && cities.some(({ nombre }) => nombre === body.ciudad);
    // Accepts one or more of the three words separated by bars, such as "Teléfono|Dirección". An
    // empty text or a trailing bar gives code 1.
    const isReadable = /^(Teléfono|Dirección|Especialidad)(\|(Teléfono|Dirección|Especialidad))*$/;
    return ok({ codigoRespuesta: isKnown && isReadable.test(body.inconsistencia) ? 0 : 1 });
  },
};

export const directory: Operation[] = [cityList, serviceList, specialtyList, search, rating, report];
