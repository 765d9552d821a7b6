import { market } from '../data/live';
import { pictureUrl } from '../pictures';

/** The US dollar is a coin like others for people who note what they paid. */
export const DOLLAR = 'united-states-dollar';

/** Dollars for one unit now or at an earlier moment; 0 where no price is known. */
export function priceOf(coinKey: string, time?: number): number {
  if (coinKey === DOLLAR) return 1;
  const coin = market().coin(coinKey);
  if (!coin) return 0;
  return (time === undefined ? coin.price : market().priceAt(coin, Math.min(time, market().time))) ?? 0;
}

/** The coin as lists of a person's own data show it; nothing for an unknown key. */
export function coinRecord(coinKey: string) {
  const isDollar = coinKey === DOLLAR;
  const coin = market().coin(coinKey);
  if (!coin && !isDollar) return undefined;
  const past = Object.entries(coin?.past ?? {}).map(([period, USD]) => [period, { USD }] as const);
  return {
    key: coinKey,
    name: coin?.name ?? 'US Dollar',
    symbol: coin?.symbol ?? 'USD',
    rank: coin?.rank,
    image: { x60: pictureUrl('coins', coinKey) },
    price: { USD: priceOf(coinKey) },
    histPrices: Object.fromEntries(past),
    marketCap: coin?.marketCap,
    volume24h: coin?.volume24h !== undefined && coin.price ? coin.volume24h / coin.price : undefined,
  };
}

export const coinRecords = (coinKeys: Iterable<string>) =>
  [...new Set(coinKeys)].flatMap((key) => coinRecord(key) ?? []);
