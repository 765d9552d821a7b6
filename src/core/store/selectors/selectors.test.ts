import type { TPortfolioManual, TPortfolioManualHolding, TPortfolioTrackerWallet } from '@/core/records';

import { selectFundsCategories } from './coins';
import {
  selectManualTotalBalance,
  selectPortfolioAllList,
  selectPortfolioSelectedType,
  selectTrackerWalletsByAvailability,
} from './portfolio';

import {
  actionSetFunds,
  actionSetPortfolioManualList,
  actionSetPortfolioTrackerList,
  actionSetSelectedPortfolioId,
  createAppStore,
} from '..';

const holding = (valueUSD: number): TPortfolioManualHolding => ({
  valueUSD,
  quantity: 1,
  coinPrice: { usd: 1 },
  profit: { usd: 0, percent: 0 },
  h24Profit: { usd: 0, percent: 0 },
  realizedProfit: { usd: 0 },
  unrealizedProfit: { usd: 0 },
  invested: 0,
  avgBuyPrice: 0,
});

const manual: TPortfolioManual = {
  id: 2,
  name: 'Savings',
  holdings: { bitcoin: holding(100), unknown: holding(NaN), ethereum: holding(50) },
  transactions: [],
  totalProfitUSD: 0,
  totalProfitPercent: 0,
  totalRealizedProfit: 0,
  totalUnrealizedProfit: 0,
  totalInvested: 0,
};

const wallet = (id: number, flags: Partial<TPortfolioTrackerWallet> = {}): TPortfolioTrackerWallet => ({
  id,
  address: `0x${id}`,
  network: 'ETH',
  ...flags,
});

test('portfolios of both kinds make one list, and the selected one tells its kind and balance', () => {
  const { store } = createAppStore();
  expect(selectPortfolioAllList(store.getState())).toBeUndefined();

  store.dispatch(actionSetPortfolioManualList([manual]));
  store.dispatch(actionSetSelectedPortfolioId(2));
  expect(selectPortfolioAllList(store.getState())).toBe(store.getState().portfolio.manual.list);
  expect(selectPortfolioSelectedType(store.getState())).toBe(0);
  expect(selectManualTotalBalance(store.getState())).toBe(150);

  store.dispatch(actionSetPortfolioTrackerList([{ id: 1, name: 'Wallets', wallets: [] }]));
  store.dispatch(actionSetSelectedPortfolioId(1));
  expect(selectPortfolioAllList(store.getState())?.map(({ id }) => id)).toEqual([1, 2]);
  expect(selectPortfolioSelectedType(store.getState())).toBe(1);
  expect(selectManualTotalBalance(store.getState())).toBe(0);
});

test('a wallet of several portfolios counts once, and unfit wallets stand apart', () => {
  const { store } = createAppStore();
  const wallets = [
    wallet(1),
    wallet(2, { isSpamWallet: null }),
    wallet(3, { isContract: true }),
    wallet(4, { isSpamWallet: false }),
  ];
  store.dispatch(
    actionSetPortfolioTrackerList([
      { id: 1, name: 'One', wallets },
      { id: 2, name: 'Two', wallets: [wallet(1, { isDisabled: true }), wallet(5, { isDisabled: true })] },
    ]),
  );
  const { available, disable } = selectTrackerWalletsByAvailability(store.getState());
  expect(available.map(({ id }) => id)).toEqual([1, 4]);
  expect(disable.map(({ id }) => id)).toEqual([2, 3, 5]);
});

test('fund categories come once each, by rising id', () => {
  const { store } = createAppStore();
  const fund = (id: number, category?: number) => ({
    id,
    name: `Fund ${id}`,
    slug: `fund-${id}`,
    category: category === undefined ? undefined : { id: category, name: `of ${id}`, slug: `${category}` },
  });
  store.dispatch(actionSetFunds([fund(1, 9), fund(2), fund(3, 4), fund(4, 9), fund(5, 0)]));
  expect(selectFundsCategories(store.getState()).map(({ name }) => name)).toEqual(['of 3', 'of 1']);
});
