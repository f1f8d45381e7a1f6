import type { Position } from '@/platform/location';
import type { DirectoryOption } from '@/services/directory';
import { getLocation, getLocationDetail } from '@/services/location';
import type { ContractRecord } from '@/services/types';

import { removerAcentos } from './removerAcentos';

const BOGOTA: DirectoryOption = { nombre: 'BOGOTA D.C.', cod: '11001' };

const spelling = (name: string) => removerAcentos(name).trim().toUpperCase();

/** The name of the city in which the member is, or without a position that of the contract. */
export async function memberCity({ nameCiudadContrato }: ContractRecord): Promise<string | null | undefined> {
  const position = await new Promise<Position | undefined>((resolve) => {
    void getLocation(resolve, () => resolve(undefined));
  });
  if (!position) return nameCiudadContrato;
  return (await getLocationDetail(position.coords.latitude, position.coords.longitude)).city;
}

/** The city of that name in the directory. Where it has none, the capital serves. */
export const findCity = (cities: readonly DirectoryOption[], name?: string | null): DirectoryOption =>
  cities.find(({ nombre }) => spelling(nombre) === spelling(name ?? '')) ?? BOGOTA;
