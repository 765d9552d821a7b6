import { TRACKER_TRANSACTION_TYPES, type EnumNetworks } from '@/core/enums';
import type {
  TPortfolioTrackerTransaction,
  TPortfolioTrackerTransactionsData,
  TPortfolioTrackerWallet,
} from '@/core/records';

import { selectTransactions, type TransactionFilters } from './selectTransactions';
import { findMidnight, timeOf } from './transactionTimes';

type Transaction = TPortfolioTrackerTransaction;

type TransactionDay = {
  /** The local midnight at which the day begins. */
  title: number;
  data: Transaction[];
};

/** What goes out of a swap and what comes in may differ by less than this many percent. */
export const trackerSwapApproxEqualPercent = 20;

/**
 * The transfers of a wallet as its owner would tell them: day by day, the newest first, with swaps and moves between
 * own wallets marked. Of those that are left by the filters only as many as the limit are taken.
 */
export function getModifiedTransactions(
  reply: TPortfolioTrackerTransactionsData | undefined,
  walletAddress: string | undefined,
  wallets: readonly Pick<TPortfolioTrackerWallet, 'address'>[],
  networks: readonly EnumNetworks[] | undefined,
  filters: TransactionFilters,
  limit: number,
): TransactionDay[] {
  if (!reply || !walletAddress || !networks) return [];
  const page = [...selectTransactions(reply.transactions, networks, filters)].slice(0, limit);
  const rows = collapsedEqualHash(page.map((transaction) => combineWithType(transaction, walletAddress)));

  return splitByDate(rows).map(({ title, data }) => ({
    title,
    data: combineSwap(combineTransfers(data, walletAddress, wallets)),
  }));
}

const isSame = (address: string, other: string) => address.toLowerCase() === other.toLowerCase();

const combineWithType = (transaction: Transaction, walletAddress: string): Transaction => ({
  ...transaction,
  type: isSame(transaction.from.address, walletAddress)
    ? TRACKER_TRANSACTION_TYPES.SENT
    : TRACKER_TRANSACTION_TYPES.RECEIVED,
});

/** What one transaction moves of a coin in several parts is one amount to its owner. */
function collapsedEqualHash(transactions: Transaction[]) {
  const rows = new Map<string, Transaction>();
  for (const transaction of transactions) {
    const { type, hash, coin, assetAddress } = transaction;
    const key = [type, hash, coin?.key ?? assetAddress].join();
    const row = rows.get(key);
    if (row) row.value += transaction.value;
    else rows.set(key, transaction);
  }
  return [...rows.values()];
}

function splitByDate(transactions: Transaction[]): TransactionDay[] {
  const days = new Map<number, Transaction[]>();
  for (const transaction of transactions) {
    const midnight = findMidnight(transaction);
    const day = days.get(midnight);
    if (day) day.push(transaction);
    else days.set(midnight, [transaction]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
}

function combineTransfers(
  transactions: Transaction[],
  walletAddress: string,
  wallets: readonly Pick<TPortfolioTrackerWallet, 'address'>[],
) {
  const own = new Set(wallets.map(({ address }) => address.toLowerCase()));
  return transactions.map((transaction) => {
    const isSent = isSame(transaction.from.address, walletAddress);
    const partner = isSent ? transaction.to : transaction.from;
    const isBetweenOwn =
      (isSent || isSame(transaction.to.address, walletAddress)) && own.has(partner.address.toLowerCase());
    return isBetweenOwn ? { ...transaction, transferRowSpan: 1 } : transaction;
  });
}

/** Puts the rows of each swap together, the one that makes it a swap first, and marks them. */
function combineSwap(transactions: Transaction[]) {
  const byHash = new Map<string, Transaction[]>();
  for (const transaction of transactions) {
    const rows = byHash.get(transaction.hash);
    if (rows) rows.push(transaction);
    else byHash.set(transaction.hash, [transaction]);
  }

  // Of several transactions in one moment the largest swap stands first; their hashes decide about the rest.
  return [...byHash.entries()]
    .map(([hash, rows]) => {
      const first = rows.find((row) => rows.some((other) => checkSwapSecondTransaction(row, other)));
      return {
        hash,
        time: Math.max(...rows.map(timeOf)),
        span: first ? rows.length : 0,
        rows: markSwap(rows, first),
      };
    })
    .sort((a, b) => b.time - a.time || b.span - a.span || (a.hash < b.hash ? 1 : -1))
    .flatMap(({ rows }) => rows);
}

function markSwap(rows: Transaction[], first: Transaction | undefined): Transaction[] {
  if (!first) return rows;
  const inOrder = [first, ...rows.filter((row) => row !== first)];
  return inOrder.map((row, index) => ({
    ...row,
    swapId: row.hash,
    swapRowSpan: index === 0 ? rows.length : null,
    swapPlace: index,
    swapTransactions: inOrder,
  }));
}

/** Another coin went the other way, for about the same money. */
function checkSwapSecondTransaction(row: Transaction, other: Transaction) {
  if (!row.coin || !other.coin || !row.price || !other.price) return false;
  const otherUSD = other.price * other.value;
  return (
    other.coin.key !== row.coin.key &&
    other.network === row.network &&
    other.type !== row.type &&
    Math.abs(otherUSD - row.price * row.value) < (otherUSD * trackerSwapApproxEqualPercent) / 100
  );
}
