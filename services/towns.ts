import { dataOrThrow } from './answer';
import { getDynamicListData } from './dynamicLists';

export interface DaneTownRow {
  DptoCode: string;
  DptoName: string;
  TownCode: string;
  TownName: string;
  /** "false" if the insurer does not serve the town. */
  Coverage: string;
}

export async function loadTowns(onEmpty: () => void): Promise<DaneTownRow[]> {
  const answer = await dataOrThrow((callback) => getDynamicListData('DepartamentosEPS_DANE', callback));
  const rows: DaneTownRow[] | undefined = answer.DepartamentosEPS_DANE;
  if (!rows) throw new Error('There is no list of towns.');
  const towns = rows.filter(({ Coverage, TownName }) => String(Coverage) !== 'false' && TownName !== 'INEXISTENTE');
  if (towns.length === 0) onEmpty();
  return towns;
}

/** Returns the first town of each department, in the order of `towns`. */
export const departmentsOf = (towns: readonly DaneTownRow[]): DaneTownRow[] =>
  [...new Map(towns.toReversed().map((town) => [town.DptoCode, town])).values()].toReversed();

export const isSameCode = (one?: number | string, other?: number | string): boolean => Number(one) === Number(other);
