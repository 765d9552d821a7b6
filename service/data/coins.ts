import { categories, ecosystems, exchanges, MEME_CATEGORY_ID, platforms, tags } from './catalogue';
import { CoinNames } from './coinNames';
import { FUND_COUNT } from './funds';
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
  /** The installed icons have a picture under its symbol. */
  hasLogo: boolean;
  /** Share of the market value that is traded in a day. */
  turnover: number;
  /** Undefined while the coin has no price. */
  course?: PriceCourse | undefined;
};

/** Coins with a price. */
const COIN_COUNT = 10_000;
/** Projects that raise money and have no price yet. */
const PROJECT_COUNT = 320;

const MARKET_OPENED = Date.UTC(2013, 3, 1);

/** Tags that fit a category, the most usual first; the others fit everywhere. */
const tagNames: Record<string, string[]> = {
  currency: ['Proof of Work', 'Bitcoin Ecosystem'],
  blockchain: [
    'Layer 1',
    'Smart Contracts',
    'Proof of Stake',
    'Layer 2',
    'Rollup',
    'Modular',
    'Zero Knowledge',
  ],
  defi: [
    'Decentralized Exchange',
    'Governance',
    'Lending',
    'Yield Farming',
    'Liquid Staking',
    'Derivatives',
    'Restaking',
    'Insurance',
  ],
  stablecoin: ['Asset Backed', 'Algorithmic'],
  'artificial-intelligence': ['AI Agents', 'DePIN'],
  infrastructure: ['Developer Tools', 'Data Availability', 'Cross-chain', 'Account Abstraction', 'Identity'],
  gaming: ['Play to Earn', 'Marketplace', 'Gambling'],
  metaverse: ['Play to Earn', 'Marketplace'],
  nft: ['Marketplace', 'Music'],
  social: ['SocialFi', 'Identity'],
  storage: ['DePIN', 'Data Availability'],
  'real-world-assets': ['Asset Backed', 'Tokenized Gold'],
  meme: ['Dog Themed', 'Cat Themed'],
  sports: ['Fan Token'],
  privacy: ['Zero Knowledge', 'Proof of Work'],
  oracle: ['Prediction Market', 'Cross-chain'],
};
const anyTagNames = ['Staking', 'Governance', 'Venture Backed', 'Wallet', 'Launchpool'];

const tagIds = new Map(tags.map(({ name, id }) => [name, id]));
const toTagIds = (names: string[]) => names.flatMap((name) => tagIds.get(name) ?? []);
const fittingTagIds = new Map(categories.map(({ id, slug }) => [id, toTagIds(tagNames[slug] ?? [])]));
const anyTagIds = toTagIds(anyTagNames);

const categoryIds = new Map(categories.map(({ slug, id }) => [slug, id]));
const categoryId = (slug: string) => categoryIds.get(slug) ?? 0;
const platformIdOf = new Map(platforms.map(({ slug, id }) => [slug, id]));
const ecosystemKeys = new Map(platforms.map(({ id, slug }) => [id, slug]));
const knownEcosystems = new Set(ecosystems.map(({ key }) => key));
const platformIds = platforms.map(({ id }) => id);
const exchangeIds = exchanges.map(({ id }) => id);

/** Categories whose coins nobody invested in. */
const unfunded = new Set([MEME_CATEGORY_ID, categoryId('currency'), categoryId('stablecoin')]);
/** Categories whose coins have a network of their own. */
const native = new Set([categoryId('currency'), categoryId('blockchain')]);

/** What a coin of this size is like: where it lives and trades, what it is tagged with, who paid for it. */
function surroundings(random: Random, order: number, category: number, platform?: number) {
  const size = 1 - Math.log(order + 1) / Math.log(COIN_COUNT + 1);
  const homes = platform === undefined ? [] : [platform];
  if (platform !== undefined && random.chance(0.1 + size * 0.4)) {
    homes.push(...random.some(platformIds, random.whole(1, 3)).filter((id) => id !== platform));
  }
  const fitting = random.some(fittingTagIds.get(category) ?? [], random.whole(1, 3));
  const others = category === MEME_CATEGORY_ID || random.chance(0.5) ? [] : random.some(anyTagIds, 1);
  const investors =
    unfunded.has(category) || random.chance(0.6 - size) ? 0 : random.whole(1, 3 + Math.round(size * 8));
  return {
    platformIds: homes,
    ecosystemKeys: homes
      .flatMap((id) => ecosystemKeys.get(id) ?? [])
      .filter((key) => knownEcosystems.has(key)),
    tagIds: [...fitting, ...others],
    // The first funds have the most projects.
    fundIds: [
      ...new Set(
        Array.from({ length: investors }, () => 1 + Math.floor(random.next() * random.next() * FUND_COUNT)),
      ),
    ],
    exchangeIds: random
      .some(exchangeIds, 1 + Math.round(size * 20 * random.between(0.6, 1)))
      .sort((a, b) => a - b),
  };
}

