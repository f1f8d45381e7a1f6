import { withTimeout } from '@/core/withTimeout';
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

async function cityAt(position?: Position): Promise<string | null | undefined> {
  if (!position) return undefined;
  const place = getLocationDetail(position.coords.latitude, position.coords.longitude);
  return withTimeout(place, NAME_LIMIT, undefined).then(
    ({ city }) => city,
    () => undefined,
  );
}

/**
 * Where the member may want to search: where they are, or else where the contract was made. Ends once they have answered
 * whether the app may look for them; the names come later.
 */
export async function lookForCities({ nameCiudadContrato }: ContractRecord) {
  let find: (position?: Position) => void = () => {};
  const position = new Promise<Position | undefined>((resolve) => {
    find = resolve;
  });
  await getLocation(find, () => find());
  return { names: position.then(async (found) => [await cityAt(found), nameCiudadContrato]) };
}

/** The first of these cities that the directory has. Where it has none of them, the capital serves. */
export const findCity = (
  cities: readonly DirectoryOption[],
  names: readonly (string | null | undefined)[],
): DirectoryOption =>
  names
    .map((name) => cities.find(({ nombre }) => spelling(nombre) === spelling(name ?? '')))
    .find((city) => city !== undefined) ?? BOGOTA;
