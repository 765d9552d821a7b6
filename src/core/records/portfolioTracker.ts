import type {
  EnumNetworks,
  EnumPortfolioTrackerBalanceWalletInfoPeriod,
  TRACKER_TRANSACTION_TYPES,
} from '@/core/enums';

import type { TCoinListItem } from './coins';
import type { TPortfolioManual } from './portfolioManual';
import type { TDateText, TImageSizes } from './shared';

export type TPortfolioTrackerWallet = {
  id: number;
  address: string;
  /** "ETH" stands for the whole family of EVM networks. */
  network: EnumNetworks;
  /** Networks that are asked for this wallet in addition. */
  covalentNetworks?: EnumNetworks[];
  isContract?: boolean;
  isSpamWallet?: boolean | null;
  isDisabled?: boolean;
  /** The exchange that owns the address. */
  exchangeWallet?: string;
};

export type TPortfolioTracker = {
  id: number;
  name: string;
  color?: string;
  wallets: TPortfolioTrackerWallet[];
};

/** Either list may be missing. */
export type TPortfolioAll = { tracker?: TPortfolioTracker[]; manual?: TPortfolioManual[] };

export type TPortfolioTrackerHoldingCoin = Pick<
  TCoinListItem,
  'key' | 'name' | 'symbol' | 'price' | 'histPrices'
> & {
  image?: TImageSizes;
};

/** One coin that one wallet holds on one network. */
export type TPortfolioTrackerHolding = {
  quantity: number;
  network: EnumNetworks;
  address?: string;
  isNative?: boolean;
  coin: TPortfolioTrackerHoldingCoin;
};

export type TPortfolioTrackerWalletInfo = {
  balanceUSD: number;
  balanceChange?: Partial<
    Record<EnumPortfolioTrackerBalanceWalletInfoPeriod, { USD: number; percent: number }>
  >;
};

/** The maps are keyed by wallet address. */
export type TPortfolioTrackerBalance = {
  totalBalanceUSD: number;
  wallets: Record<string, TPortfolioTrackerHolding[]>;
  walletsInfo?: Record<string, TPortfolioTrackerWalletInfo>;
  failedWalletRequests?: Record<string, EnumNetworks[]>;
};

export type TPortfolioTrackerWalletBalance = {
  result: TPortfolioTrackerHolding[];
  walletInfo: TPortfolioTrackerWalletInfo;
  failedNetworks?: EnumNetworks[];
};

/** A transfer of a coin to or from a tracked wallet. */
export type TPortfolioTrackerTransaction = {
  hash: string;
  network: EnumNetworks;
  timestamp: number | TDateText;
  from: { address: string };
  to: { address: string };
  /** Missing for a token that the service doesn't know. */
  coin?: { key: string; name: string; symbol: string; icon?: string };
  price: number;
  value: number;
  tokenStandard?: string;
  /** "-" for the native coin of the chain. */
  assetAddress: string;

  // Set by the app, on the copies that it lists.
  /** Seen from the listed wallet. */
  type?: TRACKER_TRANSACTION_TYPES;
  /** The same on all rows of one swap. */
  swapId?: string;
  /** On the first row of a swap, how many rows it has; null on its others. */
  swapRowSpan?: number | null;
  /** Counted from 0. */
  swapPlace?: number;
  swapTransactions?: TPortfolioTrackerTransaction[];
  /** 1 on a transfer between wallets of the portfolio. */
  transferRowSpan?: number;
};

/** `transactionsExplorerUrl` gives each network the address to which a transaction's hash is added. */
export type TPortfolioTrackerTransactionsData = {
  transactions: TPortfolioTrackerTransaction[];
  transactionsExplorerUrl?: Partial<Record<EnumNetworks, string>>;
};

/** A choice of the transactions' coin filter. */
export type TPortfolioTrackerTransactionCoin = {
  text: string;
  value: { key: string; name: string; symbol: string; icon?: string };
};
