import { exchanges } from './catalogue';
import { rangeBetween } from './charts';
import type { Market, MarketCoin } from './market';
import { DAY } from './prices';
import { Random, seedOf } from './random';

export type Ticker = {
  id: number;
  exchange: { id: number; name: string; slug: string };
  isDex: boolean;
  base: MarketCoin;
  quote: MarketCoin;
  /** In the quote coin, like the high and the low. */
  last: number;
  /** The price of the coin whose markets these are, and its change against the other one. */
  lastUSD: number;
  changePercent: number;
  volumeUSD: number;
  high: number;
  low: number;
  spread: number;
};

type MarketType = 'spot' | 'futures';

const quoteKeys = ['tether', 'usdcoin', 'bitcoin', 'ethereum', 'bnb'];

const isDex = ({ name }: { name: string }) => /swap|dex/i.test(name);

/** The markets where a coin is bought with others; their volumes add up to the coin's own. */
export function tickersOf(market: Market, coin: MarketCoin, type: MarketType): Ticker[] {
  const { price, volume24h } = coin;
  if (!price || !volume24h) return [];
  const day = rangeBetween(market, coin, market.time - DAY, market.time);
  const quotes = quoteKeys.flatMap((key) => market.coin(key) ?? []).filter((quote) => quote !== coin);

  const markets = exchanges
    .filter(({ id }) => coin.exchangeIds.includes(id))
    .filter((exchange) => type === 'spot' || (!isDex(exchange) && (coin.rank ?? 0) <= 400))
    .flatMap((exchange) => {
      const random = new Random(seedOf(`${coin.key} ${exchange.slug} ${type}`));
      const count = Math.min(quotes.length, 1 + Math.floor(random.next() * (coin.exchangeIds.length / 5)));
      return quotes.slice(0, count).map((quote, place) => ({
        exchange,
        quote,
        // Little of a large coin is paid for with a small one.
        weight: (random.between(0.1, 1) ** 2 / (place + 1)) * Math.min(1, (quote.volume24h ?? 0) / volume24h),
        lean: 1 + random.normal() * 0.0006,
        spread: random.between(0.01, 0.4),
      }));
    });
  const allWeight = markets.reduce((sum, { weight }) => sum + weight, 0);

  return markets.map(({ exchange, quote, weight, lean, spread }) => {
    const quotePrice = quote.price ?? 1;
    const lastUSD = price * lean;
    const quoteBefore = quote.past['24H'] ?? quotePrice;
    const before = (coin.past['24H'] ?? price) / quoteBefore;
    return {
      id: (seedOf(`${coin.key}/${quote.key}@${exchange.slug} ${type}`) % 90_000_000) + 1,
      exchange,
      isDex: isDex(exchange),
      base: coin,
      quote,
      last: lastUSD / quotePrice,
      lastUSD,
      volumeUSD: (volume24h * weight) / allWeight,
      changePercent: (price / quotePrice / before - 1) * 100,
      high: Math.max(day?.high.price ?? price, lastUSD) / quotePrice,
      low: Math.min(day?.low.price ?? price, lastUSD) / quotePrice,
      spread: Number(spread.toFixed(3)),
    };
  });
}

const volumeOf = (tickers: readonly Ticker[]) => tickers.reduce((sum, { volumeUSD }) => sum + volumeUSD, 0);

/** Coins whose markets also stand under the coins that they are priced in. */
const LARGEST_COINS = 400;

const priced = new Map<MarketType, { time: number; tickers: Ticker[] }>();

function tickersOfLargest(market: Market, type: MarketType) {
  const known = priced.get(type);
  if (known?.time === market.time) return known.tickers;
  const tickers = market.coins.slice(0, LARGEST_COINS).flatMap((coin) => tickersOf(market, coin, type));
  priced.set(type, { time: market.time, tickers });
  return tickers;
}

/**
 * Every market of a coin; their volumes add up to its own. Only a few coins serve as the price of others; the most used
 * of them has thousands of markets.
 */
export function marketsOf(market: Market, coin: MarketCoin, type: MarketType): Ticker[] {
  const own = tickersOf(market, coin, type);
  if (!coin.price || !quoteKeys.includes(coin.key)) return own;
  const { price } = coin;
  const others = tickersOfLargest(market, type)
    .filter(({ quote }) => quote === coin)
    .map((ticker) => ({
      ...ticker,
      lastUSD: price,
      changePercent: (1 / (1 + ticker.changePercent / 100) - 1) * 100,
    }));
  const all = [...own, ...others];
  const part = volumeOf(own) / volumeOf(all);
  return all.map((ticker) => ({ ...ticker, volumeUSD: ticker.volumeUSD * part }));
}
