import type { TCoinCandle, TCoinChartHistory } from '@/core/records';

import type { Candle, LinePoint } from './chartLabels';

/** What the line of a chart can show. */
export type ChartMeasure = 'price' | 'marketCap';
export type LineSeries = Record<ChartMeasure, LinePoint[]>;

export const NO_LINE: LineSeries = { price: [], marketCap: [] };

export function toLineSeries({ dates, USD, marketCap }: TCoinChartHistory): LineSeries {
  const pointsOf = (values: number[]) =>
    dates.map((timestamp, index) => ({ timestamp, value: values[index] ?? 0 }));
  return { price: pointsOf(USD), marketCap: pointsOf(marketCap) };
}

/** Each candle stands at the middle of its span. */
export const toCandles = (candles: TCoinCandle[]): Candle[] =>
  candles.map(({ start, end, open, high, low, close }) => ({
    timestamp: (readUTC(start) + readUTC(end)) / 2,
    open,
    high,
    low,
    close,
  }));

/** The service's texts bear no zone; read as they are, they would be local time. */
const readUTC = (text: string) => Date.parse(`${text.replace(' ', 'T')}Z`);
