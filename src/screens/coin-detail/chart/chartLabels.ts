import { EnumCoinChartType, type EnumPeriod } from '@/core/enums';
import { DAY_MS, MONTH_NAMES_SHORT } from '@/core/format';

import { writeChartTime } from './writeChartTime';

export type LinePoint = { timestamp: number; value: number };
export type Candle = { timestamp: number; open: number; high: number; low: number; close: number };

/** A date label outside the series has nothing but its position. */
export type DateLabel = {
  index: number;
  timestamp?: number;
  /** In place of the moment as the period writes it. */
  text?: string;
  /** A series of one day is labelled by hours, whatever its period: a coin's year, too, may have begun today. */
  isHour?: boolean;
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
  const length = lengthOf(series);
  if (length > LONGEST_YEAR) return labelYears(series);
  if (length > LONGEST_DAY && length < SHORTEST_WEEK) return findStarts(series, dayOf);
  return placeEvenly(series).map((date) => ({ ...date, isHour: length <= LONGEST_DAY }));
}

/** From the first moment to the last, in milliseconds. */
export const lengthOf = (series: Moments) => (series.at(-1)?.timestamp ?? 0) - (series[0]?.timestamp ?? 0);

function placeEvenly(series: Moments): DateLabel[] {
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
/** Five dates at equal distances name a day twice in anything shorter. */
const SHORTEST_WEEK = 6.5 * DAY_MS;
/** The clock of the service may be a little ahead. */
export const LONGEST_DAY = 1.1 * DAY_MS;

/** Years, or for a short life quarters, where they begin: each once, at equal distances. */
function labelYears(series: Moments): DateLabel[] {
  for (const months of [3, 6, 12, 24, 36, 48]) {
    const starts = findStarts(series, (timestamp) => Math.floor(monthOf(timestamp) / months));
    if (starts.length > MOST_DATES) continue;
    return starts.map((start) => {
      const month = monthOf(start.timestamp);
      const text = months < 12 && month % 12 ? MONTH_NAMES_SHORT[month % 12] : `${Math.floor(month / 12)}`;
      return { ...start, text };
    });
  }
  return [];
}

/** The points that are the first of their span, other than that in which the series begins. */
const findStarts = (series: Moments, spanOf: (timestamp: number) => number) =>
  series.flatMap(({ timestamp }, index) => {
    const before = series[index - 1];
    return before && spanOf(before.timestamp) !== spanOf(timestamp) ? [{ index, timestamp }] : [];
  });

const MOST_DATES = 5;

const dayOf = (timestamp: number) => new Date(timestamp).getDate();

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
export const writeDateLabel = ({ timestamp, text, isHour }: DateLabel, period: EnumPeriod) =>
  text ?? (timestamp === undefined ? '' : writeChartTime(timestamp, isHour ? '24H' : period, true));
