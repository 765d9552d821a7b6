import type { TCoinCandle, TCoinDetailAnalytics, TOpenClose } from '@/core/records';

import { type Market, type MarketCoin, type Period, periods, periodStart } from './market';
import { DAY, HOUR, MINUTE } from './prices';
import { supplyOf } from './vesting';

/** Each step fits a whole number of times into the next, so that all charts share their points. */
const steps = [5 * MINUTE, 15 * MINUTE, HOUR, 4 * HOUR, DAY, 7 * DAY];
const MOST_POINTS = 1000;

const stepFor = (span: number) => steps.find((step) => span / step <= MOST_POINTS) ?? 7 * DAY;

type Point = { time: number; price: number };
export type Line = Point[];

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

type Range = { high: Point; low: Point };

function rangeOf([first, ...others]: Line): Range | undefined {
  if (!first) return undefined;
  const range = { high: first, low: first };
  for (const point of others) {
    if (point.price > range.high.price) range.high = point;
    if (point.price < range.low.price) range.low = point;
  }
  return range;
}

const merge = (...ranges: (Range | undefined)[]) =>
  rangeOf(ranges.flatMap((range) => (range ? [range.high, range.low] : [])));

/** The highest and lowest points between two moments: a coarse search, then finer ones around the best it found. */
function findRange(
  draw: (from: number, to: number, step: number) => Line,
  from: number,
  to: number,
  firstStep = stepFor(to - from),
) {
  let far = Math.min(firstStep, DAY);
  let line = draw(from, to, far);
  for (const near of steps.filter((step) => step < far).reverse()) {
    line.sort((a, b) => a.price - b.price);
    // The true high may lie near another point than the one that looked highest.
    const best = line.length > 2 * HILLS ? [...line.slice(0, HILLS), ...line.slice(-HILLS)] : line;
    const around = ({ time }: Point) => draw(Math.max(from, time - far), Math.min(to, time + far), near);
    line = [...best, ...best.flatMap(around)];
    far = near;
  }
  return rangeOf(line);
}

const HILLS = 4;

/** The highest and lowest price between two moments. */
export function rangeBetween(market: Market, coin: MarketCoin, from: number, to: number, firstStep?: number) {
  const { high, low } = coin;
  const marks = high && low ? [high, low].filter(({ time }) => time >= from && time <= to) : [];
  const start = Math.max(from, coin.course?.launched ?? 0);
  return merge(
    rangeOf(marks),
    findRange((...span) => lineOf(market, coin, ...span), start, to, firstStep),
  );
}

/** The highest and lowest price of each period. Longer ones include the shorter, so that none contradicts another. */
export function periodRanges(market: Market, coin: MarketCoin) {
  const ranges: Partial<Record<Period, Range>> = {};
  const starts = periods.map((period) => ({ period, start: periodStart(period, market.time) }));
  let range: Range | undefined;
  let end = market.time;
  for (const { period, start } of starts.sort((a, b) => b.start - a.start)) {
    range = merge(range, rangeBetween(market, coin, start, end));
    ranges[period] = range;
    end = start;
  }
  return ranges;
}

/** The coin's line for a chart. The highs and lows on the coin's page are always on it, however long its steps are. */
export function chartLineOf(market: Market, coin: MarketCoin, from?: number, to?: number): Line {
  const line = lineOf(market, coin, from, to);
  const [start, end] = [line[0]?.time, line.at(-1)?.time];
  if (start === undefined || end === undefined) return line;
  const marks = [coin, ...Object.values(periodRanges(market, coin))]
    .flatMap(({ high, low }) => [high, low])
    .filter((point) => point !== undefined)
    .filter(({ time }) => time > start && time < end);
  const points = new Map([...line, ...marks].map((point) => [point.time, point]));
  return [...points.values()].sort((a, b) => a.time - b.time);
}

/** The highest that all coins in circulation have been worth. */
export function highestCapOf(market: Market, coin: MarketCoin): Point | undefined {
  const { course, high } = coin;
  if (!course || !high) return undefined;
  const supplyAt = supplyOf(market, coin);
  const toCap = ({ time, price }: Point) => ({ time, price: price * supplyAt(time) });
  const draw = (from: number, to: number, step: number) => lineOf(market, coin, from, to, step).map(toCap);
  return merge(rangeOf([toCap(high)]), findRange(draw, course.launched, market.time))?.high;
}

const wallClock = (time: number) => new Date(time).toISOString().slice(0, 19).replace('T', ' ');

/** `count` candles of equal length; each closes where the next one opens, and every line runs inside them. */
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
    const range = rangeBetween(market, coin, opens, closes, step);
    return {
      start: wallClock(opens),
      end: wallClock(closes),
      open: market.priceAt(coin, opens) ?? 0,
      high: range?.high.price ?? 0,
      low: range?.low.price ?? 0,
      close: market.priceAt(coin, closes) ?? 0,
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
    return { openUSD, closeUSD, isFull: closes < now };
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
    const range =
      year === lastYear
        ? periodRanges(market, coin).YTD
        : rangeBetween(market, coin, Date.UTC(year, 0, 1), Date.UTC(year + 1, 0, 1));
    if (whole && range) {
      const { openUSD, closeUSD } = whole;
      result.yearlyHistory.push({
        [year]: { openUSD, closeUSD, highUSD: range.high.price, lowUSD: range.low.price },
      });
    }
  }
  return result;
}
