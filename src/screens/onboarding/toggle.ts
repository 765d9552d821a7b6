/** The list without the item if it was there, else with the item at its end. */
export const toggle = <Item>(items: readonly Item[], item: Item) =>
  items.includes(item) ? items.filter((other) => other !== item) : [...items, item];
