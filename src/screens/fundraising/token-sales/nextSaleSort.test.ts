/*
 * Plays rows of presses on the sort buttons and checks the order that results.
 */
import { turnSort } from '@/components/lists/sortRecord';
import type { ICOSortValue } from '@/core/enums';
import type { TICOListSort } from '@/core/store';

import { nextSaleSort } from './nextSaleSort';

/**
 * `turnSort` works out what the button offers, and `nextSaleSort` whether that or no sort applies.
 */
const press = (sort: TICOListSort | undefined, key: ICOSortValue) => nextSaleSort(sort, turnSort(sort, key));

it.each<[ICOSortValue[], string]>([
  [['raise'], 'raise DESC'],
  [['raise', 'raise'], 'raise ASC'],
  [['raise', 'raise', 'raise'], 'none'],
  [['raise', 'raise', 'raise', 'raise'], 'raise DESC'],
  [['raise', 'when'], 'when ASC'],
  [['raise', 'raise', 'when'], 'when DESC'],
])('pressing %p sorts by %s', (keys, expected) => {
  // Each press starts from the outcome of the one before. Pressing another button turns the
  // direction as well: raise DESC leads to when ASC.
  const sort = keys.reduce<TICOListSort | undefined>(press, undefined);
  expect(sort ? `${sort.value} ${sort.direction}` : 'none').toBe(expected);
});
