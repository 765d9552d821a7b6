import type { TCoinListItem } from '@/core/records';

import { findCoins } from './findCoins';

it.each([
  ['sol', 'solana, solvent'],
  ['SOLA', 'solana'],
  ['ENT ', 'solvent'],
  ['  ', 'solana, solvent, tron'],
])('%p finds %p', (text, found) => {
  const coins: TCoinListItem[] = [
    { key: 'solana', name: 'Solana', symbol: 'SOL' },
    { key: 'solvent', name: 'Solvent' },
    { key: 'tron', name: 'TRON', symbol: 'TRX' },
  ];
  expect(
    findCoins(coins, text)
      .map(({ key }) => key)
      .join(', '),
  ).toBe(found);
});
