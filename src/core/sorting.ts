export const SortingDirection = { DESC: 'desc', ASC: 'asc' } as const;
export type SortingDirection = (typeof SortingDirection)[keyof typeof SortingDirection];

/** A function from an element to its sort value, or a property path such as "price.USD". */
export type SortKey<Item> = string | ((item: Item) => unknown);

/** Orders numbers first, then texts by their character codes, absent values last, in both directions. */
export function baseSort(a: unknown, b: unknown, direction?: string): number {
  const placeA = placeOf(a);
  const placeB = placeOf(b);
  if (placeA !== placeB) return placeA < placeB ? -1 : 1;
  if (a === b || placeA === ABSENT) return 0;
  const factor = direction === 'asc' || direction === 'ASC' ? 1 : -1;
  return isGreater(a, b) ? factor : -factor;
}

/** A sorted copy. The last key decides; the earlier ones only break its ties. */
export function orderByFunctions<Item>(
  list: readonly Item[],
  keys: readonly SortKey<Item>[],
  directions: readonly (string | undefined)[] = [],
): Item[] {
  const rows = list.map((item) => ({ item, values: keys.map((key) => readKey(item, key)) }));
  rows.sort((a, b) => {
    for (let index = keys.length - 1; index >= 0; index -= 1) {
      const order = baseSort(a.values[index], b.values[index], directions[index]);
      if (order) return order;
    }
    return 0;
  });
  return rows.map(({ item }) => item);
}

type Sortable = number | string | null | undefined;

/** Compares as numbers; absent values go last in both directions. */
export function sortingFilteredCoins(a: Sortable, b: Sortable, direction?: string): number {
  const hasA = a !== undefined && a !== null;
  const hasB = b !== undefined && b !== null;
  if (!hasA || !hasB) return Number(hasB) - Number(hasA);
  return direction === 'ASC' ? Number(a) - Number(b) : Number(b) - Number(a);
}

const ABSENT = 2;

function placeOf(value: unknown): number {
  if (value === undefined || value === null || Number.isNaN(value)) return ABSENT;
  return typeof value === 'number' ? 0 : 1;
}

// Only called for two numbers or two others; the others are compared by their texts.
function isGreater(a: unknown, b: unknown): boolean {
  return typeof a === 'number' && typeof b === 'number' ? a > b : String(a) > String(b);
}

function readKey<Item>(item: Item, key: SortKey<Item>): unknown {
  if (typeof key === 'function') return key(item);
  return key
    .split('.')
    .reduce<unknown>(
      (value, name) => (typeof value === 'object' && value !== null ? Reflect.get(value, name) : undefined),
      item,
    );
}
