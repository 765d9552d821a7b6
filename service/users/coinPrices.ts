import { listItem } from '../coinRecords';
import { market } from '../data/live';
import { pictureUrl } from '../pictures';

/** In people's transactions the US dollar is a coin like any other. */
export const DOLLAR = 'united-states-dollar';

/** Dollars for one unit now or at an earlier moment; 0 where no price is known. */
export function priceOf(coinKey: string, time?: number): number {
  if (coinKey === DOLLAR) return 1;
  const coin = market().coin(coinKey);
  if (!coin) return 0;
  return (time === undefined ? coin.price : market().priceAt(coin, Math.min(time, market().time))) ?? 0;
}

const picture = (name: string) => ({ x60: pictureUrl('coins', name) });

/** The coin as the lists of a person's own data show it; nothing for an unknown key. */
export function coinRecord(coinKey: string) {
  if (coinKey === DOLLAR) {
    return {
      key: DOLLAR,
      name: 'US Dollar',
      symbol: 'USD',
      image: picture('USD'),
      price: { USD: 1 },
      histPrices: {},
    };
  }
  const coin = market().coin(coinKey);
  return coin && { ...listItem(market(), coin), image: picture(coinKey) };
}

export const coinRecords = (coinKeys: Iterable<string>) =>
  [...new Set(coinKeys)].flatMap((key) => coinRecord(key) ?? []);
