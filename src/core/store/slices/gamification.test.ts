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
const page = (skip: number, total: number, ...data: TShopItem[]) => ({ data, skip, total, limit: 2 });
const titles = ({ data }: { data: TShopItem[] }) => data.map(({ title }) => title);
const empty = gamificationReducer(undefined, { type: 'start' });

const cap = item(1, 'Cap');
const mug = item(2, 'Mug');
const pin = item(3, 'Pin');
const bag = item(4, 'Bag');
const held = [page(0, 4, cap, mug), page(2, 4, pin, bag)]
  .map(actionSetShopItemsData)
  .reduce(gamificationReducer, empty);

test.each([
  [
    'shows what changed and keeps further pages',
    page(0, 4, cap, item(2, 'Mug, sold')),
    'Cap,Mug, sold,Pin,Bag',
  ],
  ['puts what is new in its place', page(0, 5, item(5, 'Hat'), cap), 'Hat,Cap,Mug,Pin,Bag'],
  ['drops what was withdrawn', page(0, 3, cap, pin), 'Cap,Pin,Bag'],
  ['ends the list where the service does', page(0, 2, cap, mug), 'Cap,Mug'],
  ['begins anew when it meets nothing that is held', page(0, 9, item(8, 'Tie'), item(9, 'Sock')), 'Tie,Sock'],
  ['repeats nothing that has moved to it', page(4, 6, mug, item(6, 'Key')), 'Cap,Pin,Bag,Mug,Key'],
  ['leaves no gap', page(6, 8, item(7, 'Cup')), 'Cap,Mug,Pin,Bag'],
  ['takes the place of all after a pull', { ...page(0, 4, cap, mug), isAnew: true }, 'Cap,Mug'],
])('a page %s', (_, received, shown) => {
  const { shopItemsData } = gamificationReducer(held, actionSetShopItemsData(received));
  expect(titles(shopItemsData).join()).toBe(shown);
  expect(shopItemsData).toMatchObject({ total: received.total, skip: received.skip });
});

test('own rewards stand newest first and stay when another page comes anew', () => {
  const may = item(1, 'May', '2026-05-01');
  const april = item(2, 'April', '2026-04-01');
  const june = item(3, 'June', '2026-06-01');
  const july = item(4, 'July', '2026-07-01');
  const steps = [
    [page(0, 3, may), 'May'],
    [page(2, 3, june), 'May'],
    [page(1, 3, april, june), 'June,May,April'],
    [page(0, 4, july, april), 'July,June,May,April'],
    [page(0, 2, june, april), 'June,April'],
    [{ ...page(0, 2, april), isAnew: true }, 'April'],
  ] as const;
  let state = empty;
  for (const [received, shown] of steps) {
    state = gamificationReducer(state, actionSetMyShopItems(received));
    expect(titles(state.myShopItemsData).join()).toBe(shown);
  }
  expect(gamificationReducer(state, actionResetGamificationData())).toEqual(empty);
});
