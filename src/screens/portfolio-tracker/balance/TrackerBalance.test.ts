import type { EnumNetworks } from '@/core/enums';
import type { TPortfolioTracker, TPortfolioTrackerBalance } from '@/core/records';

import { PATIENCE_MS, TrackerBalance } from './TrackerBalance';

type Requests = ConstructorParameters<typeof TrackerBalance>[0];
type Handlers = Parameters<Requests['getPortfolioBalance']>[0];

const holding = (network: EnumNetworks, dollars: number) => ({
  quantity: dollars,
  network,
  // A tenth of it was won today.
  coin: {
    key: 'tether',
    name: 'Tether',
    symbol: 'USDT',
    price: { USD: 1 },
    histPrices: { '24H': { USD: 0.9 } },
  },
});
const infoOf = (dollars: number) => ({
  balanceUSD: dollars,
  balanceChange: { '24H': { USD: dollars / 10, percent: 0 } },
});
const balanceOf = (
  network: EnumNetworks,
  dollars: number,
  failedWalletRequests = {},
): TPortfolioTrackerBalance => ({
  totalBalanceUSD: dollars,
  wallets: { a: [holding(network, dollars)] },
  walletsInfo: { a: infoOf(dollars) },
  failedWalletRequests,
});

const wallet = (id: number, address: string, network: EnumNetworks) => ({ id, address, network });
const portfolio: TPortfolioTracker = {
  id: 1,
  name: 'P',
  wallets: [wallet(1, 'a', 'BTC'), wallet(2, 'b', 'SOL'), wallet(3, 'c', 'TON')],
};

/** The networks answer in the order and manner that a test wants. */
function open(shown: TPortfolioTracker = portfolio) {
  const loads: Handlers[] = [];
  const requests = {
    getPortfolioBalance: jest.fn(async (handlers: Handlers) => void loads.push(handlers)),
    getPortfolioBalanceAllWallets: jest.fn<ReturnType<Requests['getPortfolioBalanceAllWallets']>, []>(),
    getPortfolioBalanceFailedRequests: jest.fn<
      ReturnType<Requests['getPortfolioBalanceFailedRequests']>,
      Parameters<Requests['getPortfolioBalanceFailedRequests']>
    >(),
  };
  const loader = new TrackerBalance(requests);
  loader.follow(shown, true);
  const answer = (load: number, index: number, balance: TPortfolioTrackerBalance) => {
    const network = balance.wallets.a?.[0]?.network ?? 'BTC';
    loads[load]?.onSuccess({ balance, network, index, networksCount: 3 });
    loads[load]?.onFinally(index === 2);
  };
  const fail = (load: number, index: number, network: EnumNetworks) => {
    loads[load]?.onFail({ index, network });
    loads[load]?.onFinally(index === 2);
  };
  return { loader, requests, answer, fail, state: () => loader.getState() };
}

const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('shows each network as it comes, then asks again for the silent one and for failed wallets', async () => {
  const { requests, answer, fail, state } = open();
  expect(state()).toMatchObject({ balanceLoading: { index: 0, max: 10 }, isRefreshing: true });
  answer(0, 0, balanceOf('BTC', 10, { a: ['BTC'] }));
  expect(state()).toMatchObject({ balance: { totalBalanceUSD: 10 }, balanceLoading: { index: 1, max: 3 } });
  fail(0, 1, 'SOL');
  requests.getPortfolioBalanceFailedRequests.mockImplementation(async (failed) =>
    'a' in failed
      ? [{ result: [holding('BTC', 15)], walletInfo: infoOf(15), failedNetworks: [] }]
      : Promise.reject(new Error('500')),
  );
  answer(0, 2, balanceOf('TON', 5));
  expect(state()).toMatchObject({ balanceLoading: undefined, isRefreshing: false });

  await settle();
  expect(requests.getPortfolioBalanceFailedRequests.mock.calls).toEqual([[{ a: ['BTC'] }], [{ b: ['SOL'] }]]);
  // The new holding takes the place of the old one, and what succeeded stays though the other failed.
  expect(state()).toMatchObject({
    balance: {
      totalBalanceUSD: 20,
      wallets: { a: [holding('TON', 5), holding('BTC', 15)] },
      walletsInfo: { a: { balanceUSD: 20, balanceChange: { '24H': { USD: 2, percent: 10 } } } },
    },
    failedWalletRequests: { b: ['SOL'] },
  });
});

