import { dataOrThrow } from './answer';
import { getDynamicListData } from './dynamicLists';

export interface DaneTownRow {
  DptoCode: string;
  DptoName: string;
  TownCode: string;
  TownName: string;
  /** "false" where the insurer is not present. */
  Coverage: string;
}

/** The towns in which members can live. Throws when there is no list of them, and tells when there is none in it. */
export async function loadTowns(tellOfNone: () => void): Promise<DaneTownRow[]> {
  const answer = await dataOrThrow((callback) => getDynamicListData('DepartamentosEPS_DANE', callback));
  const rows: DaneTownRow[] | undefined = answer.DepartamentosEPS_DANE;
  if (!rows) throw new Error('There is no list of towns.');
  const towns = rows.filter(({ Coverage, TownName }) => String(Coverage) !== 'false' && TownName !== 'INEXISTENTE');
  if (towns.length === 0) tellOfNone();
  return towns;
}

/** The first row of each department, in the order of the list. */
export const departmentsOf = (towns: readonly DaneTownRow[]): DaneTownRow[] =>
  [...new Map(towns.toReversed().map((town) => [town.DptoCode, town])).values()].toReversed();

/** Whether two codes of the list mean the same, one of which may have come as a number. */
export const isSameCode = (one?: number | string, other?: number | string): boolean => Number(one) === Number(other);
