import { waitFor } from '@testing-library/react-native';

import { ApiService } from '@/api';
import { AsyncStorageKeys, EnumPortfolioType } from '@/core/enums';
import type { TPortfolioManualTransactionBody } from '@/core/records';
import {
  actionSetPortfolioManualList,
  actionSetSubscriptionLimits,
  actionSetUserToken,
  reset,
  selectPortfolioSelectedType,
  store,
} from '@/core/store';
import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';

import { Container } from './container';
import { Draft } from './Draft';
import { PortfolioController } from './PortfolioController';
import { PortfolioManualController } from './PortfolioManualController';
import { PortfolioTrackerController } from './PortfolioTrackerController';
import { startLocalService } from './testing/localService';

jest.mock('@/platform/alert');

const color = '#3B6CCE';
const ethWallet = '0x52908400098527886E0F7030069857D2E4169EE7';
const tronWallet = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';

const purchase: TPortfolioManualTransactionBody = {
  type: 'BUY',
  date: Date.now() - 1000,
  baseCurrencyKey: 'bitcoin',
  baseQuantity: 0.5,
  quoteCurrencyKey: 'united-states-dollar',
  quoteQuantity: 40_000,
  feeType: 'USD',
  feeValue: 0,
  note: '',
  alterHoldings: false,
  usdValue: 40_000,
};

let service: Awaited<ReturnType<typeof startLocalService>>;
let portfolios: PortfolioController;
let trackerController: PortfolioTrackerController;
let manualController: PortfolioManualController;

const state = () => store.getState().portfolio;
const trackers = () => state().tracker.list ?? [];
const manuals = () => state().manual.list ?? [];
const alertTexts = () => jest.mocked(showAlert).mock.calls.map(([, text]) => text);
const calls = (beginning: string) =>
  service.sent.map(({ call }) => call).filter((call) => call.startsWith(beginning));

beforeAll(async () => {
  service = await startLocalService();
});
afterAll(() => service.close());

beforeEach(async () => {
  jest.clearAllMocks();
  await storage.multiRemove(await storage.getAllKeys());
  store.dispatch(reset());
  store.dispatch(actionSetSubscriptionLimits({}));
  store.dispatch(actionSetUserToken(await service.newUser()));
  const container = new Container();
  portfolios = container.get(PortfolioController);
  trackerController = container.get(PortfolioTrackerController);
  manualController = container.get(PortfolioManualController);
  service.sent.length = 0;
});

