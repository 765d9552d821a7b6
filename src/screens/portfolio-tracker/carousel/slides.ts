import { EnumPortfolioTrackerBalanceWalletInfoPeriod, type EnumPeriod } from '@/core/enums';
import { formatPercent } from '@/core/format';
import type {
  TPortfolioTrackerBalance,
  TPortfolioTrackerWallet,
  TPortfolioTrackerWalletInfo,
} from '@/core/records';

export type Slide = {
  balanceUSD: number;
  /** None on the card of the total. */
  walletAddress?: string;
  walletInfo?: TPortfolioTrackerWalletInfo;
};

/** The card of the total, then one for each wallet. */
export function buildSlides(
  balance: TPortfolioTrackerBalance | undefined,
  wallets: readonly Pick<TPortfolioTrackerWallet, 'address'>[] = [],
): Slide[] {
  const infos = balance?.walletsInfo;
  return [
    { balanceUSD: balance?.totalBalanceUSD || 0, walletInfo: infos && sumInfos(Object.values(infos)) },
    ...wallets.map(({ address }) => ({
      walletAddress: address,
      walletInfo: infos?.[address],
      balanceUSD: infos?.[address]?.balanceUSD ?? 0,
    })),
  ];
}

function sumInfos(infos: TPortfolioTrackerWalletInfo[]): TPortfolioTrackerWalletInfo {
  const sum = (read: (info: TPortfolioTrackerWalletInfo) => number | undefined) =>
    infos.reduce((total, info) => total + (read(info) ?? 0), 0);
  const changes = Object.values(EnumPortfolioTrackerBalanceWalletInfoPeriod).map((period) => [
    period,
    { USD: sum(({ balanceChange }) => balanceChange?.[period]?.USD), percent: 0 },
  ]);
  return { balanceUSD: sum(({ balanceUSD }) => balanceUSD), balanceChange: Object.fromEntries(changes) };
}

/** How a balance changed over the period, measured by what it was before. */
export function findBalanceChange(info: TPortfolioTrackerWalletInfo | undefined, period: EnumPeriod) {
  const changes = new Map(Object.entries(info?.balanceChange ?? {}));
  const USD = changes.get(period)?.USD ?? 0;
  const before = (info?.balanceUSD ?? 0) - USD;
  return { USD, percent: before === 0 ? 0 : formatPercent((USD / before) * 100) };
}
