import manifest from 'cryptocurrency-icons/manifest.json';

import { slugOf } from './catalogue';
import { Random } from './random';

/** Second words of a made-up coin's name, with the category they belong to. */
const kinds: [word: string, category: string][] = [
  ['Protocol', 'defi'],
  ['Finance', 'defi'],
  ['Swap', 'defi'],
  ['Network', 'blockchain'],
  ['Chain', 'blockchain'],
  ['AI', 'artificial-intelligence'],
  ['Labs', 'infrastructure'],
  ['Inu', 'meme'],
  ['Cat', 'meme'],
  ['Frog', 'meme'],
  ['Games', 'gaming'],
  ['Quest', 'gaming'],
  ['Pay', 'payments'],
  ['Token', 'blockchain-service'],
  ['World', 'metaverse'],
  ['Art', 'nft'],
  ['Social', 'social'],
  ['Vault', 'storage'],
  ['Estate', 'real-world-assets'],
  ['Veil', 'privacy'],
  ['Feed', 'oracle'],
  ['Energy', 'energy'],
  ['Sports', 'sports'],
  ['Exchange', 'exchange-token'],
  ['Health', 'health'],
  ['Launch', 'launchpad'],
  ['', 'currency'],
];

const beginnings =
  'Al An Ar Bel Bri Cal Cel Cor Dar Del Dor El Fal Fen Gal Hel Il Jar Kal Kor Lor Lu Mar Mel Mor Nar Nim Nor Ol Or Pal Per Quil Ra Rin Sal Sel Sol Tar Tel Tor Ul Val Vel Ver Vor Wil Xan Yor Zan Zel Zor'.split(
    ' ',
  );
const endings =
  'a adia ara aris ax beam dex dra ea ella en eon era eth exa ia ica ida ight ima ina io ion ira is ium ix lo lux ma mos na nex nis nova o on ora os ra ro rix sa ta tara tha tion um una us va vex via vo wen xa yn za'.split(
    ' ',
  );

/** Symbols of the icon package that stand for money, for something worth a fixed sum, or for nothing. */
const notCoins = new Set(
  'USD EUR GBP JPY CNY RUB GENERIC SBERBANK QIWI BCC WBTC GUSD TUSD HUSD PAX SAI AEUR AUDR SBD'.split(' '),
);

type CoinName = {
  name: string;
  symbol: string;
  category: string;
  /** The installed icons have a picture under the symbol. */
  hasLogo: boolean;
};

/** Hands out names, symbols and keys; no key twice. */
export class CoinNames {
  private readonly keys = new Set<string>();
  private readonly symbols = new Set<string>();
  private readonly random = new Random(7);
  /** Smaller coins that have a logo; every fourth name is one of them while they last. */
  private readonly withLogo = [...new Map(manifest.map((coin) => [coin.symbol, coin])).values()].filter(
    ({ symbol }) => !notCoins.has(symbol),
  );

  take(name: string, symbol: string) {
    const slug = slugOf(name) || 'coin';
    let key = slug;
    for (let n = 2; this.keys.has(key); n++) key = `${slug}-${n}`;
    this.keys.add(key);
    this.symbols.add(symbol);
    return key;
  }

  next(order: number): CoinName {
    return (order % 4 === 0 && this.nextWithLogo()) || this.invent(order);
  }

  private nextWithLogo(): CoinName | undefined {
    while (this.withLogo.length > 0) {
      const { name, symbol } = this.withLogo.splice(this.random.whole(0, this.withLogo.length - 1), 1)[0]!;
      if (!this.symbols.has(symbol) && !this.keys.has(slugOf(name))) {
        return { name, symbol, category: this.random.pick(kinds)[1], hasLogo: true };
      }
    }
    return undefined;
  }

  private invent(order: number): CoinName {
    for (;;) {
      const word = this.random.pick(beginnings) + this.random.pick(endings);
      const [second, category] = this.random.pick(kinds);
      const name = second ? `${word} ${second}` : word;
      if (this.keys.has(slugOf(name))) continue;
      const letters = (word + second).toUpperCase();
      const short = letters.slice(0, 3 + (order % 3));
      const symbol = this.symbols.has(short) ? short + letters.slice(-1) : short;
      return { name, symbol, category, hasLogo: false };
    }
  }
}