describe('the list', () => {
  test('puts new trackers first and new manual portfolios last, and keeps the selection', async () => {
    await portfolios.createUserPortfolio({ portfolioName: 'T1', color });
    await portfolios.createUserPortfolio({ portfolioName: 'T2', color });
    await manualController.createPortfolioManual({ name: 'M1', color });
    const { id } = await manualController.createPortfolioManual({ name: 'M2', color });
    await portfolios.renameUserPortfolio({ portfolioId: id, name: 'M3', color }, EnumPortfolioType.manual);
    expect([...trackers(), ...manuals()].map(({ name }) => name)).toEqual(['T2', 'T1', 'M1', 'M3']);
    expect(state().selectedPortfolioId).toBe(trackers()[1]?.id);

    portfolios.setSelectedPortfolio(id, EnumPortfolioType.manual);
    const { token } = store.getState().user;
    store.dispatch(reset());
    store.dispatch(actionSetUserToken(token ?? ''));
    await portfolios.getPortfolioAll();
    expect(state().selectedPortfolioId).toBe(id);

    await portfolios.deleteUserPortfolio(id);
    expect(state().selectedPortfolioId).toBe(trackers()[0]?.id);
  });

  test('changes only the portfolio of the chosen kind when two share an id', async () => {
    await portfolios.createUserPortfolio({ portfolioName: 'Tracker', color });
    const id = trackers()[0]?.id ?? 0;
    const { id: _, ...manual } = await manualController.createPortfolioManual({ name: 'Manual', color });
    store.dispatch(actionSetPortfolioManualList([{ ...manual, id }]));

    await portfolios.renameUserPortfolio({ portfolioId: id, name: 'Renamed', color });
    expect([trackers()[0]?.name, manuals()[0]?.name]).toEqual(['Renamed', 'Manual']);
    portfolios.setSelectedPortfolio(id, EnumPortfolioType.manual);
    expect(selectPortfolioSelectedType(store.getState())).toBe(EnumPortfolioType.manual);
    await portfolios.deleteUserPortfolio(id, EnumPortfolioType.tracker);
    expect([trackers().length, manuals().length]).toEqual([0, 1]);
    expect(calls('DELETE')).toEqual(['DELETE v0/portfolio']);
  });

  test('keeps both orders, also after a stored text that cannot be read', async () => {
    await storage.setItem(AsyncStorageKeys.PORTFOLIO_SORTED_SETTINGS, '{"portfolio');
    await portfolios.savePortfolioSortSettings(true, [2, 1]);
    await portfolios.savePortfolioSortSettings(false, [3, 2, 1]);
    expect(await portfolios.getPortfolioSortSettings(true)).toEqual([2, 1]);
    expect(await portfolios.getPortfolioSortSettings(false)).toEqual([3, 2, 1]);
  });

  test('another portfolio is selected once the selected one was deleted on another device', async () => {
    await portfolios.createUserPortfolio({ portfolioName: 'Tracker', color });
    await manualController.createPortfolioManual({ name: 'Manual', color });
    service.answer('GET v0/manual-portfolio', 200, []);
    await manualController.getPortfolioManualAll();
    expect(selectPortfolioSelectedType(store.getState())).toBe(EnumPortfolioType.tracker);
  });

  test('two deletions at once both last', async () => {
    for (const portfolioName of ['A', 'B', 'C'])
      await portfolios.createUserPortfolio({ portfolioName, color });
    const [c, b] = trackers();
    const slow = service.hold('DELETE v0/portfolio');
    const deleting = portfolios.deleteUserPortfolio(c?.id ?? 0);
    await slow.arrived;
    await portfolios.deleteUserPortfolio(b?.id ?? 0);
    slow.letGo();
    await deleting;
    expect(trackers().map(({ name }) => name)).toEqual(['A']);
  });
});

