import manifest from 'cryptocurrency-icons/manifest.json';

import { categories, ecosystems, exchanges, MEME_CATEGORY_ID, platforms, slugOf, tags } from './catalogue';
import { knownCoins } from './knownCoins';
import { DAY, type PriceCourse } from './prices';
import { Random, seedOf } from './random';

/** What stays the same about a coin while its price moves. */
export type CoinFacts = {
  key: string;
  name: string;
  symbol: string;
  categoryId: number;
  tagIds: number[];
  fundIds: number[];
  exchangeIds: number[];
  platformIds: number[];
  ecosystemKeys: string[];
  supply: { available: number; total: number; max: number | null };
  lifeCycle: 'traded' | 'funding' | 'crowdsale' | 'scheduled' | 'inactive';
  /** Share of the market value that is traded in a day. */
  turnover: number;
  /** None: the coin has no price yet. */
  course?: PriceCourse | undefined;
};

const COIN_COUNT = 10_000;
const PROJECT_COUNT = 320;
const FUND_COUNT = 160;

const MARKET_OPENED = Date.UTC(2013, 3, 1);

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
  'a adia ara aris ax beam dex dra ea ella en eon era eth exa ia ica ida ight ima ina io ion ira is ium ix ium lo lux ma mos na nex nis nova o on ora os ra ro rix sa ta tara tha tion um una us va vex via vo wen xa yn za'.split(
    ' ',
  );

/** Symbols of the icon package that stand for money or nothing. */
const notCoins = new Set(['USD', 'EUR', 'GBP', 'JPY', 'CNY', 'RUB', 'GENERIC', 'SBERBANK', 'QIWI', 'BCC']);

const categoryIds = new Map(categories.map(({ slug, id }) => [slug, id]));
const platformIds = new Map(platforms.map(({ slug, id }) => [slug, id]));

const categoryId = (slug: string) => categoryIds.get(slug) ?? 0;

const memeTagIds = tags.filter(({ name }) => /Themed/.test(name)).map(({ id }) => id);
const otherTagIds = tags.filter(({ name }) => !/Themed|Layer 1|Layer 2/.test(name)).map(({ id }) => id);
const tagId = (name: string) => tags.find((tag) => tag.name === name)?.id ?? 0;

/** Keys that coins kept from their first names. */
const oldKeys: Record<string, string> = { USDC: 'usdcoin', DAI: 'multicollateraldai' };

