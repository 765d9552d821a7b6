import { convertEnumPeriodToGQL, EnumPeriod, EnumPeriodGQL } from '@/core/enums';
import { formatPercent, getPercentChange, NOT_AVAILABLE, type PricedWithHistory } from '@/core/format';
import type { TCoinListItem } from '@/core/records';

type CoinWithChanges = PricedWithHistory & Pick<TCoinListItem, 'changePercent'>;

export interface PercentChangeQuestion {
  coin?: CoinWithChanges | null;
  period?: EnumPeriod;
  /** The code of the currency that the coin is measured in. */
  currency?: string;
  /** The change, where the caller knows it; 0 counts as unknown, and the coin's own data answers. */
  value?: number | string | null;
}

/** The change of a coin's price in percent; a text when there is no number to show. */
export function findPercentChange({ coin, period, currency, value }: PercentChangeQuestion): number | string {
  if (coin?.symbol && coin.symbol === currency) return 0;
  if (value) return typeof value === 'number' ? formatPercent(value) : value;

  const change = period && (findListedChange(coin, period) ?? getPercentChange(coin, period, 'USD'));
  return typeof change === 'number' ? formatPercent(change) : NOT_AVAILABLE;
}

function findListedChange(coin: CoinWithChanges | null | undefined, period: EnumPeriod) {
  const changes = coin?.changePercent;
  if (!Array.isArray(changes)) return undefined;

  const code = convertEnumPeriodToGQL(period);
  // `convertEnumPeriodToGQL` gives the year's code for periods that have none, but the year's change isn't theirs.
  if (code === EnumPeriodGQL.Y1 && period !== EnumPeriod['1Y']) return undefined;
  const entry = changes.find((change) => change.period === code);
  return typeof entry?.changePercent === 'number' ? entry.changePercent : undefined;
}
