import { ApiService } from '@/api';
import type { TPortfolioManualTransactionBody, TPriceAlertBody } from '@/core/records';
import { actionSetUserToken, reset, selectPortfolioAllList, store } from '@/core/store';
import { showAlert } from '@/platform/alert';

import { Container } from './container';
import { DropHuntingController } from './DropHuntingController';
import { PortfolioController } from './PortfolioController';
import { PortfolioManualController } from './PortfolioManualController';
import { PortfolioTrackerController } from './PortfolioTrackerController';
import { PriceAlertController } from './PriceAlertController';
import { startLocalService } from './testing/localService';
import { UserController } from './UserController';
import { WatchListController } from './WatchListController';

jest.mock('@/platform/alert');
jest.mock('@/platform/push');
jest.mock('@/platform/secureStore', () => ({
  readCredential: jest.fn(async () => undefined),
  writeCredential: jest.fn(async () => {}),
  resetCredential: jest.fn(async () => {}),
}));

const color = '#3B6CCE';
const address = '0x52908400098527886E0F7030069857D2E4169EE7';
const purchase: TPortfolioManualTransactionBody = {
  type: 'BUY',
  date: Date.UTC(2026, 0, 1),
  baseCurrencyKey: 'ethereum',
  baseQuantity: 2,
  quoteCurrencyKey: 'united-states-dollar',
  quoteQuantity: 40_000,
  usdValue: 40_000,
  alterHoldings: false,
  feeType: 'USD',
  feeValue: 0,
};
const alert: TPriceAlertBody = {
  coinKey: 'bitcoin',
  alertType: 'PRICE_ABOVE',
  value1: 9_000_000,
  value2: null,
  currency: 'USD',
  deliveryPush: false,
  deliveryMail: true,
  deliveryTg: false,
};

const api = new ApiService();
let service: Awaited<ReturnType<typeof startLocalService>>;
let container: Container;
const get: Container['get'] = (Class) => container.get(Class);
const portfolios = () => get(PortfolioController);
const manuals = () => get(PortfolioManualController);
const trackers = () => get(PortfolioTrackerController);
const watchLists = () => get(WatchListController);
const selectedId = () => store.getState().portfolio.selectedPortfolioId ?? 0;

beforeAll(async () => {
  service = await startLocalService();
});
afterAll(() => service.close());

beforeEach(async () => {
  jest.clearAllMocks();
  store.dispatch(reset());
  container = new Container();
  await get(UserController).init();
  store.dispatch(actionSetUserToken(await service.newUser()));
});

/** What is pressed, the call that is still under way when somebody else signs in, and what was there before. */
type Change = [name: string, call: string, press: () => Promise<unknown>, before?: () => Promise<unknown>];

const buy = () => manuals().postPortfolioManualTransaction(purchase);
const star = () => watchLists().toggleCoinToWatchList('ethereum', undefined, '', true);
const beginList = () => watchLists().addCoinsToDefaultWatchList(['ethereum']);
const track = () => trackers().createPortfolioAndAddWallet(address);
const changes: Change[] = [
  ['a first purchase', 'GET v0/manual-portfolio', buy],
  ['a first purchase, its portfolio made', 'POST v0/manual-portfolio', buy],
  ['a first star', 'GET v0/user/watchlists', star],
  ['a first star, its list made', 'POST v0/user/watchlist', star],
  ['the coins of the first run', 'GET v0/user/watchlists', beginList],
  ['the coins of the first run, their list made', 'POST v0/user/watchlist', beginList],
  ['a first wallet', 'GET v0/user/portfolios', track],
  ['a first wallet, its portfolio made', 'POST v0/portfolio', track],
  ['a price alert', 'GET v0/user/alerts', () => get(PriceAlertController).createPriceAlert(alert)],
  ['a portfolio', 'POST v0/portfolio', () => portfolios().createUserPortfolio({ portfolioName: 'A', color })],
  [
    'a purchase',
    'POST v0/manual-portfolio/transactions',
    () => manuals().postPortfolioManualTransaction({ ...purchase, portfolioId: selectedId() }),
    () => manuals().createPortfolioManual({ name: 'A', color }),
  ],
  [
    'coins ticked and unticked',
    'PATCH v0/user/watchlist',
    () => watchLists().setCoinsToWatchList({ add: ['ethereum'], remove: ['bitcoin'] }),
    async () => {
      await watchLists().createWatchList({ name: 'Own', color });
      await watchLists().setCoinsToWatchList({ add: ['bitcoin'], remove: [] });
    },
  ],
  [
    'a wallet taken out of two portfolios',
    'DELETE v0/portfolio/wallet',
    () => {
      const { list } = trackers();
      return trackers().deleteWalletFrom(
        list.map(({ id }) => id),
        list[0]?.wallets[0]?.id ?? 0,
      );
    },
    async () => {
      for (const portfolioName of ['A', 'B']) {
        const made = await portfolios().createUserPortfolio({ portfolioName, color });
        await trackers().addPortfolioWallet(address, made?.id ?? 0);
      }
    },
  ],
  [
    'a vote',
    'GET v0/drop-hunting/activities/votes',
    async () => {
      const drops = get(DropHuntingController);
      const [activity] = (await drops.fetchActivityTable({ offset: 0, limit: 1 })).data;
      await drops.fetchActivityVotes({ activities: [activity?.key ?? ''] });
      await drops.updateActivityVote(1, activity?.key ?? '');
    },
  ],
  ['the deletion of the account', 'DELETE v0/auth', () => get(UserController).deleteAccount()],
];

const table = changes.map(([name, call, press, before]) => ({ name, call, press, before }));
test.each(table)('$name stays with whoever pressed', async ({ call, press, before }) => {
  await before?.();
  const slow = service.hold(call);
  const pressing = press().catch(() => {});
  await slow.arrived;

  const next = await service.newUser();
  store.dispatch(reset());
  store.dispatch(actionSetUserToken(next));
  await api.createPortfolioManual(next, 'Of the next', color);
  const list = service.hold('GET v0/user/portfolios');
  const loading = portfolios().getPortfolioAll();
  await list.arrived;
  service.sent.length = 0;
  slow.letGo();
  await pressing;
  list.letGo();
  await loading;

  expect(service.sent.filter(({ call, token }) => token === next && !call.startsWith('GET'))).toEqual([]);
  expect(showAlert).not.toHaveBeenCalled();
  expect(selectPortfolioAllList(store.getState())?.map(({ name }) => name)).toEqual(['Of the next']);
  expect(store.getState().user.token).toBe(next);
});
