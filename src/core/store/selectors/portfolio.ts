import { createSelector } from '@reduxjs/toolkit';

import { EnumPortfolioType } from '@/core/enums';
import type { TPortfolioTracker, TPortfolioTrackerWallet } from '@/core/records';

import type { RootState } from '../store';
import { useAppSelector } from '../useAppSelector';

export const useGetRPortfolioAllList = () => useAppSelector(selectPortfolioAllList);
export const useGetRPortfolioSelectedType = () => useAppSelector(selectPortfolioSelectedType);
export const useGetRPortfolioTrackerSelected = () => useAppSelector(selectTrackerPortfolio);
export const useGetRPortfolioManualSelected = () => useAppSelector(selectManualPortfolio);
/** One that is kept by hand, whichever is selected. */
export const useGetRPortfolioManual = (id: number | undefined) =>
  useAppSelector(({ portfolio }) => portfolio.manual.list?.find((one) => one.id === id));
export const useGetRPortfolioManualSelectedTotalBalance = () => useAppSelector(selectManualTotalBalance);
export const useGetRPortfolioTrackerList = () => useAppSelector(({ portfolio }) => portfolio.tracker.list);
export const useGetRPortfolioTrackerListWithDefaultArray = () =>
  useAppSelector(({ portfolio }) => portfolio.tracker.list ?? noPortfolios);
export const useGetRPortfolioTrackerWallets = () => useAppSelector(selectTrackerWallets);
export const useGetRPortfolioTrackerWalletsSortedByAvailable = () =>
  useAppSelector(selectTrackerWalletsByAvailability);
export const useGetRPortfolioTrackerBalanceLoading = () =>
  useAppSelector(({ portfolio }) => portfolio.tracker.balance.loading);
export const useGetRPortfolioTrackerSettings = () =>
  useAppSelector(({ portfolio }) => portfolio.tracker.settings);
export const useGetRPortfolioTrackerHiddeSmallBalance = () =>
  useAppSelector(({ portfolio }) => portfolio.trackerHideSmallBalance);
export const useGetRPortfolioManualHiddeSmallBalance = () =>
  useAppSelector(({ portfolio }) => portfolio.manualHideSmallBalance);
export const useGetRPortfolioIsTrackerHideBalance = () =>
  useAppSelector(({ portfolio }) => portfolio.trackerIsHideBalance);
export const useGetRPortfolioManualIsHiddenPrice = () =>
  useAppSelector(({ portfolio }) => portfolio.manual.isHiddenPrice);
export const useGetRPortfolioManualCoins = () => useAppSelector(({ portfolio }) => portfolio.manual.coins);
export const useGetRPortfolioTrackerTransaction = () =>
  useAppSelector(({ portfolio }) => portfolio.tracker.transactions);
export const useGetRPortfolioTrackerTransactionsSelectedNetworks = () =>
  useAppSelector(({ portfolio }) => portfolio.tracker.transactions.selectedNetworks);
export const useGetRPortfolioTrackerTransactionsSelectedCoin = () =>
  useAppSelector(({ portfolio }) => portfolio.tracker.transactions.selectedCoin);
export const useGetRPortfolioTrackerSelectedTransaction = () =>
  useAppSelector(({ portfolio }) => portfolio.trackerSelectedTransaction);

const noPortfolios: TPortfolioTracker[] = [];

const selectTrackerList = ({ portfolio }: RootState) => portfolio.tracker.list;

const selectManualList = ({ portfolio }: RootState) => portfolio.manual.list;

export const selectTrackerPortfolio = ({ portfolio }: RootState) =>
  portfolio.selectedPortfolioType === EnumPortfolioType.manual
    ? undefined
    : portfolio.tracker.list?.find(({ id }) => id === portfolio.selectedPortfolioId);

const selectManualPortfolio = ({ portfolio }: RootState) =>
  portfolio.selectedPortfolioType === EnumPortfolioType.tracker
    ? undefined
    : portfolio.manual.list?.find(({ id }) => id === portfolio.selectedPortfolioId);

/** The tracked portfolios before the manual ones; absent while neither list is loaded. */
export const selectPortfolioAllList = createSelector(
  [selectTrackerList, selectManualList],
  (tracker, manual) => (tracker && manual ? [...tracker, ...manual] : (tracker ?? manual)),
);

export function selectPortfolioSelectedType(state: RootState): EnumPortfolioType | undefined {
  if (selectTrackerPortfolio(state)) return EnumPortfolioType.tracker;
  if (selectManualPortfolio(state)) return EnumPortfolioType.manual;
  return undefined;
}

/** A holding without a known value doesn't spoil the sum of the others. */
export function selectManualTotalBalance(state: RootState): number {
  return Object.values(selectManualPortfolio(state)?.holdings ?? {})
    .map(({ valueUSD }) => valueUSD)
    .filter(Number.isFinite)
    .reduce((sum, value) => sum + value, 0);
}

/** Every tracked wallet once, though several portfolios may track it. */
export function mapPortfolioTrackerToArrayOfWallets(
  portfolios: readonly TPortfolioTracker[],
): TPortfolioTrackerWallet[] {
  const wallets = new Map<number, TPortfolioTrackerWallet>();
  for (const wallet of portfolios.flatMap((portfolio) => portfolio.wallets)) {
    if (!wallets.has(wallet.id)) wallets.set(wallet.id, wallet);
  }
  return [...wallets.values()];
}

/** Contracts, spam and switched-off wallets get no notifications. Null marks a wallet that is not checked yet. */
export function isWalletDisabledForNotificationStream(wallet: TPortfolioTrackerWallet): boolean {
  return Boolean(
    wallet.isContract || wallet.isSpamWallet || wallet.isSpamWallet === null || wallet.isDisabled,
  );
}

const selectTrackerWallets = createSelector([selectTrackerList], (portfolios = noPortfolios) =>
  mapPortfolioTrackerToArrayOfWallets(portfolios),
);

export const selectTrackerWalletsByAvailability = createSelector([selectTrackerWallets], (wallets) => ({
  available: wallets.filter((wallet) => !isWalletDisabledForNotificationStream(wallet)),
  disable: wallets.filter(isWalletDisabledForNotificationStream),
}));
