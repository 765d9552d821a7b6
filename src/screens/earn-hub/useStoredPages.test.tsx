import { act, renderHook } from '@testing-library/react-native';

import type { TShopItem } from '@/core/records';
import { actionResetGamificationData, actionSetShopItemsData, store, useAppSelector } from '@/core/store';
import { AppData } from '@/hooks/testing/AppData';

import { useStoredPages } from './useStoredPages';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));

/** Thirty rewards, of which every fifth is cheap. */
const shop = Array.from({ length: 30 }, (_, id): TShopItem => {
  return { id, slug: `${id}`, title: `${id}`, amount: id % 5 ? 100 : 1 };
});

let answer: (skip: number) => TShopItem[];
const load = jest.fn(async ({ skip, isAnew }: { skip: number; isAnew: boolean }) => {
  store.dispatch(actionSetShopItemsData({ data: answer(skip), total: 30, limit: 12, skip, isAnew }));
});
const skips = () => load.mock.calls.map(([{ skip }]) => skip);

beforeEach(() => {
  load.mockClear();
  answer = (skip) => shop.slice(skip, skip + 12);
  store.dispatch(actionResetGamificationData());
});

async function open(isKept: (item: TShopItem) => boolean) {
  const usePages = () => {
    const page = useAppSelector(({ gamification }) => gamification.shopItemsData);
    return useStoredPages({ page, shown: page.data.filter(isKept), load }).rows;
  };
  const { result } = renderHook(usePages, { wrapper: AppData });
  await act(async () => {});
  return result;
}

test('further pages come at the end of the list, and a pull begins it anew', async () => {
  const rows = await open(() => true);
  expect(rows.current.data).toHaveLength(12);
  await act(async () => rows.current.listProps?.onEndReached?.());
  expect(rows.current.data).toHaveLength(24);
  await act(() => rows.current.refresh());
  expect(rows.current.data).toHaveLength(12);
  expect(skips()).toEqual([0, 12, 0]);

  // Another tab that shows the same list may have begun it anew.
  for (const length of [24, 12, 24, 30]) {
    if (length === 12) await act(() => load({ skip: 0, isAnew: true }));
    else await act(async () => rows.current.listProps?.onEndReached?.());
    expect(rows.current.data).toHaveLength(length);
  }
});

test('a filter that leaves little goes on until all is known', async () => {
  const rows = await open(({ amount }) => amount === 1);
  expect(rows.current.data).toHaveLength(6);
  expect(skips()).toEqual([0, 12, 24]);
});

test('a service that counts more than it has is not asked for ever', async () => {
  answer = (skip) => shop.slice(0, 5).slice(skip);
  const rows = await open(() => true);
  expect(rows.current).toMatchObject({ data: { length: 5 }, isLoading: false });
  expect(skips()).toEqual([0, 5]);
});

test('a page that fails is not asked for by itself, but again when somebody tries', async () => {
  load.mockRejectedValueOnce(new Error('offline'));
  const rows = await open(() => true);
  expect(rows.current).toMatchObject({ data: [], isFailed: true, isLoading: false });
  await act(() => rows.current.refresh());
  expect(rows.current).toMatchObject({ data: { length: 12 }, isFailed: false });
  expect(load).toHaveBeenCalledTimes(2);
});
