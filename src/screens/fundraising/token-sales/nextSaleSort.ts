import { TSortDirection } from '@/core/enums';
import type { TICOListSort } from '@/core/store';

/** The sort after a press on a button that offers `next`; the third press on the same one restores the usual order. */
export const nextSaleSort = (
  current: TICOListSort | undefined,
  next: TICOListSort,
): TICOListSort | undefined =>
  current?.value === next.value && current.direction === TSortDirection.ASC ? undefined : next;
