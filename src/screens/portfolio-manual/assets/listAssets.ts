import { TSortDirection, type EnumPeriod } from '@/core/enums';
import { dropDust, getPercentChange, getPrice } from '@/core/format';
import type { TPortfolioManual, TPortfolioManualCoin, TPortfolioManualHolding } from '@/core/records';

export type Asset = { coin: TPortfolioManualCoin; holding: TPortfolioManualHolding };

export type AssetSort = { value: 'name' | 'price' | 'holding' | 'profit'; direction: TSortDirection };

type View = {
  sort: AssetSort;
  /** Of the change that sorting by price goes by. */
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

  const down = sort.direction === TSortDirection.DESC ? 1 : -1;
  return shown
    .map((asset) => ({ asset, rank: rankOf(asset, sort.value, period) }))
    .sort((a, b) => down * (Number(a.rank < b.rank) - Number(a.rank > b.rank)))
    .map(({ asset }) => asset);
}

const valueOf = ({ coin, holding }: Asset) => dropDust(holding.quantity * (getPrice(coin) ?? 0));

function rankOf(asset: Asset, key: AssetSort['value'], period: EnumPeriod): string | number {
  if (key === 'name') return asset.coin.name.toUpperCase();
  if (key === 'price') return getPercentChange(asset.coin, period, 'USD') ?? 0;
  return key === 'profit' ? (asset.holding.profit?.usd ?? 0) : valueOf(asset);
}
