/*
 * Picks the city with which the directory starts. `lookForCities` requests the position and
 * promises candidate names, with the city at that position before the city of the contract.
 * `findCity` matches them against the directory's cities and falls back to Bogotá if none fits.
 */
import { withTimeout } from '@/core/withTimeout';
import type { Position } from '@/platform/position';
import type { DirectoryOption } from '@/services/directory';
import { getLocation, getLocationDetail } from '@/services/location';
import type { ContractRecord } from '@/services/types';

import { removerAcentos } from './removerAcentos';

const BOGOTA: DirectoryOption = { nombre: 'BOGOTA D.C.', cod: '11001' };

/** Returns the same for "Bogotá" and "BOGOTA D.C.", and for "Cartagena de Indias" and "CARTAGENA". */
const normalizeName = (name: string) =>
  removerAcentos(name)
    .trim()
    .toUpperCase()
    .replace(/[ ,]+(D\.? ?C\.?|DE INDIAS)$/, '');

const CITY_NAME_TIMEOUT_MS = 5000;

async function cityAt(position?: Position): Promise<string | null | undefined> {
  if (!position) return undefined;
  const place = getLocationDetail(position.coords.latitude, position.coords.longitude);
  return withTimeout(place, CITY_NAME_TIMEOUT_MS, undefined).then(
    ({ city }) => city,
    () => undefined,
  );
}

/** Resolves once the member has answered the location request. `names` takes longer, because it needs the position. */
export async function lookForCities({ nameCiudadContrato }: ContractRecord) {
  // The promise runs its function at once, so `find` is already `resolve` when `getLocation`
  // receives it. The second callback calls it without a position, so that `names` can still
  // settle.
  let find: (position?: Position) => void = () => {};
  const position = new Promise<Position | undefined>((resolve) => {
    find = resolve;
  });
  await getLocation(find, () => find());
  // The promise is wrapped in an object because an async function that returned it directly would
  // wait for it too.
  return { names: position.then(async (found) => [await cityAt(found), nameCiudadContrato]) };
}

/**
 * The order of `names` decides, not the order of `cities`.
 */
export const findCity = (
  cities: readonly DirectoryOption[],
  names: readonly (string | null | undefined)[],
): DirectoryOption =>
  names
    .map((name) => cities.find(({ nombre }) => normalizeName(nombre) === normalizeName(name ?? '')))
    .find((city) => city !== undefined) ?? BOGOTA;
