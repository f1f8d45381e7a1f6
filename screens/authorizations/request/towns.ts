import { dataOf } from '@/services/answer';
import { getDynamicListData } from '@/services/dynamicLists';

const LIST = 'DepartamentosEPS_DANE';

/** A town as the insurer's list has it. */
export interface DaneTownRow {
  TownName: string;
  /** "false" where the insurer offers nothing. */
  Coverage?: string;
}

/** Where services can be asked for, by name. */
export async function loadTowns(): Promise<DaneTownRow[]> {
  const answer = await dataOf((callback) => getDynamicListData(LIST, callback));
  const rows: DaneTownRow[] = answer[LIST];
  const { compare } = new Intl.Collator('es');
  return rows
    .filter(({ Coverage, TownName }) => String(Coverage) !== 'false' && TownName !== 'INEXISTENTE')
    .sort((one, other) => compare(one.TownName, other.TownName));
}

/** The list with the chosen town at its head, where its name stands only once. */
export function chosenFirst(towns: DaneTownRow[], name: string | undefined): DaneTownRow[] {
  const chosen = towns.find(({ TownName }) => TownName === name);
  return chosen ? [chosen, ...towns.filter(({ TownName }) => TownName !== name)] : towns;
}
