import type { UnknownAction } from '@reduxjs/toolkit';

import { storage } from '@/platform/storage';

import { actionSetUserToken, createAppStore, persistor, reset } from '.';
import {
  actionSetAdBanners,
  actionSetAppCurrencyFiat,
  actionSetAppLanguage,
  actionSetDarkSchema,
  actionSetFiatCoins,
} from './slices/app';
import { actionSetCoinTags } from './slices/coins';
import { actionSetICOListFilters } from './slices/icoList';
import { actionSetLaunchpadsFilters, actionSetLaunchpadsSort } from './slices/launchpads';
import { actionSetPortfolioTrackerHideSmallBalance, actionSetSelectedPortfolioId } from './slices/portfolio';
import { actionSetWatchListData } from './slices/watchList';

/** A record in the form that the store leaves on the device: every field is a text of its own. */
const record = (fields: Record<string, unknown>) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(fields).map(([key, value]) => [key, JSON.stringify(value)])),
  );

/** Waits until an app has read its settings and written them down. */
const settle = async ({ persistor }: Pick<ReturnType<typeof createAppStore>, 'persistor'>) => {
  await new Promise<void>((resolve) => {
    const open = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(open);
    open();
  });
  await persistor.flush();
};
beforeAll(() => settle({ persistor }));

const start = async () => {
  const app = createAppStore();
  await settle(app);
  return app;
};

const defaults = async () => {
  await storage.multiRemove(await storage.getAllKeys());
  return (await start()).store.getState();
};

test('settings of an older version are brought up to date and laid over the initial ones', async () => {
  const { app: initial } = await defaults();
  await storage.setItem(
    'persist:root',
    record({
      app: { schema: { isDark: true }, language: 'ru', isBaseUrlProd: false, defaultLanding: 'TABS_COINS' },
      _persist: { version: 3, rehydrated: true },
    }),
  );

  const { app } = (await start()).store.getState();

  expect(app).toEqual({
    ...initial,
    schema: { isDark: true },
    defaultLanding: 'TABS_COINS',
    fiatCurrency: 'USD',
    language: undefined,
  });
  expect(app.banners).toEqual([]);
});

test('settings of the current version come back as they were', async () => {
  await defaults();
  await storage.setItem(
    'persist:root',
    record({ app: { language: 'ru', isBaseUrlProd: false }, _persist: { version: 9, rehydrated: true } }),
  );
  const stored = await storage.getItem('persist:root');
  jest
    .spyOn(storage, 'getItem')
    .mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 50, stored)));
  expect((await start()).store.getState().app).toMatchObject({ language: 'ru', isBaseUrlProd: false });
});

test.each([
  ['of a later version', record({ app: { language: 'ru' }, _persist: { version: 10, rehydrated: true } })],
  ['that cannot be read', '{"app":'],
  ['that is no record', 'null'],
])('settings %s give way to the initial ones', async (_, stored) => {
  jest.spyOn(console, 'error').mockImplementation();
  const { app: initial } = await defaults();
  await storage.setItem('persist:root', stored);
  expect((await start()).store.getState().app).toEqual(initial);
});

test('settings that cannot be read at one start are there at the next, unless somebody has chosen new ones', async () => {
  await defaults();
  await storage.setItem(
    'persist:root',
    record({ app: { language: 'ru' }, _persist: { version: 9, rehydrated: true } }),
  );
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('Busy'));
  expect((await start()).store.getState().app.language).toBe('ru');

  const startUnread = async (...actions: UnknownAction[]) => {
    const getItem = jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('Locked'));
    const { store, persistor } = await start();
    expect(store.getState().app.language).toBe('en');
    for (const action of actions) store.dispatch(action);
    await persistor.flush();
    getItem.mockRestore();
    return (await start()).store.getState().app;
  };
  expect(await startUnread(actionSetAppLanguage('en'), actionSetAdBanners([]))).toMatchObject({
    language: 'ru',
  });
  expect(await startUnread(actionSetDarkSchema())).toMatchObject({ schema: { isDark: true } });
});