describe('tracked wallets', () => {
  test('a refused first wallet is told once, and its portfolio stays', async () => {
    await expect(trackerController.createPortfolioAndAddWallet('no address')).rejects.toThrow();
    expect(alertTexts()).toEqual(['This is not an address of a supported network']);
    expect(trackers()).toMatchObject([{ name: 'Default Portfolio', wallets: [] }]);
  });

  test('a wallet is added once, in whatever letters its address is written', async () => {
    await trackerController.createPortfolioAndAddWallet(ethWallet);
    const add = (address: string) => trackerController.addPortfolioWallet(address, trackers()[0]?.id ?? 0);
    await expect(add(ethWallet.toLowerCase())).rejects.toThrow();
    expect(alertTexts()).toEqual(['This wallet is in the portfolio already']);
  });

  test('a first wallet whose reply was lost counts as added', async () => {
    store.dispatch(actionSetSubscriptionLimits({ portfolioWallets: 1 }));
    service.loseReply('POST v0/portfolio/wallet');
    await expect(trackerController.createPortfolioAndAddWallet(ethWallet)).rejects.toThrow();
    await trackerController.addPortfolioWallet(ethWallet, trackers()[0]?.id ?? 0);
    expect(trackers()).toMatchObject([{ wallets: [{ address: ethWallet }] }]);
  });

  test('an address that its form corrects after a lost reply goes, unless it was there before', async () => {
    const { token = '' } = store.getState().user;
    await portfolios.createUserPortfolio({ portfolioName: 'A', color });
    const { id = 0 } = trackers()[0] ?? {};
    const walletOf = (digit: number) => `0x${String(digit).repeat(40)}`;
    const add = (digit: number, form: string) =>
      trackerController.addPortfolioWallet(walletOf(digit), id, form);
    const added = () => trackers()[0]?.wallets.map(({ address }) => Number(address.at(-1)));

    service.loseReply('POST v0/portfolio/wallet');
    await expect(add(1, 'first')).rejects.toThrow();
    await add(2, 'first');
    expect(added()).toEqual([2]);

    // Added by another phone, of which this one hasn't heard.
    await new ApiService().addPortfolioWallet(token, walletOf(3), id);
    service.answer('POST v0/portfolio/wallet', 503, {});
    await expect(add(3, 'second')).rejects.toThrow();
    await add(4, 'second');
    expect(added()).toEqual([2, 3, 4]);

    service.loseReply('POST v0/portfolio/wallet');
    await expect(add(5, 'third')).rejects.toThrow();
    await add(6, 'fourth');
    expect(added()).toEqual([2, 3, 4, 5, 6]);
  });

  test('the quota refuses a wallet without asking the service', async () => {
    await trackerController.createPortfolioAndAddWallet(ethWallet);
    store.dispatch(actionSetSubscriptionLimits({ portfolioWallets: 1 }));
    await expect(trackerController.addPortfolioWallet(tronWallet, trackers()[0]?.id ?? 0)).rejects.toThrow();
    expect(alertTexts()).toEqual(["You've reached the limit for the number of objects you can create"]);
    expect(calls('POST v0/portfolio/wallet')).toHaveLength(1);
  });

  test('the balance comes network by network, and a failed network does not stop the others', async () => {
    await trackerController.createPortfolioAndAddWallet(ethWallet);
    await trackerController.addPortfolioWallet(tronWallet, trackers()[0]?.id ?? 0);
    service.answer('GET v0/portfolio/balance', 500, {});
    const ends: boolean[] = [];
    const indexes: number[] = [];
    let total = 0;
    await new Promise<void>((resolve) =>
      trackerController.getPortfolioBalance({
        onSuccess({ balance, index, networksCount }) {
          expect(networksCount).toBe(14);
          total += balance.totalBalanceUSD;
          indexes.push(index);
        },
        onFail: ({ index }) => indexes.push(index),
        onFinally(isLast) {
          ends.push(isLast);
          if (isLast) resolve();
        },
      }),
    );
    expect(ends).toEqual([...Array<boolean>(13).fill(false), true]);
    expect(indexes).toEqual([...Array(14).keys()]);
    expect(total).toBeGreaterThan(0);
    expect(calls('GET v0/portfolio/balance')).toContainEqual(expect.stringMatching(/network=TRON$/));
  });

  test('a wallet is asked for its coins wherever it has moved some', async () => {
    await trackerController.createPortfolioAndAddWallet(ethWallet);
    trackerController.portfolioTrackerTransactionFindInitWallet();
    const balance = await trackerController.getPortfolioBalanceAllWallets();
    const history = await trackerController.getPortfolioTrackerTransactions();
    const networksOf = (entries: { network: string }[] = []) =>
      [...new Set(entries.map(({ network }) => network))].sort();
    expect(networksOf(balance?.wallets[ethWallet])).toEqual(networksOf(history?.data.transactions));
  });

  test('the transactions leave a wallet that is deleted, and only that', async () => {
    await trackerController.createPortfolioAndAddWallet(ethWallet);
    const { id = 0 } = trackers()[0] ?? {};
    await trackerController.addPortfolioWallet(tronWallet, id);
    const [chosen, other] = trackers()[0]?.wallets ?? [];
    trackerController.setPortfolioTrackerTransactionsSelectedWallet(chosen);
    await trackerController.deletePortfolioWallet(other?.id ?? 0, id);
    expect(state().tracker.transactions.selectedWallet).toBe(chosen);
    await trackerController.deletePortfolioWallet(chosen?.id ?? 0, id);
    expect(state().tracker.transactions.selectedWallet).toBeUndefined();
  });

  test('a wallet leaves every portfolio that agrees', async () => {
    for (const portfolioName of ['A', 'B', 'C']) {
      const made = await portfolios.createUserPortfolio({ portfolioName, color });
      await trackerController.addPortfolioWallet(ethWallet, made?.id ?? 0);
    }
    service.answer('DELETE v0/portfolio/wallet', 400, { statusCode: 400, message: 'Not now' });
    await trackerController.deleteWalletFrom(
      trackers().map(({ id }) => id),
      trackers()[0]?.wallets[0]?.id ?? 0,
    );
    expect(trackers().map(({ wallets }) => wallets.length)).toEqual([1, 0, 0]);
    expect(alertTexts()).toEqual(['Not now']);
  });

  test('transactions are those of the first wallet, until another one is chosen', async () => {
    await trackerController.createPortfolioAndAddWallet(ethWallet);
    expect(await trackerController.getPortfolioTrackerTransactions()).toBeUndefined();
    trackerController.portfolioTrackerTransactionFindInitWallet();
    const all = await trackerController.getPortfolioTrackerTransactions();
    expect(all?.data.transactions.length).toBeGreaterThan(0);
  });
});

