import { waitFor } from '@testing-library/react-native';

import { ApiService } from '@/api';
import { AsyncStorageKeys } from '@/core/enums';
import { actionSetSelectedWatchListID, actionSetUserToken, reset, store } from '@/core/store';
import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';

import { Container } from './container';
import { Draft } from './Draft';
import { startLocalService } from './testing/localService';
import { WatchListController } from './WatchListController';

jest.mock('@/platform/alert');

const color = '#3B6CCE';

let service: Awaited<ReturnType<typeof startLocalService>>;
let watchLists: WatchListController;

const state = () => store.getState().watchList;
const shownCoins = () => state().selectedWatchListCoins?.map(({ key }) => key);
const names = () => state().data.map(({ name }) => name);

beforeAll(async () => {
  service = await startLocalService();
});
afterAll(() => service.close());

beforeEach(async () => {
  jest.clearAllMocks();
  await storage.removeItem(AsyncStorageKeys.WatchListSelectedId);
  store.dispatch(reset());
  store.dispatch(actionSetUserToken(await service.newUser()));
  watchLists = new Container().get(WatchListController);
});

/** Two lists: A with bitcoin, B with ethereum, which is selected. */
async function makeTwoLists() {
  const a = await watchLists.createWatchList({ name: 'A', color });
  await watchLists.toggleCoinToWatchList('bitcoin');
  const b = await watchLists.createWatchList({ name: 'B', color });
  await watchLists.toggleCoinToWatchList('ethereum');
  return { a: a?.id ?? 0, b: b?.id ?? 0 };
}

test('a first star makes a list, shows the coin in it and remembers the list; a second one takes it out', async () => {
  await watchLists.toggleCoinToWatchList('bitcoin');
  expect(state().data).toMatchObject([{ name: 'Default', coins: [{ key: 'bitcoin' }] }]);
  expect(shownCoins()).toEqual(['bitcoin']);
  const id = state().data[0]?.id;
  expect(await storage.getItem(AsyncStorageKeys.WatchListSelectedId)).toBe(String(id));

  await watchLists.toggleCoinToWatchList('bitcoin', id);
  expect(state().data[0]?.coins).toEqual([]);
  await watchLists.setCoinsToWatchList({ add: ['solana', 'dogecoin'], remove: [] });
  expect(shownCoins()).toEqual(['solana', 'dogecoin']);
});

