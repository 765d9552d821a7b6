import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { DedupingIntervals } from '@/core/constants';
import { ExchangeType } from '@/core/enums';
import { useLoaded } from '@/hooks/useLoaded';

import { useCoinDetail } from '../CoinDetailContext';
import { marketTypeOf } from './marketsFilters';

/** What the coin's markets of a kind can be narrowed to: on these exchanges, or on all of them. */
export function useMarketOptions(exchangeType: ExchangeType, exchanges: readonly string[] = []) {
  const controller = useController(CoinDetailController);
  const { key = '' } = useCoinDetail();

  return useLoaded(
    key ? ['ticker-filters', key, exchangeType, exchanges] : undefined,
    () =>
      controller.getTickersByCoinFilters({
        key,
        query: {
          // Unlike the list of markets, the options want both kinds named.
          ...(exchangeType === ExchangeType.SPOT && { exchangeTypes: 'dex,cex' }),
          ...marketTypeOf(exchangeType),
          exchangeKeys: exchanges.join(',') || undefined,
        },
      }),
    { keepFor: DedupingIntervals.EXTRA_LONG },
  );
}
