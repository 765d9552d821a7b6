import { hasActiveFilter } from '@/components/filters/hasActiveFilter';
import { ExchangeType } from '@/core/enums';
import type { TCoinTickersQuery } from '@/core/records';
import { initFilterParam, type TRange } from '@/core/store';

/** Which of a coin's markets are shown. Empty lists and open ranges leave all of them. */
export type TCoinMarketsFilters = {
  exchangeType: ExchangeType;
  exchanges: string[];
  /** The keys of the coins that the markets are priced in. */
  pairs: string[];
  volume: TRange;
  spread: TRange;
};

export const initialMarketsFilters: TCoinMarketsFilters = {
  exchangeType: ExchangeType.SPOT,
  exchanges: [],
  pairs: [],
  volume: initFilterParam,
  spread: initFilterParam,
};

/** How the service is asked for a kind of market. */
export function marketTypeOf(exchangeType: ExchangeType): Pick<TCoinTickersQuery, 'type' | 'exchangeTypes'> {
  if (exchangeType === ExchangeType.FUTURES) return { type: 'futures' };
  if (exchangeType === ExchangeType.DEX) return { type: 'spot', exchangeTypes: 'dex' };
  if (exchangeType === ExchangeType.CEX) return { type: 'spot', exchangeTypes: 'cex' };
  return { type: 'spot' };
}

/** The filters as request fields; what isn't set has none. */
export function toTickersQuery({ exchangeType, exchanges, pairs, volume, spread }: TCoinMarketsFilters) {
  return {
    ...marketTypeOf(exchangeType),
    spreadPercentFrom: spread.from || undefined,
    spreadPercentTo: spread.to || undefined,
    volumeUSD24hFrom: volume.from || undefined,
    volumeUSD24hTo: volume.to || undefined,
    quoteCoinKeys: pairs.length ? pairs : undefined,
    exchangeKeys: exchanges.length ? exchanges : undefined,
  };
}

export const hasMarketsFilters = (filters: TCoinMarketsFilters) =>
  filters.exchangeType !== ExchangeType.SPOT ||
  hasActiveFilter({ ...toTickersQuery(filters), type: undefined });
