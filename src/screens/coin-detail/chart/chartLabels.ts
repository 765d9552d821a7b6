import { EnumCoinChartType, type EnumPeriod } from '@/core/enums';
import { DAY_MS, MONTH_NAMES_SHORT } from '@/core/format';

import { writeMoment } from './writeMoment';

export type LinePoint = { timestamp: number; value: number };
export type Candle = { timestamp: number; open: number; high: number; low: number; close: number };

/** A date label outside the series holds its position alone. */
export type DateLabel = {
  index: number;
  timestamp?: number;
  /** In place of the moment as the period writes it. */
  text?: string;
};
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

type Moments = readonly { timestamp: number }[];

export function getLabelDate(series: Moments): DateLabel[] {
  const [first, last] = [series[0], series.at(-1)];
  if (first && last && last.timestamp - first.timestamp > LONGEST_YEAR) return labelYears(series);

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

/** One that began on the last day of a month may be some days longer. */
const LONGEST_YEAR = 370 * DAY_MS;

/** Years, or for a short life quarters, where they begin: each once, at equal distances. */
function labelYears(series: Moments): DateLabel[] {
  for (const months of [3, 6, 12, 24, 36, 48]) {
    const spanOf = (timestamp: number) => Math.floor(monthOf(timestamp) / months);
    const starts = series.flatMap(({ timestamp }, index) => {
      const before = series[index - 1];
      if (!before || spanOf(before.timestamp) === spanOf(timestamp)) return [];
      const month = monthOf(timestamp);
      const text = months < 12 && month % 12 ? MONTH_NAMES_SHORT[month % 12] : `${Math.floor(month / 12)}`;
      return [{ index, timestamp, text }];
    });
    if (starts.length <= MOST_DATES) return starts;
  }
  return [];
}

const MOST_DATES = 5;

function monthOf(timestamp: number) {
  const date = new Date(timestamp);
  return date.getFullYear() * 12 + date.getMonth();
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
export const writeDateLabel = ({ timestamp, text }: DateLabel, period: EnumPeriod) =>
  text ?? (timestamp === undefined ? '' : writeMoment(timestamp, period, true));
