import { useCallback, useState, type PropsWithChildren } from 'react';

import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';

import { CoinDetailContext, type CoinRecords } from './CoinDetailContext';
import { readList, readRecord } from './readReply';

/** One coin, shared by all screens below. Without a key it stays empty and asks for nothing. */
export function CoinDetailProvider({ coinKey, children }: PropsWithChildren<{ coinKey?: string }>) {
  const controller = useController(CoinDetailController);
  // The stack may be handed other parameters later; it stays with its coin.
  const [key] = useState(coinKey);
  const [records, setRecords] = useState<CoinRecords>({});
  const [hasFailed, setHasFailed] = useState(false);
  const [isChartVisible, setIsChartVisible] = useState(false);
  const { data } = records;

  // Screens load again when it changes, so its identity is part of what it does.
  const updateCoinInfo = useCallback(async () => {
    if (!key) return;
    const keep = (news: Partial<CoinRecords>) => setRecords((known) => ({ ...known, ...news }));
    setHasFailed(false);

    const detail = controller.getCoinDetail(key);
    // A failed companion only leaves its block out until the next load.
    const keepReply = <Reply,>(request: Promise<Reply>, read: (reply: Reply) => Partial<CoinRecords>) =>
      request.then((reply) => keep(read(reply))).catch(() => {});
    keepReply(controller.getInvestors(key), (reply) => ({ investorsList: readRecord(reply) }));
    keepReply(controller.getFundingRounds(key), (reply) => ({ fundRounds: readList(reply) }));
    keepReply(controller.getLaunchpools(key), (reply) => ({ launchpool: readList(reply) }));
    keepReply(controller.getNodeSales(key), (reply) => ({ nodeSales: readRecord(reply) }));

    try {
      const coin = readRecord(await detail);
      if (!coin.key) throw new Error('The reply is no coin');
      keep({ data: coin });
    } catch {
      setHasFailed(true);
      return;
    }
    try {
      keep({ priceStatistics: readRecord(await controller.getPriceStatistics(key)) });
      keep({ volumeChart: readRecord(await controller.get24VolumeChart(key)) });
    } catch {
      // The blocks that need them stay as they are.
    }
  }, [controller, key]);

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
        modalTW: { visible: isChartVisible, show: showChart, hide: () => setIsChartVisible(false) },
      }}
    >
      {children}
    </CoinDetailContext>
  );
}