/** Keys that coins kept from their first names. */
const oldKeys: Record<string, string> = { USDC: 'usdcoin', DAI: 'multicollateraldai' };

/** Usual change in a day of coins that are calmer than the rest. */
const calm: Record<string, number> = { BTC: 0.012, PAXG: 0.006 };

/** How much of all that there can ever be exists. Tokens are made at once; only currencies are mined bit by bit. */
function mintedShare(category: string, random: Random) {
  const mined = random.between(0.85, 1);
  return category === 'currency' ? mined : 1;
}

function knownCoin(
  [
    symbol,
    name,
    price,
    supply,
    maxSupply,
    launched,
    firstPrice,
    category,
    platform,
  ]: (typeof knownCoins)[number],
  order: number,
  names: CoinNames,
): CoinFacts {
  const key = names.take(oldKeys[symbol] ?? name, symbol);
  const random = new Random(seedOf(key));
  const available = supply * 1e6;
  const max = maxSupply > 0 ? maxSupply * 1e6 : null;
  const isStable = category === 'stablecoin';
  const isMeme = category === 'meme';
  return {
    key,
    name,
    symbol,
    hasLogo: true,
    categoryId: categoryId(category),
    ...surroundings(random, order, categoryId(category), platformIdOf.get(platform ?? '')),
    supply: {
      available,
      total: max ? Math.max(available, max * mintedShare(category, random)) : available,
      max,
    },
    lifeCycle: 'traded',
    turnover: isStable ? random.between(0.3, 0.6) : random.between(0.015, 0.06),
    course: {
      seed: seedOf(key),
      anchor: price,
      launched: Date.parse(`${launched}-01T00:00:00Z`) + random.whole(0, 27) * DAY,
      growth: Math.log(price / firstPrice),
      volatility: isStable
        ? 0.00008
        : (calm[symbol] ?? (isMeme ? random.between(0.035, 0.05) : random.between(0.018, 0.034))),
      beta: isStable || symbol === 'PAXG' ? 0 : random.between(0.8, 1.25),
    },
  };
}

function smallCoin(order: number, names: CoinNames, now: number): CoinFacts {
  const { name, symbol, category: slug, hasLogo } = names.next(order);
  const key = names.take(name, symbol);
  const random = new Random(seedOf(key));
  const isProject = order >= COIN_COUNT;
  const category = categoryId(slug);
  const isMeme = category === MEME_CATEGORY_ID;
  const home = native.has(category) ? undefined : random.some(platformIds, 1)[0];
  const total = random.pick([1e7, 2.1e7, 1e8, 5e8, 1e9, 1e9, 1e10, 1e11]) * (isMeme ? 100 : 1);
  const available = isProject ? 0 : Math.round(total * (random.chance(0.3) ? 1 : random.between(0.12, 0.95)));
  const marketCap = 2.1e8 * (100 / order) ** 2.1 * random.between(0.75, 1.3);
  const age = 6 + random.next() ** 2 * ((now - MARKET_OPENED) / DAY - 6);
  const { exchangeIds: markets, ...rest } = surroundings(random, isProject ? 60 : order, category, home);
  return {
    key,
    name,
    symbol,
    hasLogo,
    categoryId: category,
    ...rest,
    exchangeIds: isProject ? [] : markets,
    supply: { available, total, max: random.chance(0.7) ? total : null },
    lifeCycle: isProject ? random.pick(['funding', 'funding', 'crowdsale', 'scheduled'] as const) : 'traded',
    turnover: 0.004 + 0.25 * random.next() ** 3,
    course: isProject
      ? undefined
      : {
          seed: seedOf(key),
          anchor: marketCap / available,
          launched: now - Math.round(age) * DAY,
          growth: random.normal() * 1.3 - 1,
          volatility: random.between(0.02, 0.055) * (isMeme ? 1.6 : 1),
          beta: random.between(0.4, 1.3),
        },
  };
}

/** All coins, roughly by size; `now` is the beginning of a day. */
export function makeCoins(now: number): CoinFacts[] {
  const names = new CoinNames();
  const coins = knownCoins.map((known, order) => knownCoin(known, order, names));
  while (coins.length < COIN_COUNT + PROJECT_COUNT) coins.push(smallCoin(coins.length, names, now));
  return coins;
}
