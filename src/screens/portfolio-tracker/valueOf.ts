import { getPrice } from '@/core/format';
import type { TPortfolioTrackerHolding } from '@/core/records';

/** In US dollars; a coin without a price counts as nothing. */
export const valueOf = ({ quantity, coin }: Pick<TPortfolioTrackerHolding, 'quantity' | 'coin'>) =>
  (quantity || 0) * (getPrice(coin) ?? 0);