test('of damaged settings the sound ones come back', async () => {
  const { app: initial } = await defaults();
  const damaged = {
    defaultLanding: 'TABS_GONE',
    language: 'constructor',
    currencies: null,
    defaultCoinChart: { type: 'chart' },
    banners: [null],
    schema: 'dark',
  };
  await storage.setItem(
    'persist:root',
    record({ app: { ...damaged, isFontScale: true }, _persist: { version: 9, rehydrated: true } }),
  );
  await storage.setItem(
    'persist:portfolio',
    record({ trackerHideSmallBalance: {}, manualHideSmallBalance: 5 }),
  );

  const { app, portfolio } = (await start()).store.getState();
  expect(app).toEqual({ ...initial, isFontScale: true });
  expect(portfolio).toMatchObject({ trackerHideSmallBalance: 0, manualHideSmallBalance: 5 });
});

test('the next launch finds the settings and the small-balance threshold, and nothing of the user', async () => {
  await defaults();
  const { store, persistor } = await start();
  store.dispatch(actionSetDarkSchema());
  store.dispatch(actionSetPortfolioTrackerHideSmallBalance(5));
  store.dispatch(actionSetSelectedPortfolioId(7));
  store.dispatch(actionSetUserToken('token'));
  await persistor.flush();

  const { app, portfolio, user } = (await start()).store.getState();

  expect(app.schema.isDark).toBe(true);
  expect(portfolio).toMatchObject({ trackerHideSmallBalance: 5, selectedPortfolioId: undefined });
  expect(user.token).toBeUndefined();
});

test('RESET clears what belongs to the user and leaves settings and market data', async () => {
  const initial = await defaults();
  const { store } = await start();
  store.dispatch(actionSetDarkSchema());
  store.dispatch(actionSetCoinTags([{ id: 1, name: 'Meme', slug: 'meme' }]));
  store.dispatch(actionSetUserToken('token'));
  store.dispatch(actionSetPortfolioTrackerHideSmallBalance(5));
  store.dispatch(actionSetWatchListData([]));
  const { app, coins } = store.getState();

  store.dispatch(reset());

  const { user, portfolio, watchList, priceAlert } = initial;
  expect(store.getState()).toEqual({ ...initial, app, coins, user, portfolio, watchList, priceAlert });
  expect(app.schema.isDark).toBe(true);
});

test('each tab of a list keeps a filter and an order of its own', async () => {
  const { icoList, launchpads } = await defaults();
  const { store } = await start();
  const filters = { ...icoList.past.filters, notListed: true };
  const sort = { value: 'total', direction: 'DESC' } as const;
  store.dispatch(actionSetICOListFilters({ entity: 'past', filters }));
  store.dispatch(actionSetLaunchpadsFilters({ type: 'IEO', filter: { tags: ['gaming'] } }));
  store.dispatch(actionSetLaunchpadsSort({ type: 'IEO', sort }));
  expect(store.getState()).toMatchObject({
    icoList: { ...icoList, past: { filters } },
    launchpads: { ...launchpads, IEO: { filter: { tags: ['gaming'] }, sort } },
  });
});

test('the display currency takes the rate of today when it arrives', async () => {
  await defaults();
  const { store } = await start();
  const euro = { key: 'euro', name: 'Euro', symbol: 'EUR', type: 'fiat' } as const;
  store.dispatch(actionSetAppCurrencyFiat({ symbol: 'EUR', price: 1.05 }));
  store.dispatch(actionSetFiatCoins([{ ...euro, price: { USD: 1.2 } }]));
  expect(store.getState().app.currencies.fiat).toEqual({ symbol: 'EUR', price: 1.2 });
  store.dispatch(actionSetFiatCoins([]));
  expect(store.getState().app.currencies.fiat.price).toBe(1.2);
});