test('what was added is known also when the removal after it fails', async () => {
  await watchLists.toggleCoinToWatchList('bitcoin');
  service.answer('DELETE v0/user/watchlist', 500, {});
  await expect(watchLists.setCoinsToWatchList({ add: ['solana'], remove: ['bitcoin'] })).rejects.toThrow();
  await waitFor(() => expect(shownCoins()).toEqual(['bitcoin', 'solana']));
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('lists show what was done to them though its reply was lost', async () => {
  const { a } = await makeTwoLists();
  service.loseReply('DELETE v0/user/watchlist');
  await expect(watchLists.deleteWatchList(a)).rejects.toThrow();
  await waitFor(() => expect(names()).toEqual(['B']));
  const draft = new Draft();
  service.loseReply('POST v0/user/watchlist');
  await expect(watchLists.createWatchList({ name: 'C', color }, draft)).rejects.toThrow();
  await waitFor(() => expect(names()).toEqual(['B', 'C']));
  await watchLists.createWatchList({ name: 'D', color }, draft);
  expect(names()).toEqual(['B', 'D']);
});

test('a list that another phone has filled under the same name is left alone', async () => {
  const api = new ApiService();
  const { token = '' } = store.getState().user;
  await watchLists.getWatchLists();
  const { id } = await api.createWatchListCoins(token, 'A', color);
  await api.addCoinToWatchList(token, id, ['bitcoin']);
  const draft = new Draft();
  service.answer('POST v0/user/watchlist', 500, {});
  await expect(watchLists.createWatchList({ name: 'A', color }, draft)).rejects.toThrow();
  await watchLists.createWatchList({ name: 'B', color }, draft);
  await watchLists.getWatchLists();
  expect(names()).toEqual(['A', 'B']);
});

test('a coin that was saved is not called a failure when only the lists cannot be read again', async () => {
  const { a } = await makeTwoLists();
  service.answer('GET v0/user/watchlists', 500, {});
  await watchLists.toggleCoinToWatchList('solana', a);
  service.answer('GET v0/user/watchlists', 500, {});
  await watchLists.setCoinsToWatchList({ add: ['dogecoin'], remove: ['bitcoin'] }, a);
  expect(state().data[0]?.coins).toEqual([{ key: 'solana' }, { key: 'dogecoin' }]);
  expect(showAlert).not.toHaveBeenCalled();
});

test.each(['before', 'after'])(
  'coins come also when only the lists that came with the user are known, %s the others failed',
  async (moment) => {
    await makeTwoLists();
    const { data } = state();
    const { token = '' } = store.getState().user;
    store.dispatch(reset());
    store.dispatch(actionSetUserToken(token));
    if (moment === 'before') await watchLists.setWatchListsData(data);
    service.answer('GET v0/user/watchlists', 500, {});
    await expect(watchLists.getWatchLists()).rejects.toThrow();
    if (moment === 'after') await watchLists.setWatchListsData(data);
    await waitFor(() => expect(shownCoins()).toEqual(['ethereum']));
  },
);

test('a star that is quicker than the lists goes into the one that there is, and stays there', async () => {
  await watchLists.createWatchList({ name: 'Default', color });
  for (const already of [[], ['bitcoin']]) {
    expect(state().data[0]?.coins.map(({ key }) => key)).toEqual(already);
    const { token = '' } = store.getState().user;
    store.dispatch(reset());
    store.dispatch(actionSetUserToken(token));
    await watchLists.toggleCoinToWatchList('bitcoin', undefined, undefined, true);
    expect(state().data).toMatchObject([{ name: 'Default', coins: [{ key: 'bitcoin' }] }]);
  }
});

test('a list that comes without coins is an empty one', async () => {
  service.answer('GET v0/user/watchlists', 200, [{ id: 7, name: 'A', coins: null }]);
  expect(await watchLists.findWatchLists()).toEqual([{ id: 7, name: 'A', coins: [] }]);
});

test('a list is renamed whatever the reply lacks', async () => {
  const { b } = await makeTwoLists();
  service.answer(`PATCH v0/user/watchlist/${b}`, 200, { data: { name: 'Better' } });
  await watchLists.renameWatchList({ id: b, name: 'Better', color });
  expect(state().data[1]).toMatchObject({ id: b, name: 'Better', coins: [{ key: 'ethereum' }] });
});

test('renaming keeps the coins, and deleting the selected list selects the first that remains', async () => {
  const { a, b } = await makeTwoLists();
  await watchLists.renameWatchList({ id: b, name: 'Better', color });
  expect(state().data[1]).toMatchObject({ name: 'Better', coins: [{ key: 'ethereum' }] });
  await watchLists.deleteWatchList(b);
  await waitFor(() => expect(shownCoins()).toEqual(['bitcoin']));
  expect(state().selectedWatchListId).toBe(a);
});

test('coins stay until newer ones come, also when none come, but not when removed or under another list', async () => {
  const { a, b } = await makeTwoLists();
  const loading = service.hold(`GET v0/user/watchlist/${b}/coins`);
  const renewing = watchLists.getWatchListsCoins();
  await loading.arrived;
  expect(shownCoins()).toEqual(['ethereum']);
  loading.letGo();
  await renewing;
  service.answer(`GET v0/user/watchlist/${b}/coins`, 500, {});
  await watchLists.getWatchListsCoins();
  expect(shownCoins()).toEqual(['ethereum']);

  const reloading = service.hold('GET v0/user/watchlists');
  const removing = watchLists.toggleCoinToWatchList('ethereum');
  await reloading.arrived;
  expect(shownCoins()).toEqual([]);
  reloading.letGo();
  await removing;

  service.answer(`GET v0/user/watchlist/${a}/coins`, 500, {});
  await watchLists.setSelectedWatchList(a);
  expect(shownCoins()).toBeUndefined();
  expect(state().selectedWatchListCoinsIsFailed).toBe(true);
});

test('coins that come late do not show under the list selected since, nor is their list remembered', async () => {
  const { a, b } = await makeTwoLists();
  const loading = service.hold(`GET v0/user/watchlist/${a}/coins`);
  const selectingA = watchLists.setSelectedWatchList(a);
  await loading.arrived;
  expect(state().selectedWatchListCoinsIsLoading).toBe(true);
  await watchLists.setSelectedWatchList(b);
  loading.letGo();
  await selectingA;
  expect(shownCoins()).toEqual(['ethereum']);
  expect(state().selectedWatchListCoinsIsLoading).toBe(false);

  // The next start.
  const { token = '' } = store.getState().user;
  store.dispatch(reset());
  store.dispatch(actionSetUserToken(token));
  await watchLists.getWatchLists();
  expect(state().selectedWatchListId).toBe(b);
});

test('two deletions at once both last', async () => {
  const { a, b } = await makeTwoLists();
  await watchLists.createWatchList({ name: 'C', color });
  const slow = service.hold(`DELETE v0/user/watchlist/${a}`);
  const deletingA = watchLists.deleteWatchList(a);
  await slow.arrived;
  await watchLists.deleteWatchList(b);
  slow.letGo();
  await deletingA;
  expect(names()).toEqual(['C']);
});

test('a selected list that was deleted elsewhere gives way to one that exists', async () => {
  const { a } = await makeTwoLists();
  await storage.removeItem(AsyncStorageKeys.WatchListSelectedId);
  store.dispatch(actionSetSelectedWatchListID(-1));
  await watchLists.getWatchLists();
  await waitFor(() => expect(shownCoins()).toEqual(['bitcoin']));
  expect(state().selectedWatchListId).toBe(a);

  // Deleted while its coins were on show.
  const { token = '' } = store.getState().user;
  await new ApiService().deleteWatchList(token, a);
  await watchLists.renewWatchLists();
  await waitFor(() => expect(shownCoins()).toEqual(['ethereum']));
  expect(names()).toEqual(['B']);
});

test('a failure inside another operation is told once', async () => {
  service.answer('POST v0/user/watchlist', 400, { statusCode: 400, message: 'Not now' });
  await expect(watchLists.toggleCoinToWatchList('bitcoin')).rejects.toThrow();
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Error', 'Not now']]);
});

test('the default list takes the coins that it lacks, and is made only when the loaded lists have none', async () => {
  const addedCoins = () =>
    service.sent.filter(({ call }) => call.includes('/addCoins')).map(({ body }) => body);
  await watchLists.createWatchList({ name: 'A', color });
  await watchLists.addCoinsToDefaultWatchList(['bitcoin', 'ethereum']);
  await waitFor(() => expect(state().data[1]?.coins).toHaveLength(2));

  // As after a sign-in whose lists are still on their way.
  const { token = '' } = store.getState().user;
  store.dispatch(reset());
  store.dispatch(actionSetUserToken(token));
  await watchLists.addCoinsToDefaultWatchList(['ethereum', 'solana']);
  await waitFor(() => expect(state().data[1]?.coins).toHaveLength(3));
  expect(names()).toEqual(['A', 'Default']);
  expect(addedCoins().at(-1)).toEqual({ coinKeys: ['solana'] });

  const { length } = addedCoins();
  await watchLists.addCoinsToDefaultWatchList(['bitcoin']);
  expect(addedCoins()).toHaveLength(length);
});