describe('portfolios kept by hand', () => {
  test('a first transaction makes its portfolio, and counts as saved when only the reload fails', async () => {
    service.answer('GET v0/manual-portfolio/coins', 500, {});
    await manualController.postPortfolioManualTransaction(purchase);
    expect(manuals()).toMatchObject([
      { name: 'My new Portfolio', holdings: { bitcoin: { quantity: 0.5, invested: 40_000 } } },
    ]);

    service.answer('GET v0/manual-portfolio/coins', 500, {});
    const portfolioId = manuals()[0]?.id;
    await manualController.postPortfolioManualTransaction({ ...purchase, portfolioId });
    expect(manuals()[0]?.holdings?.bitcoin?.quantity).toBe(1);
    expect(calls('POST v0/manual-portfolio/transactions')).toHaveLength(2);
    expect(alertTexts()).toEqual([]);
  });

  test('a first transaction makes one portfolio and counts once, whichever replies are lost', async () => {
    const draft = new Draft();
    service.loseReply('POST v0/manual-portfolio');
    service.answer('GET v0/user/portfolios', 503, {});
    await expect(manualController.postPortfolioManualTransaction(purchase, draft)).rejects.toThrow();
    service.loseReply('POST v0/manual-portfolio/transactions');
    await expect(manualController.postPortfolioManualTransaction(purchase, draft)).rejects.toThrow();
    await waitFor(() => expect(manuals()[0]?.transactions).toHaveLength(1));

    const corrected = { date: purchase.date - 1000, baseQuantity: 0.7 };
    const correct = () =>
      manualController.postPortfolioManualTransaction({ ...purchase, ...corrected }, draft);
    service.answer('PUT v0/manual-portfolio/transactions', 500, {});
    await expect(correct()).rejects.toThrow();
    await correct();
    expect(manuals()).toMatchObject([{ transactions: [corrected] }]);
  });

  test.each([
    [
      'tracker',
      () => trackers(),
      (draft: Draft) => portfolios.createUserPortfolio({ portfolioName: 'A', color }, draft),
    ],
    [
      'manual',
      () => manuals(),
      (draft: Draft) => manualController.createPortfolioManual({ name: 'A', color }, draft),
    ],
  ])('a %s portfolio is made once, though its reply was lost', async (kind, list, create) => {
    const draft = new Draft();
    store.dispatch(actionSetSubscriptionLimits({ portfolio: 1 }));
    service.loseReply(kind === 'tracker' ? 'POST v0/portfolio' : 'POST v0/manual-portfolio');
    await expect(create(draft)).rejects.toThrow();
    await waitFor(() => expect(list()).toHaveLength(1));
    await create(draft);
    expect(list()).toMatchObject([{ name: 'A' }]);
  });

  test('a portfolio that another phone has filled under the same name is left alone', async () => {
    const api = new ApiService();
    const { token = '' } = store.getState().user;
    await portfolios.getPortfolioAll();
    const manual = await api.createPortfolioManual(token, 'A', color);
    await api.postPortfolioManualTransaction(token, { ...purchase, portfolioId: manual.id });
    const tracker = await api.createPortfolio(token, 'A', color);
    await api.addPortfolioWallet(token, ethWallet, tracker.id);

    const creations = [
      (name: string, draft: Draft) => portfolios.createUserPortfolio({ portfolioName: name, color }, draft),
      (name: string, draft: Draft) => manualController.createPortfolioManual({ name, color }, draft),
    ];
    for (const create of creations) {
      const draft = new Draft();
      service.answer('POST', 500, {});
      await expect(create('A', draft)).rejects.toThrow();
      await create('B', draft);
    }
    await portfolios.getPortfolioAll();
    expect([...trackers(), ...manuals()].map(({ name }) => name)).toEqual(['B', 'A', 'A', 'B']);
  });

  test('a purchase shows as soon as the service answers again, though nobody asks', async () => {
    await manualController.createPortfolioManual({ name: 'A', color });
    service.loseReply('POST v0/manual-portfolio/transactions');
    service.answer('GET v0/user/portfolios', 503, {});
    const portfolioId = manuals()[0]?.id;
    await expect(
      manualController.postPortfolioManualTransaction({ ...purchase, portfolioId }),
    ).rejects.toThrow();
    await waitFor(() => expect(manuals()[0]?.transactions).toHaveLength(1), { timeout: 5000 });
    await waitFor(() => expect(state().manual.coins).not.toEqual([]));
  });

  test('a transaction can be read, changed and deleted, and an asset goes with all of its own', async () => {
    await manualController.postPortfolioManualTransaction(purchase);
    const id = manuals()[0]?.transactions[0]?.id ?? 0;
    expect(await manualController.getPortfolioManualTransaction(id)).toMatchObject({ quoteQuantity: 40_000 });
    await manualController.putPortfolioManualTransaction(id, { ...purchase, baseQuantity: 2 });
    expect(manuals()[0]?.holdings?.bitcoin?.quantity).toBe(2);
    expect(state().manual.coins?.map(({ key }) => key)).toContain('bitcoin');
    await manualController.deletePortfolioManualTransaction(manuals()[0]?.id ?? 0, id);
    expect(manuals()[0]?.holdings).toEqual({});

    const portfolioId = manuals()[0]?.id;
    await manualController.postPortfolioManualTransaction({ ...purchase, portfolioId });
    await manualController.deletePortfolioManualAsset(portfolioId ?? 0, 'bitcoin');
    expect(manuals()[0]?.transactions).toEqual([]);
  });

  test('a late reply brings back nothing that was deleted since', async () => {
    await manualController.postPortfolioManualTransaction(purchase);
    const portfolioId = manuals()[0]?.id;
    await manualController.postPortfolioManualTransaction({ ...purchase, portfolioId });
    await manualController.postPortfolioManualTransaction({ ...purchase, portfolioId });
    const ids = manuals()[0]?.transactions.map(({ id }) => id) ?? [];
    const remove = (index: number) =>
      manualController.deletePortfolioManualTransaction(portfolioId ?? 0, ids[index] ?? 0);
    const left = () => manuals()[0]?.transactions.map(({ id }) => ids.indexOf(id));

    const slowList = service.hold('GET v0/manual-portfolio', manuals());
    const refreshing = manualController.getPortfolioManualAll();
    await slowList.arrived;
    await remove(0);
    slowList.letGo();
    await refreshing;
    expect(left()).toEqual([1, 2]);

    // The reply to a first deletion, which the service has seen only after the second.
    const slowReply = service.hold('DELETE', { ...manuals()[0] });
    const deleting = remove(1);
    await slowReply.arrived;
    await remove(2);
    slowReply.letGo();
    await deleting;
    expect(left()).toEqual([1]);
  });

  test('the quota is told once and nothing is sent', async () => {
    await portfolios.createUserPortfolio({ portfolioName: 'Only one', color });
    store.dispatch(actionSetSubscriptionLimits({ portfolio: 1 }));
    await expect(manualController.postPortfolioManualTransaction(purchase)).rejects.toThrow();
    expect(alertTexts()).toHaveLength(1);
    expect(calls('POST')).toEqual(['POST v0/portfolio']);

    // Another phone makes room.
    await new ApiService().deletePortfolioTracker(store.getState().user.token ?? '', trackers()[0]?.id ?? 0);
    await manualController.postPortfolioManualTransaction(purchase);
    expect(manuals()).toHaveLength(1);
  });

  test('coins stay when their portfolio is chosen again, and do not show late in another one', async () => {
    await manualController.postPortfolioManualTransaction(purchase);
    const second = await manualController.createPortfolioManual({ name: 'Second', color });
    portfolios.setSelectedPortfolio(manuals()[0]?.id);
    await waitFor(() => expect(state().manual.coins).not.toEqual([]));
    portfolios.setSelectedPortfolio(manuals()[0]?.id, EnumPortfolioType.manual);
    expect(state().manual.coins).not.toEqual([]);

    const slow = service.hold('GET v0/manual-portfolio/coins');
    const loading = manualController.getPortfolioManualCoins();
    await slow.arrived;
    portfolios.setSelectedPortfolio(second.id);
    slow.letGo();
    await loading;
    expect(state().manual.coins).toEqual([]);
  });
});
