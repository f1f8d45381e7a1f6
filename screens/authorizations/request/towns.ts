import type { DaneTownRow } from '@/services/towns';

/**
 * Sorts the towns by name, with the chosen one first. Leaves out other towns with the name of the chosen one, because
 * the picker would mark them as chosen, too.
 */
export function chosenFirst(towns: readonly DaneTownRow[], name?: string): DaneTownRow[] {
  const { compare } = new Intl.Collator('es');
  const sorted = [...towns].sort((one, other) => compare(one.TownName, other.TownName));
  const chosen = sorted.find(({ TownName }) => TownName === name);
  return chosen ? [chosen, ...sorted.filter(({ TownName }) => TownName !== name)] : sorted;
}
