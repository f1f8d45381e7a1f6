import { type AssignedCentre, centres } from '../members';
import { ok, pairs, standardHeaders, type Operation } from '../operation';

/** Where each branch lies. The dentist's is on no map. */
const positions: Record<string, [latitude: string, longitude: string]> = {
  101: ['4.6405', '-74.0652'],
  103: ['6.2452', '-75.5961'],
};

/** How the directory tells a centre. */
const provider = (centre: AssignedCentre, origin: string) => {
  const { numIdentificacionPrestador: institution, sucursalIPS: branch, direccion } = centre;
  const [latitud, longitud] = positions[branch] ?? ['0', '0'];
  const telefono = `Tel1: ${centre.telefono} Ext 12Tel2: 3005550140`;
  return {
    idPrestador: `${institution}-${branch}`,
    codigoPrestador: institution,
    nombrePrestador: centre.nombreIPS,
    nombreEspecialidad: 'MEDICINA GENERAL',
    direccion,
    telefono,
    calificacion: '12',
    calificacionAfiliado: 'NO',
    perfil: { urlFoto: `${origin}/pages/pictures/center.png` },
    observaciones: '',
    especialidades: [{ nombre: 'MEDICINA GENERAL', direccion, telefono }],
    codSucursalPrestador: Number(branch),
    latitud,
    longitud,
  };
};

const base = '/gateway/vurn/api/prestadores/dm/v1.0.0/';
const { 'Content-Type': json, ...untyped } = standardHeaders;
const headers = { ...untyped, numeroContrato: /^\d+$/ };

const cities: Operation = {
  name: 'consultarCiudades',
  method: 'GET',
  path: `${base}consultarCiudades/${pairs('filtroCMW', 'codEmpresa', 'codPlan')}`,
  token: 'user',
  headers,
  empty: [],
  handle: () =>
    ok([
      { nombre: 'BOGOTA D.C.', cod: '11001' },
      { nombre: 'MEDELLIN', cod: '05001' },
    ]),
};

const services: Operation = {
  name: 'consultarServicios',
  method: 'GET',
  path: `${base}consultarServicios/${pairs('filtroCMW', 'codEmpresa', 'codPlan', 'codCiudad')}`,
  token: 'user',
  headers,
  empty: [],
  handle: () => ok([{ nombre: 'CONSULTA EXTERNA', cod: '1' }]),
};

const specialties: Operation = {
  name: 'consultarEspecialidades',
  method: 'GET',
  path: `${base}consultarEspecialidades/${pairs('filtroCMW', 'codEmpresa', 'codPlan', 'codCiudad', 'codServicio')}`,
  token: 'user',
  headers,
  empty: [],
  handle: () => ok([{ nombre: 'MEDICINA GENERAL', cod: '10' }]),
};

const providers: Operation = {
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
  handle({ params: { codCiudad, nombrePrestador = '' }, origin }) {
    const found = centres.filter(
      (centre) => centre.codCiudad === codCiudad && centre.nombreIPS.includes(nombrePrestador.toUpperCase()),
    );
    return ok({
      codigoRespuesta: found.length ? '0' : '1',
      prestadores: found.map((centre) => provider(centre, origin)),
    });
  },
};

export const directory: Operation[] = [cities, services, specialties, providers];
