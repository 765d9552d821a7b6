import { useState, type PropsWithChildren } from 'react';

import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';

import { CoinDetailContext } from './CoinDetailContext';
import { initialMarketsFilters } from './markets/marketsFilters';
import { useCoinRecords } from './useCoinRecords';

/** One coin, shared by all screens below. Without a key it stays empty and asks for nothing. */
export function CoinDetailProvider({ coinKey, children }: PropsWithChildren<{ coinKey?: string }>) {
  // The stack may be handed other parameters later; it stays with its coin.
  const [key] = useState(coinKey);
  const { coin, parts, missing, areRoundsLoading, refresh, renew } = useCoinRecords(key);
  const [marketsFilters, setMarketsFilters] = useState(initialMarketsFilters);
  const [isChartVisible, setIsChartVisible] = useState(false);

  const showChart = () => {
    if (coin.data) analyticsLogEvent(EnumAnalyticsEventType.COIN_DETAIL_FULL_CHART_CLICK, [coin.data.key]);
    setIsChartVisible(true);
  };

  return (
    <CoinDetailContext
      value={{
        ...parts,
        key,
        coin,
        data: coin.data,
        missing,
        areRoundsLoading,
        updateCoinInfo: refresh,
        renew,
        markets: { filters: marketsFilters },
        onSetFilters: setMarketsFilters,
        modalTW: { visible: isChartVisible, show: showChart, hide: () => setIsChartVisible(false) },
      }}
    >
      {children}
    </CoinDetailContext>
  );
}
