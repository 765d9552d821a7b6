import { formatPrice } from '@/core/format/numbers';
import { getCoinsResult, prepareCoinSearch, type SearchableCoin } from '@/core/search/coinSearch';

import type { Computations } from './computations';

const QUERIES = ['bitcoin', 'ethereum', 'usd', 'wrapped', 'solana', 'zz'];
const PRICES = 20_000;
const ROUNDS = 9;

/** The median of several rounds: a slowed processor stands still now and then, whatever runs on it. */
function timeOf(work: () => void) {
  const times = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return times.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? NaN;
}

/** Runs in the page, which shows the service's compact coin list as text. */
function measureComputations(): Computations {
  const coins: SearchableCoin[] = JSON.parse(document.body.textContent ?? '[]');
  prepareCoinSearch(coins);
  const letters = QUERIES.flatMap((word) => [...word].map((_, index) => word.slice(0, index + 1)));
  const costs = letters.map((text) => timeOf(() => getCoinsResult(text, coins, 50)));

  const prices = Array.from({ length: PRICES }, (_, index) => (index * 7919) % 100_000);
  const formatter = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });
  const perPrice = (format: (price: number) => string) =>
    (timeOf(() => prices.forEach(format)) * 1000) / PRICES;
  return {
    letter: Math.max(...costs),
    formatPrice: perPrice((price) => formatPrice(price, { preSymbol: '$' })),
    intl: perPrice((price) => formatter.format(price)),
  };
}

Object.assign(window, { measureComputations });