export function makeCoins(now: number): CoinFacts[] {
  const takenKeys = new Set<string>();
  const takenSymbols = new Set<string>();

  function keyFor(name: string) {
    const slug = slugOf(name) || 'coin';
    let key = slug;
    for (let n = 2; takenKeys.has(key); n++) key = `${slug}-${n}`;
    takenKeys.add(key);
    return key;
  }

  /** What a coin of this size is like: where it trades, who paid for it, what it is tagged with. */
  function surroundings(random: Random, order: number, category: number, platform?: number) {
    const size = 1 - Math.log(order + 1) / Math.log(COIN_COUNT + 1);
    const isMeme = category === MEME_CATEGORY_ID;
    const homes = platform === undefined ? [] : [platform];
    if (platform !== undefined && random.chance(0.1 + size * 0.4)) {
      homes.push(...random.some(platforms, random.whole(1, 3)).map(({ id }) => id));
    }
    const unique = [...new Set(homes)];
    const ownTags = isMeme
      ? random.some(memeTagIds, random.whole(0, 1))
      : random.some(otherTagIds, random.whole(1, 4));
    if (category === categoryId('blockchain'))
      ownTags.unshift(tagId(random.chance(0.7) ? 'Layer 1' : 'Layer 2'));
    const fundCount =
      isMeme || random.chance(0.6 - size * 0.5) ? 0 : random.whole(1, 4 + Math.round(size * 6));
    const ecosystemPool = ecosystems.filter((_, index) => unique.includes(platforms[index]?.id ?? 0));
    return {
      platformIds: unique,
      tagIds: ownTags,
      fundIds: Array.from(
        { length: fundCount },
        () => 1 + Math.floor(random.next() ** 1.8 * FUND_COUNT),
      ).filter((id, index, ids) => ids.indexOf(id) === index),
      exchangeIds: random
        .some(exchanges, 1 + Math.round(size * 20 * random.between(0.6, 1)))
        .map(({ id }) => id)
        .sort((a, b) => a - b),
      ecosystemKeys: ecosystemPool.map(({ key }) => key),
    };
  }

  const coins: CoinFacts[] = knownCoins.map(
    ([symbol, name, price, supply, maxSupply, launched, firstPrice, category, platform], order) => {
      const key = keyFor(oldKeys[symbol] ?? name);
      const random = new Random(seedOf(key));
      takenSymbols.add(symbol);
      const available = supply * 1e6;
      const isStable = category === 'stablecoin';
      const max = maxSupply > 0 ? maxSupply * 1e6 : null;
      return {
        key,
        name,
        symbol,
        categoryId: categoryId(category),
        ...surroundings(random, order, categoryId(category), platformIds.get(platform ?? '')),
        supply: {
          available,
          total: max ? Math.max(available, max * random.between(0.85, 1)) : available,
          max,
        },
        lifeCycle: 'traded',
        turnover: isStable ? random.between(0.3, 0.6) : random.between(0.02, 0.12),
        course: {
          seed: seedOf(key),
          anchor: price,
          launched: Date.parse(`${launched}-01T00:00:00Z`) + random.whole(0, 27) * DAY,
          growth: Math.log(price / firstPrice),
          volatility: isStable
            ? 0.00008
            : symbol === 'PAXG'
              ? 0.006
              : symbol === 'BTC'
                ? 0.012
                : random.between(0.018, 0.034),
          beta: isStable || symbol === 'PAXG' ? 0 : random.between(0.8, 1.25),
        },
      };
    },
  );

  const otherNames = manifest.filter(
    ({ symbol }, index) =>
      !notCoins.has(symbol) && manifest.findIndex((other) => other.symbol === symbol) === index,
  );
  const random = new Random(7);

  function nextName(order: number): { name: string; symbol: string; category: string } {
    if (order % 4 === 0) {
      while (otherNames.length > 0) {
        const { name, symbol } = otherNames.splice(Math.floor(random.next() * otherNames.length), 1)[0] ?? {};
        if (name && symbol && !takenSymbols.has(symbol) && !takenKeys.has(slugOf(name))) {
          takenSymbols.add(symbol);
          return { name, symbol, category: random.pick(kinds)[1] };
        }
      }
    }
    for (;;) {
      const word = random.pick(beginnings) + random.pick(endings);
      const [second, category] = random.pick(kinds);
      const name = second ? `${word} ${second}` : word;
      if (takenKeys.has(slugOf(name))) continue;
      const letters = (word + second).toUpperCase();
      const short =
        letters.slice(0, 3 + (order % 3)) + (takenSymbols.has(letters.slice(0, 4)) ? letters.slice(-1) : '');
      takenSymbols.add(short);
      return { name, symbol: short, category };
    }
  }

  while (coins.length < COIN_COUNT + PROJECT_COUNT) {
    const order = coins.length;
    const { name, symbol, category } = nextName(order);
    const key = keyFor(name);
    const isProject = order >= COIN_COUNT;
    const total = random.pick([1e7, 2.1e7, 1e8, 5e8, 1e9, 1e9, 1e10, 1e11]) * (category === 'meme' ? 100 : 1);
    const available = isProject
      ? 0
      : Math.round(total * (random.chance(0.3) ? 1 : random.between(0.12, 0.95)));
    const marketCap = 2.1e8 * (100 / order) ** 2.1 * random.between(0.75, 1.3);
    const launched = now - (40 + random.next() ** 2 * ((now - MARKET_OPENED) / DAY - 40)) * DAY;
    const home =
      category === 'blockchain' || category === 'currency' ? undefined : random.some(platforms, 1)[0]?.id;
    coins.push({
      key,
      name,
      symbol,
      categoryId: categoryId(category),
      ...surroundings(random, isProject ? 400 + (order % 900) : order, categoryId(category), home),
      ...(isProject && { exchangeIds: [] }),
      supply: { available, total, max: random.chance(0.7) ? total : null },
      lifeCycle: isProject
        ? random.pick(['funding', 'funding', 'crowdsale', 'scheduled'] as const)
        : 'traded',
      turnover: 0.004 + 0.25 * random.next() ** 3,
      ...(!isProject && {
        course: {
          seed: seedOf(key),
          anchor: marketCap / available,
          launched: Math.round(launched / DAY) * DAY,
          growth: random.normal() * 1.3 - 1,
          volatility: random.between(0.02, 0.055),
          beta: random.between(0.4, 1.3),
        },
      }),
    });
  }
  return coins;
}
