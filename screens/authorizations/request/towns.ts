import type { DaneTownRow } from '@/services/towns';

/** The towns by name, and the chosen one at their head. Its name stands only once then. */
export function chosenFirst(towns: readonly DaneTownRow[], name?: string): DaneTownRow[] {
  const { compare } = new Intl.Collator('es');
  const sorted = [...towns].sort((one, other) => compare(one.TownName, other.TownName));
  const chosen = sorted.find(({ TownName }) => TownName === name);
  return chosen ? [chosen, ...sorted.filter(({ TownName }) => TownName !== name)] : sorted;
}
