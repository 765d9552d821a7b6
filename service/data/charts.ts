import type { TCoinCandle, TCoinDetailAnalytics, TOpenClose } from '@/core/records';

import { type Market, type MarketCoin, type Period, periodStart } from './market';
import { DAY, HOUR, MINUTE } from './prices';

/** Each step fits a whole number of times into the next, so that all charts share their points. */
const steps = [5 * MINUTE, 15 * MINUTE, HOUR, 4 * HOUR, DAY, 7 * DAY];
const MOST_POINTS = 1000;

const stepFor = (span: number) => steps.find((step) => span / step <= MOST_POINTS) ?? 7 * DAY;

export type Line = { time: number; price: number }[];

/** The coin's line between two moments; a line up to now ends with the coin's price in every list. */
export function lineOf(market: Market, coin: MarketCoin, from = 0, to = market.time, step?: number): Line {
  if (!coin.course) return [];
  const start = Math.max(from, coin.course.launched);
  const end = Math.min(to, market.time);
  const every = step ?? stepFor(end - start);
  const line: Line = [];
  const add = (time: number) => {
    const price = market.priceAt(coin, time);
    if (price !== undefined) line.push({ time, price });
  };
  if (start > end) return line;
  add(start);
  for (let time = (Math.floor(start / every) + 1) * every; time < end; time += every) add(time);
  if (end > start) add(end);
  return line;
}

export function rangeOf(line: Line) {
  let high = -Infinity;
  let low = Infinity;
  for (const { price } of line) {
    high = Math.max(high, price);
    low = Math.min(low, price);
  }
  return line.length > 0 ? { high, low } : undefined;
}

/** The highest and lowest price between two moments; the points of a long line would miss an all-time high or low. */
function rangeBetween(market: Market, coin: MarketCoin, from: number, to = market.time, step?: number) {
  const { high, low } = coin;
  const marks = high && low ? [high, low].filter(({ time }) => time >= from && time <= to) : [];
  return rangeOf([...lineOf(market, coin, from, to, step), ...marks]);
}

export const periodRange = (market: Market, coin: MarketCoin, period: Period) =>
  rangeBetween(market, coin, periodStart(period, market.time));

const wallClock = (time: number) => new Date(time).toISOString().slice(0, 19).replace('T', ' ');

/** `count` candles of equal length; each closes where the next one opens, and the line runs inside them. */
export function candlesOf(
  market: Market,
  coin: MarketCoin,
  count: number,
  from = 0,
  to = market.time,
): TCoinCandle[] {
  if (!coin.course) return [];
  const start = Math.max(from, coin.course.launched);
  const end = Math.min(to, market.time);
  if (start >= end) return [];
  const length = (end - start) / count;
  const step = stepFor(end - start);
  return Array.from({ length: count }, (_, index) => {
    const opens = Math.round(start + index * length);
    const closes = index === count - 1 ? end : Math.round(start + (index + 1) * length);
    const line = lineOf(market, coin, opens, closes, step);
    const range = rangeOf(line);
    return {
      start: wallClock(opens),
      end: wallClock(closes),
      open: line[0]?.price ?? 0,
      high: range?.high ?? 0,
      low: range?.low ?? 0,
      close: line.at(-1)?.price ?? 0,
    };
  });
}

/** Opening and closing prices of the calendar months, quarters and years of a coin's life, the oldest first. */
export function calendarOf(market: Market, coin: MarketCoin): TCoinDetailAnalytics {
  if (!coin.course) return {};
  const { launched } = coin.course;
  const now = market.time;
  const firstYear = new Date(launched).getUTCFullYear();
  const lastYear = new Date(now).getUTCFullYear();

  const span = (year: number, month: number, months: number): TOpenClose | undefined => {
    const opens = Math.max(Date.UTC(year, month, 1), launched);
    const closes = Math.min(Date.UTC(year, month + months, 1), now);
    const openUSD = market.priceAt(coin, opens);
    const closeUSD = market.priceAt(coin, closes);
    if (opens >= closes || openUSD === undefined || closeUSD === undefined) return undefined;
    return { openUSD, closeUSD, isFull: opens > launched && closes < now };
  };

  const result: Required<TCoinDetailAnalytics> = {
    quarterlyHistory: [],
    monthlyHistory: {},
    yearlyHistory: [],
  };
  for (let year = firstYear; year <= lastYear; year++) {
    const [q1, q2, q3, q4] = [0, 3, 6, 9].map((month) => span(year, month, 3));
    result.quarterlyHistory.push({ year, q1, q2, q3, q4 });

    const months: Record<string, TOpenClose> = {};
    for (let month = 0; month < 12; month++) {
      const history = span(year, month, 1);
      if (history) months[month + 1] = history;
    }
    result.monthlyHistory[year] = { months };

    const whole = span(year, 0, 12);
    const range = rangeBetween(market, coin, Date.UTC(year, 0, 1), Date.UTC(year + 1, 0, 1), DAY);
    if (whole && range) {
      const { openUSD, closeUSD } = whole;
      result.yearlyHistory.push({ [year]: { openUSD, closeUSD, highUSD: range.high, lowUSD: range.low } });
    }
  }
  return result;
}
