import { TListSort, TSortDirection, TWatchListSort } from '@/core/enums';

/** What a table is sorted by. The screen that shows the table owns it. */
export type SortRecord<Key extends string = string> = { value: Key; direction: TSortDirection };

const coinSortKeys: readonly string[] = Object.values(TListSort);
const isCoinSortKey = (key: string): key is TListSort => coinSortKeys.includes(key);

/** The sort after a press on a column: a new one sorts upwards, the same one is reversed. Unknown keys do nothing. */
export function nextCoinSort(selected: SortRecord, key: string): SortRecord<TListSort> | undefined {
  if (!isCoinSortKey(key)) return undefined;
  const isRising = selected.value === key && selected.direction === TSortDirection.ASC;
  return { value: key, direction: isRising ? TSortDirection.DESC : TSortDirection.ASC };
}

/**
 * The key that a press on a column of two keys asks for. Of every two presses, the first stays with the key that sorts
 * the table, which reverses the order, and the second changes to the other key.
 */
export function pairedSortKey([first, second]: readonly [string, string], selected: string, press: 1 | 2) {
  if (press === 2) return selected === first ? second : first;
  return selected === second ? second : first;
}

/** The sort after a choice in the sort sheet: the same key is reversed, and price changes begin with the highest. */
export function nextListSort(selected: SortRecord, key: TWatchListSort): SortRecord<TWatchListSort> {
  const { ASC, DESC } = TSortDirection;
  if (selected.value === key) return { value: key, direction: selected.direction === ASC ? DESC : ASC };
  return { value: key, direction: key === TWatchListSort.PRICE_CHANGE ? DESC : ASC };
}

/** The sort after a press on a button of a filter screen: the order is reversed, also when the key is another one. */
export function turnSort<Key extends string>(selected: SortRecord | undefined, key: Key): SortRecord<Key> {
  const { ASC, DESC } = TSortDirection;
  return { value: key, direction: selected?.direction === DESC ? ASC : DESC };
}
