import { hash as hashOf } from './random';

// Local names: the innermost loop would otherwise look them up every time, which test runners make slow.
const hash = hashOf;
const { exp, floor, log, log10, round } = Math;

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** What decides a coin's price at any moment, so that no history has to be kept. */
export type PriceCourse = {
  seed: number;
  /** Price in dollars at the market's anchor time. */
  anchor: number;
  launched: number;
  /** Logarithm of the anchor price over the first price. */
  growth: number;
  /** Usual change in a day; 0.04 is four percent. */
  volatility: number;
  /** How closely the coin follows the whole market. */
  beta: number;
};

/** Lengths in days of the waves that add up to a price; a long wave is higher, as on a real market. */
const waveDays = [512, 171, 57, 19, 6.3, 2.1, 0.7, 0.23, 0.077, 0.026, 0.0085];
const frequencies = Float64Array.from(waveDays, (days) => 1 / (days * DAY));
const heights = Float64Array.from(waveDays, (days) => 0.62 * Math.sqrt(days));
const salts = Int32Array.from(waveDays, (_, index) => Math.imul(index + 1, 0x2545f491));

const MARKET_SEED = 20_260_101;
const MARKET_VOLATILITY = 0.018;

/** A smooth curve through random points between 0 and 1. */
export function wave(seed: number, x: number) {
  const before = floor(x);
  const part = x - before;
  const from = hash(seed, before);
  return from + (hash(seed, before + 1) - from) * part * part * (3 - 2 * part);
}

/** National currencies move, too: by a percent or two in a week. */
export const rateAt = (usual: number, seed: number, time: number) =>
  roundPrice(usual * (0.98 + 0.04 * wave(seed, time / (7 * DAY))));

function restlessness(seed: number, time: number) {
  let sum = 0;
  for (let i = 0; i < frequencies.length; i++) {
    sum += heights[i]! * (2 * wave(seed ^ salts[i]!, time * frequencies[i]!) - 1);
  }
  return sum;
}

export class PriceModel {
  private readonly marketMoods = new Map<number, number>();

  /** At the anchor time every coin has its anchor price. */
  constructor(readonly anchorTime: number) {}

  /** How the whole market stands; asked for the same moments by thousands of coins. */
  private marketMood(time: number) {
    let mood = this.marketMoods.get(time);
    if (mood === undefined) {
      if (this.marketMoods.size > 20_000) this.marketMoods.clear();
      mood = MARKET_VOLATILITY * restlessness(MARKET_SEED, time);
      this.marketMoods.set(time, mood);
    }
    return mood;
  }

  /** The part of a price that never changes: worked out once for each coin, it halves the work of every price. */
  baseOf({ seed, anchor, volatility, beta }: PriceCourse) {
    const { anchorTime } = this;
    return log(anchor) - volatility * restlessness(seed, anchorTime) - beta * this.marketMood(anchorTime);
  }

  priceAt(course: PriceCourse, base: number, time: number) {
    const { seed, volatility, beta, launched, growth } = course;
    const ahead = time < this.anchorTime ? (this.anchorTime - time) / (this.anchorTime - launched) : 0;
    const mood = beta === 0 ? 0 : beta * this.marketMood(time);
    return exp(base + volatility * restlessness(seed, time) + mood - growth * ahead * ahead);
  }
}

/** Eight significant digits, as exchanges write prices. */
export function roundPrice(price: number) {
  if (price <= 0) return 0;
  const scale = 10 ** (7 - floor(log10(price)));
  return round(price * scale) / scale;
}
