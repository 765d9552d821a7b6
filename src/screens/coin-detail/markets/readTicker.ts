import type { TCoinTicker, TNumeric } from '@/core/records';

/** The service sends figures as numbers or texts; 0 stands for one that it doesn't know. */
const read = (figure: TNumeric | undefined) => Number(figure) || undefined;

/**
 * The figures of a market, seen from the coin whose markets are listed. Where another coin is bought with it, the
 * prices are inverted, and so the highest becomes the lowest.
 */
export function readTicker(ticker: TCoinTicker, coinSymbol: string | undefined) {
  const { baseSymbol, quoteSymbol } = ticker;
  const isTurned = quoteSymbol === coinSymbol;
  const turn = (price: number | undefined) => price && (isTurned ? 1 / price : price);
  const [high, low] = isTurned ? [ticker.low, ticker.high] : [ticker.high, ticker.low];
  const last = turn(read(ticker.last));
  const lastUSD = read(ticker.lastUSD);
  const spread = parseFloat(`${ticker.spread}`);

  return {
    pair: `${baseSymbol}/${quoteSymbol}`,
    /** What the prices below are counted in. */
    symbol: isTurned ? baseSymbol : quoteSymbol,
    last: last ?? (isTurned ? undefined : 0),
    high: turn(read(high)),
    low: turn(read(low)),
    lastUSD: lastUSD ?? 0,
    /** Of one of the prices above. */
    toUSD: (price: number | undefined) => (price && last && lastUSD ? (price * lastUSD) / last : undefined),
    volumeUSD: read(ticker.volumeUSD) ?? 0,
    changePercent: read(ticker.changePercent),
    spread: Number.isNaN(spread) ? undefined : spread,
  };
}

/** Few markets have a spread that deserves more digits. */
export const writeSpread = (spread: number) => (spread > 0.001 ? `${spread.toFixed(3)}%` : '<0.001%');
