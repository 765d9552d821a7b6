import { useState } from 'react';

import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { EnumCoinChartType, type EnumPeriod } from '@/core/enums';
import { formatDateToYYYYMMDDTime } from '@/core/format';
import type { TCoinDetail } from '@/core/records';
import { useAskAgain } from '@/hooks/useAskAgain';
import { useOnRetry } from '@/hooks/useOnRetry';

import type { Candle } from './chartLabels';
import { NO_LINE, toCandles, toLineSeries } from './chartSeries';
import { getDateForChartRequest } from './getDateForChartRequest';
import { useChartLoad } from './useChartLoad';

interface ChartChoice {
  coin: TCoinDetail;
  type: EnumCoinChartType;
  period: EnumPeriod;
}

/** The coin's history as a line and as candles; what was loaded last stays until the next answer. */
export function useCoinChart({ coin, type, period }: ChartChoice) {
  const coinsController = useController(CoinsController);
  const [line, setLine] = useState(NO_LINE);
  const [candles, setCandles] = useState<Candle[]>([]);
  /** What the line or the candles on show answer. */
  const [answered, setAnswered] = useState<string>();
  const asked = `${type} ${period}`;

  const loadLine = async () => {
    const { dateFrom } = getDateForChartRequest(period);
    const history = await coinsController.getCoinsChartHistoryMobile({
      coinKey: coin.key,
      fromTs: dateFrom?.getTime(),
    });
    const series = toLineSeries(history);
    return () => setLine(series);
  };

  const loadCandles = async () => {
    const { dateFrom, dateEnd, candleLimit } = getDateForChartRequest(period, true);
    const answer = await coinsController.getCoinKLines({
      coinKey: coin.key,
      startDate: dateFrom && formatDateToYYYYMMDDTime(dateFrom),
      endDate: formatDateToYYYYMMDDTime(dateEnd),
      limit: candleLimit,
    });
    const series = toCandles(answer);
    return () => setCandles(series);
  };

  const progress = useChartLoad({
    // Every refresh of the coin brings a new record, and with it the latest prices.
    question: [coin, type, period],
    load: type === EnumCoinChartType.chart ? loadLine : loadCandles,
    onLoaded: (show) => {
      show();
      setAnswered(asked);
    },
  });
  useAskAgain(progress.isFailed, progress.retry);
  useOnRetry(progress.retry);

  // A chart that is there stays when only its refresh fails.
  return { line, candles, ...progress, isFailed: progress.isFailed && answered !== asked };
}
