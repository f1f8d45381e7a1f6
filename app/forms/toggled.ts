/** The ticked ones after another press on one of them all. */
export const toggled = <Item>(ticked: readonly Item[], item: Item): Item[] =>
  ticked.includes(item) ? ticked.filter((other) => other !== item) : [...ticked, item];
