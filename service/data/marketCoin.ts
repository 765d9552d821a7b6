import type { CoinFacts } from './coins';
import type { PriceCourse } from './prices';

export const periods = ['24H', '7D', '14D', 'MTD', '30D', '3M', '6M', 'YTD', '1Y'] as const;
export type Period = (typeof periods)[number];

export type Mark = { price: number; time: number };
export type Extremes = { high: Mark; low: Mark };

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
  /** The price at the beginning of each period; none where the coin is younger. */
  readonly past = noPast();
  /** Filled when somebody first asks for the high or the low. */
  knownExtremes: Extremes | undefined = undefined;

  constructor(
    facts: CoinFacts,
    /** What `PriceModel.baseOf` says of the course. */
    readonly base: number,
    private readonly findExtremes: (coin: MarketCoin) => Extremes | undefined,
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

  private get extremes() {
    return (this.knownExtremes ??= this.findExtremes(this));
  }

  /** The all-time high. */
  get high() {
    return this.extremes?.high;
  }

  /** The all-time low. */
  get low() {
    return this.extremes?.low;
  }
}

export const percentChange = (coin: MarketCoin, period: Period) => {
  const before = coin.past[period];
  return coin.price === undefined || before === undefined ? undefined : (coin.price / before - 1) * 100;
};
