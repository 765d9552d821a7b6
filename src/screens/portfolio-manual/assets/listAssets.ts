import type { EnumPeriod, TSortDirection } from '@/core/enums';
import { dropDust, getPercentChange, getPrice } from '@/core/format';
import type { TPortfolioManual, TPortfolioManualCoin, TPortfolioManualHolding } from '@/core/records';
import { orderByFunctions } from '@/core/sorting';

import { DOLLAR } from '../currencies';

export type Asset = { coin: TPortfolioManualCoin; holding: TPortfolioManualHolding };

export type AssetSort = { value: 'name' | 'price' | 'holding' | 'profit'; direction: TSortDirection };

type View = {
  sort: AssetSort;
  /** Sorting by price goes by the change over this period. */
  period: EnumPeriod;
  /** Assets worth less than this many dollars are left out. */
  threshold: number;
};

/** The holdings whose coins are known, as the table shows them. */
export function listAssets(
  holdings: TPortfolioManual['holdings'] = {},
  coins: readonly TPortfolioManualCoin[] = [],
  { sort, period, threshold }: View,
): Asset[] {
  const assets = coins.flatMap((coin) => {
    const holding = holdings[coin.key];
    return holding ? [{ coin, holding }] : [];
  });
  const shown = threshold > 0 ? assets.filter((asset) => valueOf(asset) >= threshold) : assets;

  return orderByFunctions(shown, [(asset) => rankOf(asset, sort.value, period)], [sort.direction]);
}

const valueOf = ({ coin, holding }: Asset) => dropDust(holding.quantity * (getPrice(coin) ?? 0));

/** Undefined for what nobody knows, which comes last either way. */
function rankOf(asset: Asset, key: AssetSort['value'], period: EnumPeriod) {
  if (key === 'name') return asset.coin.name.toUpperCase();
  if (key === 'price') return asset.coin.key === DOLLAR ? 0 : getPercentChange(asset.coin, period, 'USD');
  return key === 'profit' ? asset.holding.profit?.usd : valueOf(asset);
}