test('the total grows for whoever looks on, also while one network is silent', () => {
  const { loader, answer, state } = open();
  const totals: unknown[] = [];
  loader.subscribe(() => totals.push(state().balance?.totalBalanceUSD));
  answer(0, 0, balanceOf('BTC', 10));
  answer(0, 1, balanceOf('SOL', 5));
  jest.advanceTimersByTime(1000);
  expect(totals).toEqual([10, 15]);
});

test('two presses ask once, and the reply of a newer load drops what the retry brings', async () => {
  const { loader, requests, answer, state } = open();
  [0, 1, 2].forEach((index) => answer(0, index, balanceOf('BTC', 10)));
  let reply = () => {};
  requests.getPortfolioBalanceFailedRequests.mockReturnValue(
    new Promise((resolve) => {
      reply = () => resolve([{ result: [holding('SOL', 1)], walletInfo: infoOf(1) }]);
    }),
  );
  await settle();
  requests.getPortfolioBalanceFailedRequests.mockClear();

  loader.retry({ b: ['SOL'] });
  loader.retry({ b: ['SOL'] });
  expect(requests.getPortfolioBalanceFailedRequests).toHaveBeenCalledTimes(1);

  requests.getPortfolioBalanceAllWallets.mockResolvedValue(balanceOf('BTC', 99));
  loader.refresh();
  reply();
  await settle();
  expect(state()).toMatchObject({
    balance: { totalBalanceUSD: 99 },
    failedWalletRequests: undefined,
    isRetrying: false,
  });
});

test('another portfolio or other wallets start afresh, unseen ones when they are seen; a new name does not', () => {
  const { loader, requests, answer, state } = open();
  loader.follow({ ...portfolio, name: 'Renamed' }, true);
  expect(requests.getPortfolioBalance).toHaveBeenCalledTimes(1);

  answer(0, 0, balanceOf('BTC', 10));
  const changed = { ...portfolio, wallets: [...portfolio.wallets.slice(1), wallet(4, 'd', 'ETH')] };
  loader.follow(changed, false);
  answer(0, 1, balanceOf('SOL', 10));
  expect(state().balance).toBeUndefined();
  expect(requests.getPortfolioBalance).toHaveBeenCalledTimes(1);
  loader.follow(changed, true);
  expect(requests.getPortfolioBalance).toHaveBeenCalledTimes(2);
});

test('a portfolio without wallets asks nothing, and loads as soon as it has one', () => {
  const { loader, requests } = open({ ...portfolio, wallets: [] });
  loader.refresh();
  expect(requests.getPortfolioBalance).not.toHaveBeenCalled();
  loader.follow(portfolio, true);
  expect(requests.getPortfolioBalance).toHaveBeenCalledTimes(1);
});

test('a load without any answer leaves no balance, ends by itself and can be repeated', async () => {
  const { loader, requests, state } = open();
  await jest.advanceTimersByTimeAsync(PATIENCE_MS);
  expect(state()).toMatchObject({ balance: undefined, balanceLoading: undefined, isRefreshing: false });
  expect(requests.getPortfolioBalanceFailedRequests).not.toHaveBeenCalled();
  const listener = jest.fn();
  loader.subscribe(listener);
  loader.refresh();
  expect(listener).toHaveBeenCalled();
  expect(requests.getPortfolioBalance).toHaveBeenCalledTimes(2);
});

test('a refresh that fails keeps what is shown and marks it, until one succeeds', async () => {
  const { loader, requests, answer, state } = open();
  [0, 1, 2].forEach((index) => answer(0, index, balanceOf('BTC', 10)));
  requests.getPortfolioBalanceAllWallets.mockRejectedValue(new Error('500'));
  loader.refresh();
  expect(state().isRefreshing).toBe(true);
  await settle();
  expect(state()).toMatchObject({
    balance: { totalBalanceUSD: 30 },
    isRefreshing: false,
    failedWalletRequests: { a: ['BTC'], b: ['SOL'], c: ['TON'] },
    isOutdated: true,
  });

  requests.getPortfolioBalanceAllWallets.mockResolvedValue(balanceOf('BTC', 99));
  loader.refresh();
  await settle();
  expect(state()).toMatchObject({ failedWalletRequests: undefined, isOutdated: false });
});
