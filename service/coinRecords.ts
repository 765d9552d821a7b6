import type { TCoinListItem, TCurrencyAmounts, THistPrices } from '@/core/records';

import { categories, platforms } from './data/catalogue';
import { type Market, type MarketCoin, percentChange, periods } from './data/market';
import { hash, seedOf } from './data/random';
import { crowdsales } from './data/tokenSales';
import { initialSupplyOf } from './data/vesting';
import { pictureUrl } from './pictures';

const categoryNames = new Map(categories.map(({ id, name }) => [id, name]));

export const categoryName = ({ categoryId }: MarketCoin) => categoryNames.get(categoryId);

export const amounts = (market: Market, USD: number | undefined): TCurrencyAmounts | undefined =>
  USD === undefined
    ? undefined
    : {
        USD,
        BTC: USD / (market.coin('bitcoin')?.price ?? 1),
        ETH: USD / (market.coin('ethereum')?.price ?? 1),
      };

export function pastPrices(coin: MarketCoin): THistPrices {
  const prices: THistPrices = {};
  for (const period of periods) {
    const USD = coin.past[period];
    if (USD !== undefined) prices[period] = { USD };
  }
  return prices;
}

/** Volumes of most lists are counted in coins, not in dollars. */
export const coinVolume = ({ volume24h, price }: MarketCoin) =>
  volume24h !== undefined && price ? Math.round(volume24h / price) : undefined;

/** What the first tenth of all tokens is worth at the price of their sale. */
export const initialMarketCap = (market: Market, coin: MarketCoin, salePrice: number | undefined) =>
  salePrice && salePrice * initialSupplyOf(market, coin);

/** A coin of every list but the paged one. */
export function listItem(market: Market, coin: MarketCoin): TCoinListItem {
  const sale = coin.course ? undefined : crowdsales(market, coin)[0];
  return {
    key: coin.key,
    name: coin.name,
    symbol: coin.symbol,
    rank: coin.rank,
    image: { x60: pictureUrl('coins', coin.key) },
    category: categoryName(coin),
    lifeCycle: coin.lifeCycle,
    price: coin.price === undefined ? undefined : { USD: coin.price },
    histPrices: pastPrices(coin),
    marketCap: coin.marketCap,
    volume24h: coinVolume(coin),
    athPrice: coin.high && { USD: coin.high.price },
    initialMarketCap: initialMarketCap(market, coin, sale?.price?.USD),
  };
}

/** The same with a large picture and its change as a number, as the home screen shows it. */
export function homeItem(market: Market, coin: MarketCoin): TCoinListItem {
  const icon = pictureUrl('coins', coin.key);
  return {
    ...listItem(market, coin),
    image: { native: icon, x60: icon },
    changePercent: percentChange(coin, '24H'),
  };
}

/** How much weight the coin's X account has, and how many follow it. Projects without a price have both, too. */
export function xScoreOf({ key, rank = 40 + (seedOf(key) % 4000) }: MarketCoin) {
  const twitterScore = Math.max(3, Math.round(1000 - 105 * Math.log(rank + 1)));
  return { twitterScore, followersCount: twitterScore ** 2 * (3 + (seedOf(key) % 9)) };
}

const hexDigits = (seed: number, length: number) => {
  let digits = '';
  for (let part = 0; digits.length < length; part++) {
    digits += Math.floor(hash(seed, part) * 0x100000000)
      .toString(16)
      .padStart(8, '0');
  }
  return digits.slice(0, length);
};

/** Some platforms go by the key of their coin. */
const coinsOfPlatforms: Record<string, string> = {
  'bnb-smart-chain': 'bnb',
  polygon: 'matic-network',
  cronos: 'crypto-com-cro',
};

/** Contracts of a coin on the networks where it is a token. */
export const tokensOf = (coin: MarketCoin) =>
  platforms
    .filter(({ id }) => coin.platformIds.includes(id))
    .map((platform) => ({
      platformName: platform.name,
      platformKey: coinsOfPlatforms[platform.slug] ?? platform.slug,
      address: `0x${hexDigits(seedOf(coin.key) ^ platform.id, 40)}`,
      decimals: 18,
      explorerUrl: platform.explorer,
    }));
