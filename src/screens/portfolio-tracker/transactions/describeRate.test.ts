import { describeRate } from './describeRate';

const part = (key: string, symbol: string, price: number) => ({ coin: { key, name: key, symbol }, price });
const eth = part('eth', 'ETH', 3000);
const usdc = part('usdc', 'USDC', 1);

test.each([
  ['two coins', [eth, usdc], false, '1.00 ETH = 3,000 USDC'],
  ['the other way round', [eth, usdc], true, '1.00 USDC = 0.000333 ETH'],
  [
    'the third coin has another symbol',
    [usdc, part('bridged', 'USDC', 1), eth],
    true,
    '1.00 ETH = 3,000 USDC',
  ],
  ['both have the same symbol', [usdc, part('bridged', 'USDC', 1)], false, '1.00 USDC = 1.00 USDC'],
  ['an unknown token lies between', [eth, { price: 0 }, usdc], false, '1.00 ETH = 3,000 USDC'],
  ['nothing to compare with', [eth, { price: 0 }], false, undefined],
])('%s', (_, parts, isTurned, text) => expect(describeRate(parts, isTurned)).toBe(text));
