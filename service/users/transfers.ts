import type { EnumNetworks } from '@/core/enums';
import type { TPortfolioTrackerTransaction } from '@/core/records';

import { market } from '../data/live';
import type { MarketCoin } from '../data/market';
import { Random, seedOf } from '../data/random';
import { coinRecord, priceOf } from './coinPrices';
import { coinsOf, isNativeOf, tokenAddress } from './wallets';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const DAYS_BACK = 120;

/** What a transaction moves: a coin, or a token that nobody knows. */
type Move = { coin?: MarketCoin; dollars: number; isSent: boolean; isPicture?: boolean };

/** The transfers of the last months. Some of them go to the person's other wallets. */
export function transfersOf(
  address: string,
  network: EnumNetworks,
  otherWallets: readonly string[] = [],
): TPortfolioTrackerTransaction[] {
  const coins = coinsOf(address, network);
  if (coins.length === 0) return [];
  const random = new Random(seedOf(`transfers ${address} ${network}`));
  const today = Math.floor(market().time / DAY) * DAY;

  return Array.from({ length: random.whole(8, 40) }, (_, index) => {
    const hash = `${tokenAddress(network, `${address} ${index}`)}${index.toString(16).padStart(24, '0')}`;
    const timestamp = today - Math.floor((random.next() ** 1.5 * DAYS_BACK * DAY) / MINUTE) * MINUTE;
    const stranger = tokenAddress(network, hash);
    const partner = otherWallets.length && random.chance(0.15) ? random.pick(otherWallets) : stranger;
    return drawMoves(random, coins).map((move) => ({
      hash,
      network,
      timestamp,
      from: { address: move.isSent ? address : partner },
      to: { address: move.isSent ? partner : address },
      ...describeCoin(move, network, hash, timestamp),
    }));
  }).flat();
}

function drawMoves(random: Random, coins: readonly MarketCoin[]): Move[] {
  const coin = random.pick(coins);
  const dollars = random.chance(0.1) ? 0.02 : random.between(1, 2500);
  const isSent = random.chance(0.5);
  const [second, third] = coins.filter((one) => one !== coin);
  const kind = random.next();

  if (kind < 0.08) return [{ dollars, isSent }];
  if (kind < 0.12) return [{ dollars: 1, isSent, isPicture: true }];
  // A payment in three parts.
  if (kind < 0.2) return [0.5, 0.3, 0.2].map((part) => ({ coin, dollars: dollars * part, isSent: false }));
  if (kind < 0.45 && second) {
    const swap = [
      { coin, dollars, isSent },
      { coin: second, dollars: dollars * 0.997, isSent: !isSent },
    ];
    // A little of a third coin comes back.
    return third && random.chance(0.3) ? [...swap, { coin: third, dollars: 1, isSent: false }] : swap;
  }
  return [{ coin, dollars, isSent }];
}

function describeCoin(
  { coin, dollars, isPicture }: Move,
  network: EnumNetworks,
  hash: string,
  timestamp: number,
) {
  const record = coin && coinRecord(coin.key);
  const price = coin ? priceOf(coin.key, timestamp) : 0;
  const isNative = coin !== undefined && isNativeOf(network, coin.key);
  return {
    coin: record && { key: record.key, name: record.name, symbol: coin.symbol, icon: record.image.x60 },
    price,
    value: price > 0 ? dollars / price : dollars,
    tokenStandard: isPicture ? 'ERC721' : isNative ? 'native' : 'ERC20',
    assetAddress: isNative ? '-' : tokenAddress(network, coin?.key ?? `unknown ${hash}`),
  };
}
