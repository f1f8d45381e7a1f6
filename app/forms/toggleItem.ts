/**
 * Returns a new array, either without the item or with it added last.
 */
export const toggleItem = <Item>(ticked: readonly Item[], item: Item): Item[] =>
  ticked.includes(item) ? ticked.filter((other) => other !== item) : [...ticked, item];
