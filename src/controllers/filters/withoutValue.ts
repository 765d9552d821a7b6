/** A chip knows its value as text, also where the filter keeps a number. */
export const withoutValue = <Item extends string | number>(
  list: Item[],
  value: string | number | undefined,
) => list.filter((item) => String(item) !== String(value));
