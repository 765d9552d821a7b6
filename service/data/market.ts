import { type CoinFacts, makeCoins } from './coins';
import { DAY, MINUTE, PriceModel } from './prices';

export const periods = ['24H', '7D', '14D', 'MTD', '30D', '3M', '6M', 'YTD', '1Y'] as const;
export type Period = (typeof periods)[number];

type Mark = { price: number; time: number };

/** A coin as it stands at the market's present moment. */
export type MarketCoin = CoinFacts & {
  /** By market value; none without a price. */
  rank?: number;
  price?: number;
  /** The price at the beginning of each period; none where the coin is younger. */
  past: Partial<Record<Period, number>>;
  marketCap?: number;
  fullyDilutedMarketCap?: number;
  /** In dollars. */
  volume24h?: number;
  high?: Mark;
  low?: Mark;
};

export function periodStart(period: Period, time: number) {
  const date = new Date(time);
  const monthsBack = { '3M': 3, '6M': 6, '1Y': 12 };
  switch (period) {
    case '24H':
      return time - DAY;
    case '7D':
    case '14D':
    case '30D':
      return time - parseInt(period, 10) * DAY;
    case 'MTD':
      return Date.UTC(date.getUTCFullYear(), date.getUTCMonth(), 1);
    case 'YTD':
      return Date.UTC(date.getUTCFullYear(), 0, 1);
    default:
      return date.setUTCMonth(date.getUTCMonth() - monthsBack[period]);
  }
}

export const percentChange = (coin: MarketCoin, period: Period) => {
  const before = coin.past[period];
  return coin.price === undefined || before === undefined ? undefined : (coin.price / before - 1) * 100;
};

/** Moves on by the minute; everything that is asked between two minutes agrees. */
const TICK = MINUTE;

/** Ten thousand coins with prices, moving with the clock. */
export class Market {
  private readonly model: PriceModel;
  private readonly bases = new Map<MarketCoin, number>();
  private readonly everyCoin: MarketCoin[];
  private readonly byKey: Map<string, MarketCoin>;
  private present: number;

  constructor(private readonly clock: () => number = Date.now) {
    const now = this.lastTick();
    this.model = new PriceModel(Math.floor(now / DAY) * DAY);
    this.everyCoin = makeCoins(this.model.anchorTime).map((facts) => ({ ...facts, past: {} }));
    this.byKey = new Map(this.everyCoin.map((coin) => [coin.key, coin]));
    for (const coin of this.everyCoin) {
      if (coin.course) this.bases.set(coin, this.model.baseOf(coin.course));
    }
    this.everyCoin.forEach((coin, order) => this.findExtremes(coin, order < 100 ? 4 * DAY : 64 * DAY));
    this.present = this.model.anchorTime;
    this.advance(now);
  }

  /** The present moment of the market, in ms. */
  get time() {
    const now = this.lastTick();
    if (now > this.present) this.advance(now);
    return this.present;
  }

  /** All coins; those with a price first, by rank. */
  get coins(): readonly MarketCoin[] {
    return this.time && this.everyCoin;
  }

  coin(key: string) {
    return this.time ? this.byKey.get(key) : undefined;
  }

  /** Price in dollars at any moment of the coin's life. */
  priceAt(coin: MarketCoin, time: number) {
    const { course, high, low } = coin;
    if (!course || time < course.launched || time > this.present) return undefined;
    const price = this.rawPrice(coin, time);
    return high && low ? Math.min(high.price, Math.max(low.price, price)) : price;
  }

  private lastTick() {
    return Math.floor(this.clock() / TICK) * TICK;
  }

  private rawPrice(coin: MarketCoin, time: number) {
    return coin.course ? this.model.priceAt(coin.course, this.bases.get(coin) ?? 0, time) : 0;
  }

  /** All-time high and low up to the anchor time: a coarse look first, then a close one where it paid. */
  private findExtremes(coin: MarketCoin, step: number) {
    if (!coin.course) return;
    const { anchorTime } = this.model;
    const { launched } = coin.course;
    let high: Mark = { price: -Infinity, time: 0 };
    let low: Mark = { price: Infinity, time: 0 };
    const look = (from: number, to: number, by: number) => {
      for (let time = Math.max(launched, from); time <= Math.min(anchorTime, to); time += by) {
        const price = this.rawPrice(coin, time);
        if (price > high.price) high = { price, time };
        if (price < low.price) low = { price, time };
      }
    };
    look(launched, anchorTime, step);
    look(high.time - step, high.time + step, step / 8);
    look(low.time - step, low.time + step, step / 8);
    look(anchorTime, anchorTime, 1);
    coin.high = high;
    coin.low = low;
  }

  /** Brings every coin to `now`; after a long sleep in larger steps. */
  private advance(now: number) {
    const step = Math.max(TICK, Math.ceil((now - this.present) / 100 / TICK) * TICK);
    const traded = this.everyCoin.filter(({ course }) => course);
    for (let time = Math.min(this.present + step, now); ; time = Math.min(time + step, now)) {
      for (const coin of traded) {
        const price = this.rawPrice(coin, time);
        coin.price = price;
        if (coin.high && price > coin.high.price) coin.high = { price, time };
        if (coin.low && price < coin.low.price) coin.low = { price, time };
      }
      if (time >= now) break;
    }
    this.present = now;

    const starts = periods.map((period) => [period, periodStart(period, now)] as const);
    for (const coin of traded) {
      for (const [period, start] of starts) coin.past[period] = this.priceAt(coin, start);
      const { price = 0, supply, turnover } = coin;
      coin.marketCap = price * supply.available;
      coin.fullyDilutedMarketCap = price * (supply.max ?? supply.total);
      coin.volume24h = coin.marketCap * turnover;
    }
    this.everyCoin.sort((a, b) => (b.marketCap ?? -1) - (a.marketCap ?? -1));
    traded.length = 0;
    this.everyCoin.forEach((coin, index) => {
      if (coin.course) coin.rank = index + 1;
    });
  }
}
