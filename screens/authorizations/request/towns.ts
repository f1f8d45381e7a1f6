import type { DaneTownRow } from '@/services/towns';

/** Leaves out other towns with the chosen name, because the picker would mark them as chosen, too. */
export function chosenFirst(towns: readonly DaneTownRow[], name?: string): DaneTownRow[] {
  const { compare } = new Intl.Collator('es');
  const sorted = [...towns].sort((one, other) => compare(one.TownName, other.TownName));
  const chosen = sorted.find(({ TownName }) => TownName === name);
  return chosen ? [chosen, ...sorted.filter(({ TownName }) => TownName !== name)] : sorted;
}
