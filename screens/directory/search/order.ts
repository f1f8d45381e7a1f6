import { PREMIUM } from '@/core/constants';
import { dataOrThrow } from '@/services/answer';
import type { DirectoryOption, ProviderRecord } from '@/services/directory';
import { getDynamicListData } from '@/services/dynamicLists';
import type { ContractRecord } from '@/services/types';

/** Strings compare by character code. A missing value counts as equal. */
const compare = <Value>(one: Value, other: Value) => Number(one! > other!) - Number(one! < other!);

/** `oportunidad` is the earliest appointment. If the insurer doesn't send it, its own centres come first. */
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

/** The insurer only defines the order of specialties for this premium plan. */
const ORDERED_PLAN = 8;

interface Rank {
  IdServicio: number | string;
  IdEspecialidad: number | string;
  /** The position of the specialty, starting at 1. */
  IdOrden: number | string;
}

/** Leaves out specialties that are missing from the insurer's order. */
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

  // If two entries have the same `IdOrden`, only the later one counts, even if its specialty is not in `specialties`.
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
