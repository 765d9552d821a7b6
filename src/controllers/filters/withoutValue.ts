/** Compares texts: a chip has its value as text, even where the filter has numbers. */
export const withoutValue = <Item extends string | number>(
  list: Item[],
  value: string | number | undefined,
) => list.filter((item) => String(item) !== String(value));
