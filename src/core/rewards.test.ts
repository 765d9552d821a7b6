import { EnumFilterButton } from './enums';
import type { TShopItem } from './records';
import { availableFirst, filterRewards, isRewardAvailable, isRewardGone } from './rewards';

const now = new Date();
const inDays = (days: number) => new Date(now.getTime() + days * 24 * 60 * 60 * 1000).toISOString();
const item = (slug: string, fields: Partial<TShopItem>): TShopItem => ({
  id: slug,
  slug,
  title: slug,
  amount: 100,
  questType: 'firstComeFirstServed',
  ...fields,
});

const shop = [
  item('codes', { availablePromoCodes: '3' }),
  item('sold out', { availablePromoCodes: '0' }),
  item('too dear', { availablePromoCodes: 3, amount: 101 }),
  item('ended with codes', { availablePromoCodes: 3, endTime: inDays(-1) }),
  item('unreadable end', { availablePromoCodes: 3, endTime: 'soon' }),
  item('raffle', { questType: 'lottery', endTime: inDays(1) }),
  item('drawn raffle', { questType: 'lottery', endTime: inDays(-1) }),
  item('raffle without a date', { questType: 'lottery' }),
];
const titles = (items: TShopItem[]) => items.map(({ title }) => title);
const shown = (filterBy: EnumFilterButton) => titles(filterRewards(shop, filterBy, 100, now));

test('each filter of the shop keeps what its name promises', () => {
  expect(shown('all')).toEqual(titles(shop));
  expect(shown('active')).toEqual(['codes', 'too dear', 'raffle']);
  expect(shown('available')).toEqual(['codes', 'raffle']);
  expect(shown('unavailable')).toEqual([
    'sold out',
    'too dear',
    'ended with codes',
    'unreadable end',
    'drawn raffle',
  ]);
  expect(titles(shop.filter((one) => isRewardGone(one, now)))).toEqual(
    shown('unavailable').filter((name) => name !== 'too dear'),
  );
});

test('what the balance covers exactly can be taken, and stands first', () => {
  expect(isRewardAvailable(item('codes', { availablePromoCodes: 1 }), 99, now)).toBe(false);
  expect(titles(availableFirst(shop, 100, now)).slice(0, 3)).toEqual(['codes', 'raffle', 'sold out']);
});
