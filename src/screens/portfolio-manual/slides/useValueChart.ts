import { useEffect, useState } from 'react';

import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import type { TPortfolioManual, TPortfolioManualChart } from '@/core/records';
import { useAskAgain } from '@/hooks/useAskAgain';

import { getChartSpan, type ChartPeriod } from './valueChart';

type Question = { portfolio: TPortfolioManual; period: ChartPeriod };

/**
 * What a portfolio was worth over time. Whatever changes or reloads the portfolio replaces its record: then the chart
 * is loaded anew, for the last day.
 */
export function useValueChart(portfolio: TPortfolioManual) {
  const controller = useController(PortfolioController);
  const [question, setQuestion] = useState<Question>({ portfolio, period: '24H' });
  if (question.portfolio !== portfolio) setQuestion({ portfolio, period: '24H' });

  /** The points that came last stay when later ones fail. */
  const [loaded, setLoaded] = useState<{ points: TPortfolioManualChart; portfolioId?: number }>({
    points: [],
  });
  const [settled, setSettled] = useState<{ question?: Question; isFailed: boolean }>({ isFailed: false });
  const isLoading = settled.question !== question;
  const isFailed = !isLoading && settled.isFailed;

  useEffect(() => {
    let isNewest = true;
    const load = async () => {
      const { fromTs, interval } = getChartSpan(question.period);
      const points = await controller.getPortfolioManualChart(fromTs, interval).catch(() => undefined);
      if (!isNewest) return;
      if (Array.isArray(points)) setLoaded({ points, portfolioId: question.portfolio.id });
      setSettled({ question, isFailed: !Array.isArray(points) });
    };
    load();
    return () => {
      isNewest = false;
    };
  }, [question, controller]);

  const retry = () => setQuestion({ ...question });
  useAskAgain(isFailed, retry);

  return {
    points: loaded.portfolioId === portfolio.id ? loaded.points : [],
    period: question.period,
    setPeriod: (period: ChartPeriod) => setQuestion({ portfolio, period }),
    isLoading,
    isFailed,
    retry,
  };
}
