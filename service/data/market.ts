import { makeCoins } from './coins';
import { type Extremes, MarketCoin, type Period, periods } from './marketCoin';
import { DAY, HOUR, MINUTE, PriceModel, roundPrice, wave } from './prices';

export { MarketCoin, type Period, percentChange, periods } from './marketCoin';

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

/** How busy the trade in a coin is, around 1. */
const liveliness = ({ course }: MarketCoin, time: number) =>
  0.6 + 0.8 * wave(course?.seed ?? 0, time / (9 * HOUR));

/** The market changes once a minute, so that all replies within a minute agree. */
const TICK = MINUTE;

/** Ten thousand coins with prices, moving with the clock. */
export class Market {
  private readonly model: PriceModel;
  private readonly everyCoin: MarketCoin[];
  private readonly byKey: Map<string, MarketCoin>;
  private present: number;

  constructor(private readonly clock: () => number = Date.now) {
    this.present = this.lastTick();
    this.model = new PriceModel(Math.floor(this.present / DAY) * DAY);
    const findExtremes = (coin: MarketCoin) => this.findExtremes(coin);
    this.everyCoin = makeCoins(this.model.anchorTime).map(
      (facts) => new MarketCoin(facts, facts.course ? this.model.baseOf(facts.course) : 0, findExtremes),
    );
    this.byKey = new Map(this.everyCoin.map((coin) => [coin.key, coin]));
    this.value();
  }

  /** The present moment of the market, in ms. */
  get time() {
    this.keepTime();
    return this.present;
  }

  /** All coins; those with a price first, by rank. */
  get coins(): readonly MarketCoin[] {
    this.keepTime();
    return this.everyCoin;
  }

  coin(key: string) {
    this.keepTime();
    return this.byKey.get(key);
  }

  /** Price in dollars at any moment of the coin's life. */
  priceAt(coin: MarketCoin, time: number) {
    const price = this.plainPriceAt(coin, time);
    const { high, low } = coin;
    // The search for the highest moment may miss it by minutes.
    return price !== undefined && high && low ? Math.min(high.price, Math.max(low.price, price)) : price;
  }

  /** What a coin cost when its trade began. */
  firstPrice(coin: MarketCoin) {
    return coin.course && this.plainPriceAt(coin, coin.course.launched);
  }

  /** Dollars traded in the 24 hours before a moment. */
  volumeAt(coin: MarketCoin, time: number) {
    const price = this.priceAt(coin, time);
    return price && price * coin.supply.available * coin.turnover * liveliness(coin, time);
  }

  private keepTime() {
    const now = this.lastTick();
    if (now > this.present) this.advance(now);
  }

  private lastTick() {
    return Math.floor(this.clock() / TICK) * TICK;
  }

  private plainPriceAt({ course, base }: MarketCoin, time: number) {
    if (!course || time < course.launched || time > this.present) return undefined;
    return roundPrice(this.model.priceAt(course, base, time));
  }

  /** A coarse search over the whole life, then finer and finer ones around what it found. */
  private findExtremes({ course, base }: MarketCoin): Extremes | undefined {
    if (!course) return undefined;
    const { present } = this;
    let highTime = present;
    let lowTime = present;
    let high = this.model.priceAt(course, base, present);
    let low = high;
    const look = (from: number, to: number, step: number) => {
      const end = Math.min(present, to);
      for (let time = Math.max(course.launched, from); time <= end; time += step) {
        const price = this.model.priceAt(course, base, time);
        if (price > high) {
          high = price;
          highTime = time;
        } else if (price < low) {
          low = price;
          lowTime = time;
        }
      }
    };
    look(course.launched, present, 4 * DAY);
    look(present - 7 * DAY, present, 2 * HOUR);
    for (const [distance, step] of [
      [4 * DAY, 8 * HOUR],
      [8 * HOUR, 30 * MINUTE],
    ] as const) {
      const [aroundHigh, aroundLow] = [highTime, lowTime];
      look(aroundHigh - distance, aroundHigh + distance, step);
      look(aroundLow - distance, aroundLow + distance, step);
    }
    return {
      high: { price: roundPrice(high), time: highTime },
      low: { price: roundPrice(low), time: lowTime },
    };
  }

  /** Brings every coin to `now`; after a long sleep in larger steps. */
  private advance(now: number) {
    const step = Math.max(TICK, Math.ceil((now - this.present) / 100 / TICK) * TICK);
    while (this.present < now) {
      this.present = Math.min(this.present + step, now);
      for (const coin of this.everyCoin) {
        const known = coin.knownExtremes;
        const price = this.plainPriceAt(coin, this.present);
        if (!known || price === undefined) continue;
        if (price > known.high.price) known.high = { price, time: this.present };
        if (price < known.low.price) known.low = { price, time: this.present };
      }
    }
    this.value();
  }

  /** Works out what follows from the prices of the present moment. */
  private value() {
    for (const period of periods) {
      const start = periodStart(period, this.present);
      for (const coin of this.everyCoin) coin.past[period] = this.plainPriceAt(coin, start);
    }
    for (const coin of this.everyCoin) {
      const price = this.plainPriceAt(coin, this.present);
      if (price === undefined) continue;
      const { supply, turnover } = coin;
      coin.price = price;
      coin.marketCap = price * supply.available;
      coin.fullyDilutedMarketCap = price * (supply.max ?? supply.total);
      coin.volume24h = coin.marketCap * turnover * liveliness(coin, this.present);
    }
    this.everyCoin.sort((a, b) => (b.marketCap ?? -1) - (a.marketCap ?? -1));
    this.everyCoin.forEach((coin, index) => {
      if (coin.course) coin.rank = index + 1;
    });
  }
}
