/** The ticked ones after another press on one of them all. */
export const toggleItem = <Item>(ticked: readonly Item[], item: Item): Item[] =>
  ticked.includes(item) ? ticked.filter((other) => other !== item) : [...ticked, item];
