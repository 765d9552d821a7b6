import { formatPrice } from '@/core/format';
import type { TPortfolioTrackerTransaction } from '@/core/records';

type Part = Pick<TPortfolioTrackerTransaction, 'coin' | 'price'>;

/** What one coin of a swap cost in the other: "1.00 ETH = 3,000 USDC", or the other way round. */
export function describeRate([first, ...others]: readonly Part[], isTurned: boolean): string | undefined {
  const priced = others.filter(({ coin, price }) => coin && price);
  // Two coins may share a symbol, such as a bridged one and its original; a rate says more between different ones.
  const second = priced.find(({ coin }) => coin?.symbol !== first?.coin?.symbol) ?? priced[0];
  if (!first?.coin || !second?.coin) return undefined;
  const [one, other] = isTurned ? [second, first] : [first, second];
  return `1.00 ${one.coin?.symbol} = ${formatPrice(one.price / other.price)} ${other.coin?.symbol}`;
}
