import { useRef, useState, type PropsWithChildren } from 'react';

import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';

import { CoinDetailContext, type CoinRecords } from './CoinDetailContext';
import { initialMarketsFilters } from './markets/marketsFilters';

/** One coin, shared by all screens below. Without a key it stays empty and asks for nothing. */
export function CoinDetailProvider({ coinKey, children }: PropsWithChildren<{ coinKey?: string }>) {
  const controller = useController(CoinDetailController);
  // The stack may be handed other parameters later; it stays with its coin.
  const [key] = useState(coinKey);
  const [records, setRecords] = useState<CoinRecords>({});
  const [hasFailed, setHasFailed] = useState(false);
  const [marketsFilters, setMarketsFilters] = useState(initialMarketsFilters);
  const [isChartVisible, setIsChartVisible] = useState(false);
  const { data } = records;

  /** Counts the loads: what arrives for an older one may be in another language. */
  const newest = useRef(0);

  const updateCoinInfo = async () => {
    if (!key) return;
    newest.current += 1;
    const load = newest.current;
    const keep = (news: Partial<CoinRecords>) => {
      if (load === newest.current) setRecords((known) => ({ ...known, ...news }));
    };
    setHasFailed(false);

    const detail = controller.getCoinDetail(key);
    // A failed companion only leaves its block out until the next load.
    const keepReply = <Reply,>(request: Promise<Reply>, read: (reply: Reply) => Partial<CoinRecords>) =>
      request.then((reply) => keep(read(reply))).catch(() => {});
    keepReply(controller.getInvestors(key), (investorsList) => ({ investorsList }));
    keepReply(controller.getFundingRounds(key), (fundRounds) => ({ fundRounds }));
    keepReply(controller.getLaunchpools(key), (launchpool) => ({ launchpool }));
    keepReply(controller.getNodeSales(key), (nodeSales) => ({ nodeSales }));

    try {
      keep({ data: await detail });
    } catch {
      if (load === newest.current) setHasFailed(true);
      return;
    }
    try {
      keep({ priceStatistics: await controller.getPriceStatistics(key) });
      keep({ volumeChart: await controller.get24VolumeChart(key) });
    } catch {
      // The blocks that need them stay as they are.
    }
  };

  const showChart = () => {
    if (data?.key) analyticsLogEvent(EnumAnalyticsEventType.COIN_DETAIL_FULL_CHART_CLICK, [data.key]);
    setIsChartVisible(true);
  };

  return (
    <CoinDetailContext
      value={{
        ...records,
        key,
        isFailed: hasFailed && !data,
        updateCoinInfo,
        markets: { filters: marketsFilters },
        onSetFilters: setMarketsFilters,
        modalTW: { visible: isChartVisible, show: showChart, hide: () => setIsChartVisible(false) },
      }}
    >
      {children}
    </CoinDetailContext>
  );
}
