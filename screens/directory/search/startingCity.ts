import { inTime } from '@/core/inTime';
import type { Position } from '@/platform/position';
import type { DirectoryOption } from '@/services/directory';
import { getLocation, getLocationDetail } from '@/services/location';
import type { ContractRecord } from '@/services/types';

import { removerAcentos } from './removerAcentos';

const BOGOTA: DirectoryOption = { nombre: 'BOGOTA D.C.', cod: '11001' };

/** The same for "Bogotá" and "BOGOTA D.C.", and for "Cartagena de Indias" and "CARTAGENA". */
const spelling = (name: string) =>
  removerAcentos(name)
    .trim()
    .toUpperCase()
    .replace(/[ ,]+(D\.? ?C\.?|DE INDIAS)$/, '');

/** How long the name of the city may take in which the member is. */
const NAME_LIMIT = 5000;

async function cityOfPosition(): Promise<string | null | undefined> {
  const position = await new Promise<Position | undefined>((resolve) => {
    void getLocation(resolve, () => resolve(undefined));
  });
  if (!position) return undefined;
  const place = getLocationDetail(position.coords.latitude, position.coords.longitude);
  return inTime(place, NAME_LIMIT, undefined).then(
    ({ city }) => city,
    () => undefined,
  );
}

/** Where the member may want to search: where they are, or else where the contract was made. */
export const memberCities = async ({ nameCiudadContrato }: ContractRecord) => [
  await cityOfPosition(),
  nameCiudadContrato,
];

/** The first of these cities that the directory has. Where it has none of them, the capital serves. */
export const findCity = (
  cities: readonly DirectoryOption[],
  names: readonly (string | null | undefined)[],
): DirectoryOption =>
  names
    .map((name) => cities.find(({ nombre }) => spelling(nombre) === spelling(name ?? '')))
    .find((city) => city !== undefined) ?? BOGOTA;
