import { useCallback, useState, type PropsWithChildren } from 'react';

import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';

import { CoinDetailContext, type CoinRecords } from './CoinDetailContext';

/** One coin, shared by all screens below. Without a key it stays empty and asks for nothing. */
export function CoinDetailProvider({ coinKey, children }: PropsWithChildren<{ coinKey?: string }>) {
  const controller = useController(CoinDetailController);
  // The stack may be handed other parameters later; it stays with its coin.
  const [key] = useState(coinKey);
  const [records, setRecords] = useState<CoinRecords>({ team: [] });
  const [hasFailed, setHasFailed] = useState(false);
  const [isChartVisible, setIsChartVisible] = useState(false);
  const { data } = records;

  // Screens load again when these two change, so their identity is part of what they do.
  const updateCoinInfo = useCallback(async () => {
    if (!key) return;
    const keep = (news: Partial<CoinRecords>) => setRecords((known) => ({ ...known, ...news }));
    setHasFailed(false);

    const detail = controller.getCoinDetail(key);
    // A failed companion only leaves its block out until the next load.
    controller.getInvestors(key).then((investorsList) => keep({ investorsList }), ignore);
    controller.getFundingRounds(key).then((fundRounds) => keep({ fundRounds }), ignore);
    controller.getLaunchpools(key).then((launchpool) => keep({ launchpool }), ignore);
    controller.getNodeSales(key).then((nodeSales) => keep({ nodeSales }), ignore);

    try {
      const coin = await detail;
      if (!coin?.key) throw new Error('The reply is no coin');
      keep({ data: coin });
    } catch {
      setHasFailed(true);
      return;
    }
    try {
      keep({ priceStatistics: await controller.getPriceStatistics(key) });
      keep({ volumeChart: await controller.get24VolumeChart(key) });
    } catch {
      // The blocks that need them stay as they are.
    }
  }, [controller, key]);

  const onFetchTeam = useCallback(async () => {
    if (!key || !data?.tabs?.includes('team')) return;
    try {
      const team = await controller.getTeamByCoinKey(key);
      if (Array.isArray(team)) setRecords((known) => ({ ...known, team }));
    } catch {
      // The team stays as it is.
    }
  }, [controller, key, data]);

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
        onFetchTeam,
        modalTW: { visible: isChartVisible, show: showChart, hide: () => setIsChartVisible(false) },
      }}
    >
      {children}
    </CoinDetailContext>
  );
}

const ignore = () => {};
