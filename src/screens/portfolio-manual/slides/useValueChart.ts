import { useEffect, useState } from 'react';

import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import type { TPortfolioManual, TPortfolioManualChart } from '@/core/records';
import { useAskAgain } from '@/hooks/useAskAgain';

import { usePortfolioRefresh } from '../portfolioRefresh';
import { getChartSpan, type ChartPeriod } from './valueChart';

type Question = {
  portfolio: TPortfolioManual;
  period: ChartPeriod;
  /** Asked while the portfolio was being loaded anew. */
  isNewer?: boolean;
};

/**
 * What a portfolio was worth over time. Whatever changes or reloads the portfolio replaces its record: then the chart
 * is loaded anew, for the last day, unless the person has chosen a period meanwhile.
 */
export function useValueChart(portfolio: TPortfolioManual) {
  const controller = useController(PortfolioManualController);
  const { isRenewing } = usePortfolioRefresh();
  const [question, setQuestion] = useState<Question>({ portfolio, period: '24H' });
  if (question.portfolio !== portfolio) {
    const isKept = question.isNewer && question.portfolio.id === portfolio.id;
    setQuestion({ portfolio, period: isKept ? question.period : '24H' });
  }

  /** The points that came last stay when later ones fail. */
  const [loaded, setLoaded] = useState<{ points: TPortfolioManualChart; question?: Question }>({
    points: [],
  });
  const [settled, setSettled] = useState<{ question?: Question; isFailed: boolean }>({ isFailed: false });
  const isSettled = settled.question === question;
  const isFailed = isSettled && settled.isFailed;
  const hasPoints = loaded.question?.portfolio.id === portfolio.id;
  // Newer points of the same line take its place without a spinner.
  const isLoading = !isSettled && !(hasPoints && loaded.question?.period === question.period);

  useEffect(() => {
    let isNewest = true;
    const load = async () => {
      const { fromTs, interval } = getChartSpan(question.period);
      const points = await controller
        .getPortfolioManualChart(question.portfolio.id, fromTs, interval)
        .catch(() => undefined);
      if (!isNewest) return;
      if (Array.isArray(points)) setLoaded({ points, question });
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
    points: hasPoints ? loaded.points : [],
    period: question.period,
    setPeriod: (period: ChartPeriod) =>
      setQuestion((last) => ({ portfolio: last.portfolio, period, isNewer: isRenewing })),
    isLoading,
    isFailed,
    retry,
  };
}
