import type { EnumNetworks } from '@/core/enums';
import type { TPortfolioTrackerTransaction } from '@/core/records';

import { orderByTime } from './transactionTimes';

export type TransactionFilters = {
  /** Shows transfers of this coin alone. */
  coinKey?: string;
  /** Shows transfers of tokens that the service doesn't know. */
  unknownTokens: boolean;
  /** Shows transfers worth next to nothing. */
  smallValues: boolean;
};

const SMALL_USD = 0.1;
const PICTURE_STANDARDS = ['ERC721', 'ERC1155'];

/** Those that pass the filters, the newest first. There may be thousands: only those that are read are tested. */
export function* selectTransactions(
  transactions: readonly TPortfolioTrackerTransaction[],
  networks: readonly EnumNetworks[],
  filters: TransactionFilters,
) {
  for (const transaction of orderByTime(transactions))
    if (networks.includes(transaction.network) && isShown(transaction, filters)) yield transaction;
}

function isShown(
  { tokenStandard = '', coin, price, value }: TPortfolioTrackerTransaction,
  filters: TransactionFilters,
) {
  if (PICTURE_STANDARDS.includes(tokenStandard)) return false;
  if (filters.coinKey && coin?.key !== filters.coinKey) return false;
  if (!filters.unknownTokens && !coin?.key) return false;
  return filters.smallValues || !coin || price * value >= SMALL_USD;
}
