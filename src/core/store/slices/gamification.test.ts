import type { TShopItem } from '@/core/records';
import {
  actionResetGamificationData,
  actionSetMyShopItems,
  actionSetShopItemsData,
  gamificationReducer,
} from './gamification';

const item = (id: number, title: string, createdAt?: string): TShopItem => ({
  id,
  title,
  createdAt,
  slug: `reward-${id}`,
  amount: 10,
});
const page = (skip: number, ...data: TShopItem[]) => ({ data, skip, total: data.length + skip, limit: 2 });
const titles = ({ data }: { data: TShopItem[] }) => data.map(({ title }) => title);
const empty = gamificationReducer(undefined, { type: 'start' });

test('further pages add the items that are new, and the first page replaces the list', () => {
  const first = gamificationReducer(empty, actionSetShopItemsData(page(0, item(1, 'Cap'), item(2, 'Mug'))));
  const second = gamificationReducer(
    first,
    actionSetShopItemsData(page(2, item(2, 'Mug, sold'), item(3, 'Pin'))),
  );
  expect(titles(second.shopItemsData)).toEqual(['Cap', 'Mug', 'Pin']);
  expect(second.shopItemsData).toMatchObject({ total: 4, skip: 2 });

  const refreshed = gamificationReducer(second, actionSetShopItemsData(page(0, item(2, 'Mug, sold'))));
  expect(titles(refreshed.shopItemsData)).toEqual(['Mug, sold']);
  expect(gamificationReducer(refreshed, actionResetGamificationData())).toEqual(empty);
});

test('own rewards stand newest first, whatever page they came with', () => {
  const first = gamificationReducer(empty, actionSetMyShopItems(page(0, item(1, 'May', '2026-05-01'))));
  const second = gamificationReducer(
    first,
    actionSetMyShopItems(page(1, item(2, 'April', '2026-04-01'), item(3, 'June', '2026-06-01'))),
  );
  expect(titles(second.myShopItemsData)).toEqual(['June', 'May', 'April']);
});
