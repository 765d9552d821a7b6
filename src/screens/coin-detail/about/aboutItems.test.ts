import type { TCoinDetail } from '@/core/records';

import { contractItems, linkItems, tagItems } from './aboutItems';

const coin: TCoinDetail = {
  key: 'coin',
  name: 'Coin',
  type: 'leveraged-token',
  category: 'Chain',
  tagIds: [2, 9, 1],
  tokens: [{ platformName: 'Chain', address: '0x1' }, { platformName: 'Planned' }],
  links: [
    { type: 'explorer', value: 'a' },
    { type: 'referral', value: 'b' },
    { type: 'explorer', value: 'c' },
  ],
};
const tags = [
  { id: 1, name: 'Chain', slug: 'chain' },
  { id: 2, name: 'Games', slug: 'games' },
];
const texts = (items: { text: string }[]) => items.map(({ text }) => text);

test('a platform with a contract stands among the contracts and nowhere else', () => {
  const platforms = [{ id: 1, name: 'Chain', tokenPlatformName: 'Chain', images: { x60: 'icon' } }];
  expect(contractItems(coin, platforms)).toEqual([{ text: 'Chain', icon: 'icon' }]);
  expect(texts(tagItems(coin, tags))).toEqual(['Leveraged-token', 'Planned', 'Games']);
});

test('a coin tells only what it has', () => {
  const bare: TCoinDetail = { key: 'bare', name: 'Bare', type: 'no-token' };
  expect([tagItems(bare, tags), contractItems(bare, []), linkItems(bare)]).toEqual([[], [], []]);
  expect(texts(linkItems(coin))).toEqual(['Explorer', 'Explorer']);
});
