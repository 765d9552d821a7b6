import { type CoinFacts, makeCoins } from './coins';
import { DAY, HOUR, MINUTE, type PriceCourse, PriceModel, roundPrice, wave } from './prices';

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
  readonly hasLogo: boolean;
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
    this.hasLogo = facts.hasLogo;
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

/** How busy the trade in a coin is, around 1. */
const liveliness = ({ course }: MarketCoin, time: number) =>
  0.6 + 0.8 * wave(course?.seed ?? 0, time / (9 * HOUR));

/** Moves on by the minute; everything that is asked between two minutes agrees. */
const TICK = MINUTE;

/** The beginnings of periods move on in larger steps: the price of a month ago needs no minute. */
const PAST_TICK = 10 * MINUTE;

/** So many coins have charts that people know well. */
const FAMOUS = 100;

/** Distance of the looks at a coin's whole life. */
const OUTLINE_STEP = 20 * DAY;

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
    this.everyCoin.forEach((coin, order) => this.findExtremes(coin, order < FAMOUS));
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
    const price = roundPrice(this.rawPrice(coin, time));
    return high && low ? Math.min(high.price, Math.max(low.price, price)) : price;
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

  private rawPrice(coin: MarketCoin, time: number) {
    return coin.course ? this.model.priceAt(coin.course, coin.base, time) : 0;
  }

  /** All-time high and low so far: the outline tells where to look closely. */
  private findExtremes(coin: MarketCoin, isFamous: boolean) {
    if (!coin.course) return;
    const { launched } = coin.course;
    let highest = -Infinity;
    let lowest = Infinity;
    let nearHigh = launched;
    let nearLow = launched;
    for (let time = launched; time < this.present; time += OUTLINE_STEP) {
      const outline = this.model.outlineAt(coin.course, time);
      if (outline > highest) {
        highest = outline;
        nearHigh = time;
      }
      if (outline < lowest) {
        lowest = outline;
        nearLow = time;
      }
    }

    let highTime = this.present;
    let lowTime = this.present;
    let high = this.rawPrice(coin, this.present);
    let low = high;
    const look = (from: number, to: number, step: number) => {
      for (let time = Math.max(launched, from); time < Math.min(this.present, to); time += step) {
        const price = this.rawPrice(coin, time);
        if (price > high) {
          high = price;
          highTime = time;
        } else if (price < low) {
          low = price;
          lowTime = time;
        }
      }
    };
    look(nearHigh - OUTLINE_STEP, nearHigh + OUTLINE_STEP, 2 * DAY);
    look(nearLow - OUTLINE_STEP, nearLow + OUTLINE_STEP, 2 * DAY);
    if (isFamous) look(launched, this.present, DAY);
    // Where the last days go higher or lower, people see it.
    look(this.present - 7 * DAY, this.present, DAY / 2);
    coin.high = { price: roundPrice(high), time: highTime };
    coin.low = { price: roundPrice(low), time: lowTime };
  }

  /** Brings every coin to `now`; after a long sleep in larger steps. */
  private advance(now: number) {
    const step = Math.max(TICK, Math.ceil((now - this.present) / 100 / TICK) * TICK);
    while (this.present < now) {
      this.present = Math.min(this.present + step, now);
      for (const coin of this.everyCoin) {
        if (!coin.high || !coin.low) continue;
        const price = roundPrice(this.rawPrice(coin, this.present));
        if (price > coin.high.price) coin.high = { price, time: this.present };
        if (price < coin.low.price) coin.low = { price, time: this.present };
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
      coin.volume24h = coin.marketCap * turnover * liveliness(coin, this.present);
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
