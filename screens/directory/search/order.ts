import { PREMIUM } from '@/core/constants';
import { dataOrThrow } from '@/services/answer';
import type { DirectoryOption, ProviderRecord } from '@/services/directory';
import { getDynamicListData } from '@/services/dynamicLists';
import type { ContractRecord } from '@/services/types';

/** Texts go by their character codes. What a record lacks decides nothing. */
const compare = <Value>(one: Value, other: Value) => Number(one! > other!) - Number(one! < other!);

/** By name; then the one who has time first, where that was measured, or else the insurer's own centres. */
export function ordenarPrestadores(providers: readonly ProviderRecord[]): ProviderRecord[] {
  const isMeasured = providers[0]?.medicionOportunidad === 'SI';
  return [...providers].sort(
    (one, other) =>
      compare(one.nombrePrestador, other.nombrePrestador) ||
      (isMeasured
        ? compare(one.oportunidad, other.oportunidad)
        : compare(other.centroMedicoPropio, one.centroMedicoPropio)),
  );
}

export const alphabetical = (options: readonly DirectoryOption[]): DirectoryOption[] =>
  [...options].sort((one, other) => compare(one.nombre.toLowerCase(), other.nombre.toLowerCase()));

/** A premium plan whose specialties the insurer puts in an order of its own. */
const ORDERED_PLAN = 8;

interface Rank {
  IdServicio: number | string;
  IdEspecialidad: number | string;
  /** From 1. */
  IdOrden: number | string;
}

/** The specialties of a service as the plan shows them. One that the insurer's order leaves out is not offered. */
export async function orderSpecialties(
  specialties: readonly DirectoryOption[],
  service: DirectoryOption,
  { idProduct, idPlan }: ContractRecord,
): Promise<DirectoryOption[]> {
  if (Number(idProduct) !== PREMIUM || Number(idPlan) !== ORDERED_PLAN) return alphabetical(specialties);

  const lists = await dataOrThrow((callback) => getDynamicListData('TipoOdenamientoPremium', callback));
  const order: Rank[] | undefined = lists.TipoOdenamientoPremium;
  if (!order) throw new Error('The order is missing.');
  const ranks = order.filter(({ IdServicio }) => String(IdServicio) === String(service.cod));
  if (ranks.length === 0) return alphabetical(specialties);

  // Of two for one place the later counts, also when the service has no such specialty.
  const places = new Map<number, DirectoryOption | undefined>();
  for (const { IdOrden, IdEspecialidad } of ranks) {
    places.set(
      Number(IdOrden),
      specialties.find(({ cod }) => String(cod) === String(IdEspecialidad)),
    );
  }
  return [...places]
    .filter(([place]) => place >= 1)
    .sort(([one], [other]) => one - other)
    .flatMap(([, specialty]) => specialty ?? []);
}
