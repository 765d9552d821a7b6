import { Market } from './market';
import { nextUnlock } from './vesting';

/** The one market of this service, made when the first one asks. */
let shared: Market | undefined;

export const market = () => (shared ??= new Market());

/** Works out between requests what the first lists of a day would wait for: highs, lows and unlocks. */
export async function explore() {
  for (const [index, coin] of [...market().coins].entries()) {
    if (index % 50 === 0) await new Promise(setImmediate);
    void coin.high;
    nextUnlock(market(), coin);
  }
}
