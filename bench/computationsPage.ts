import { formatPrice } from '@/core/format/numbers';
import type { TGlobalSearchData } from '@/core/records';
import { prepareGlobalSearch, searchGlobally } from '@/core/search/globalSearch';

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

/** Runs in the page, which shows the service's search index as text. */
function measureComputations(): Computations {
  const index: TGlobalSearchData = JSON.parse(document.body.textContent ?? '{}');
  prepareGlobalSearch(index);
  const letters = QUERIES.flatMap((word) => [...word].map((_, last) => word.slice(0, last + 1)));
  const costs = letters.map((text) => timeOf(() => searchGlobally(text, index)));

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
