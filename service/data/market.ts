import { type CoinFacts, makeCoins } from './coins';
import { DAY, MINUTE, type PriceCourse, PriceModel } from './prices';

export const periods = ['24H', '7D', '14D', 'MTD', '30D', '3M', '6M', 'YTD', '1Y'] as const;
export type Period = (typeof periods)[number];

type Mark = { price: number; time: number };

const noPast = (): Record<Period, number | undefined> => ({
  '24H': undefined,
  '7D': undefined,
  '14D': undefined,
  MTD: undefined,
  '30D': undefined,
  '3M': undefined,
  '6M': undefined,
  YTD: undefined,
  '1Y': undefined,
});

/** A coin as it stands at the market's present moment. All have the same fields in the same order, which is fast. */
export class MarketCoin {
  readonly key: string;
  readonly name: string;
  readonly symbol: string;
  readonly categoryId: number;
  readonly tagIds: number[];
  readonly fundIds: number[];
  readonly exchangeIds: number[];
  readonly platformIds: number[];
  readonly ecosystemKeys: string[];
  readonly supply: CoinFacts['supply'];
  readonly lifeCycle: CoinFacts['lifeCycle'];
  readonly turnover: number;
  readonly course: PriceCourse | undefined;

  /** By market value; none without a price. */
  rank: number | undefined = undefined;
  price: number | undefined = undefined;
  marketCap: number | undefined = undefined;
  fullyDilutedMarketCap: number | undefined = undefined;
  /** In dollars. */
  volume24h: number | undefined = undefined;
  high: Mark | undefined = undefined;
  low: Mark | undefined = undefined;
  /** The price at the beginning of each period; none where the coin is younger. */
  readonly past = noPast();

  constructor(
    facts: CoinFacts,
    /** What `PriceModel.baseOf` says of the course. */
    readonly base: number,
  ) {
    this.key = facts.key;
    this.name = facts.name;
    this.symbol = facts.symbol;
    this.categoryId = facts.categoryId;
    this.tagIds = facts.tagIds;
    this.fundIds = facts.fundIds;
    this.exchangeIds = facts.exchangeIds;
    this.platformIds = facts.platformIds;
    this.ecosystemKeys = facts.ecosystemKeys;
    this.supply = facts.supply;
    this.lifeCycle = facts.lifeCycle;
    this.turnover = facts.turnover;
    this.course = facts.course;
  }
}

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

/** The beginnings of periods move on in larger steps: the price of a month ago needs no minute. */
const PAST_TICK = 10 * MINUTE;

/** Ten thousand coins with prices, moving with the clock. */
export class Market {
  private readonly model: PriceModel;
  private readonly everyCoin: MarketCoin[];
  private readonly byKey: Map<string, MarketCoin>;
  private present: number;
  private pastTime = 0;

  constructor(private readonly clock: () => number = Date.now) {
    const now = this.lastTick();
    this.model = new PriceModel(Math.floor(now / DAY) * DAY);
    this.everyCoin = makeCoins(this.model.anchorTime).map(
      (facts) => new MarketCoin(facts, facts.course ? this.model.baseOf(facts.course) : 0),
    );
    this.byKey = new Map(this.everyCoin.map((coin) => [coin.key, coin]));
    this.present = now;
    this.everyCoin.forEach((coin, order) => this.findExtremes(coin, order < 100 ? 4 * DAY : 64 * DAY));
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
    const { course, high, low } = coin;
    if (!course || time < course.launched || time > this.present) return undefined;
    const price = this.rawPrice(coin, time);
    return high && low ? Math.min(high.price, Math.max(low.price, price)) : price;
  }

  private keepTime() {
    const now = this.lastTick();
    if (now > this.present) this.advance(now);
  }

  private lastTick() {
    return Math.floor(this.clock() / TICK) * TICK;
  }

  private rawPrice(coin: MarketCoin, time: number) {
    return coin.course ? this.model.priceAt(coin.course, coin.base, time) : 0;
  }

  /** All-time high and low so far: a coarse look first, then a close one where it paid. */
  private findExtremes(coin: MarketCoin, step: number) {
    if (!coin.course) return;
    const { present } = this;
    const { launched } = coin.course;
    let high: Mark = { price: -Infinity, time: 0 };
    let low: Mark = { price: Infinity, time: 0 };
    const look = (from: number, to: number, by: number) => {
      for (let time = Math.max(launched, from); time <= Math.min(present, to); time += by) {
        const price = this.rawPrice(coin, time);
        if (price > high.price) high = { price, time };
        if (price < low.price) low = { price, time };
      }
    };
    look(launched, present, step);
    look(high.time - step, high.time + step, step / 8);
    look(low.time - step, low.time + step, step / 8);
    look(present, present, 1);
    coin.high = high;
    coin.low = low;
  }

  /** Brings every coin to `now`; after a long sleep in larger steps. */
  private advance(now: number) {
    const step = Math.max(TICK, Math.ceil((now - this.present) / 100 / TICK) * TICK);
    while (this.present < now) {
      this.present = Math.min(this.present + step, now);
      for (const coin of this.everyCoin) {
        if (!coin.high || !coin.low) continue;
        const mark = { price: this.rawPrice(coin, this.present), time: this.present };
        if (mark.price > coin.high.price) coin.high = mark;
        if (mark.price < coin.low.price) coin.low = mark;
      }
    }
    this.value();
  }

  /** Works out what follows from the prices of the present moment. */
  private value() {
    const pastTime = Math.floor(this.present / PAST_TICK) * PAST_TICK;
    if (pastTime !== this.pastTime) this.lookBack(pastTime);
    for (const coin of this.everyCoin) {
      const price = this.priceAt(coin, this.present);
      if (price === undefined) continue;
      const { supply, turnover } = coin;
      coin.price = price;
      coin.marketCap = price * supply.available;
      coin.fullyDilutedMarketCap = price * (supply.max ?? supply.total);
      coin.volume24h = coin.marketCap * turnover;
    }
    this.everyCoin.sort((a, b) => (b.marketCap ?? -1) - (a.marketCap ?? -1));
    this.everyCoin.forEach((coin, index) => {
      if (coin.course) coin.rank = index + 1;
    });
  }

  private lookBack(time: number) {
    this.pastTime = time;
    for (const period of periods) {
      const start = periodStart(period, time);
      for (const coin of this.everyCoin) coin.past[period] = this.priceAt(coin, start);
    }
  }
}
