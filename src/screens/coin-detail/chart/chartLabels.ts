import { EnumCoinChartType, type EnumPeriod } from '@/core/enums';

import { writeMoment } from './writeMoment';

export type LinePoint = { timestamp: number; value: number };
export type Candle = { timestamp: number; open: number; high: number; low: number; close: number };

/** A date label outside the series holds its position alone. */
export type DateLabel = { index: number; timestamp?: number };
export type ChartLabels = { date: DateLabel[]; value: number[] };

interface Series {
  chartType: EnumCoinChartType;
  chartLineData: readonly LinePoint[];
  chartCandleData: readonly Candle[];
}

/** The dates under a chart and the five values at its edge, from the top down. */
export function useGetChartLabels({ chartType, chartLineData, chartCandleData }: Series): ChartLabels {
  const isLine = chartType === EnumCoinChartType.chart;
  return {
    date: getLabelDate(isLine ? chartLineData : chartCandleData),
    value: isLine
      ? getLabelValue(chartLineData, ({ value }) => value)
      : getLabelValue(
          chartCandleData,
          ({ low }) => low,
          ({ high }) => high,
        ),
  };
}

export function getLabelDate(series: readonly { timestamp: number }[]): DateLabel[] {
  // An odd number of points has a middle.
  const count = series.length % 2 ? series.length : Math.max(series.length - 1, 0);
  const middle = Math.floor((count - 1) / 2);
  const step = Math.round((count - middle) / (count > 10 ? 3 : 2));
  const isFive = middle + 2 * step < count - 2;

  return (isFive ? [-2, -1, 0, 1, 2] : [-1, 0, 1]).map((place) => {
    const index = middle + place * step;
    return { ...series[index], index };
  });
}

export function getLabelValue<Entry>(
  series: readonly Entry[],
  lowOf: (entry: Entry) => number,
  highOf = lowOf,
): number[] {
  let min = Infinity;
  let max = -Infinity;
  for (const entry of series) {
    min = Math.min(min, lowOf(entry));
    max = Math.max(max, highOf(entry));
  }
  if (!series.length) min = max = 0;
  const quarter = (max - min) / 4;
  return [max, max - quarter, max - 2 * quarter, min + quarter, min];
}

/** The text of a date under the chart. */
export function writeDateLabel(timestamp: number, period: EnumPeriod, labels: ChartLabels): string {
  const isOneYear = yearOf(labels.date[0]) === yearOf(labels.date.at(-1));
  if (period === 'ALL' && !isOneYear) return String(new Date(timestamp).getFullYear());
  return writeMoment(timestamp, period, isOneYear);
}

const yearOf = (label?: DateLabel) =>
  label?.timestamp === undefined ? undefined : new Date(label.timestamp).getFullYear();
