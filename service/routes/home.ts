import { Hono } from 'hono';

import type {
  TAdBanner,
  TAppVersionCheck,
  TGlobalSearchData,
  TGlobalSearchGroup,
  THomeScreenData,
  TMarketWidgets,
  TStoryGroup,
} from '@/core/records';

import { homeItem, tokensOf } from '../coinRecords';
import { categories, type Entry, tags } from '../data/catalogue';
import { listCoins } from '../data/coinList';
import { funds } from '../data/funds';
import { launchpads } from '../data/launchpads';
import { market } from '../data/live';
import type { MarketCoin } from '../data/market';
import { DAY, HOUR, wave } from '../data/prices';
import { stories } from '../data/stories';
import { storyText } from '../data/storyTexts';
import { tokenSales } from '../data/tokenSales';
import { keptReply } from '../keptReplies';
import { pictureUrl } from '../pictures';

/** Small coins jump about: the lists of the home screen are about coins that people hold. */
const HOME_RANKS = 600;

const sumOf = (coins: readonly MarketCoin[], read: (coin: MarketCoin) => number | undefined) =>
  coins.reduce((sum, coin) => sum + (read(coin) ?? 0), 0);

const dominance = () =>
  ((market().coin('bitcoin')?.marketCap ?? 0) / sumOf(market().coins, ({ marketCap }) => marketCap)) * 100;

function homeList(mode: string, count = 5) {
  const query = { mode, period: '24H', count: String(count), rankTo: String(HOME_RANKS) };
  return listCoins(market().coins, market().time, query).coins.map((coin) => homeItem(market(), coin));
}

/** Market value and bitcoin's share over the last month. The largest coins stand for the rest. */
function marketHistory() {
  const now = market();
  const largest = now.coins.slice(0, 100);
  const whole = sumOf(now.coins, ({ marketCap }) => marketCap) / sumOf(largest, ({ marketCap }) => marketCap);
  const bitcoin = now.coin('bitcoin');
  const times = Array.from({ length: 31 }, (_, index) => now.time - (30 - index) * DAY);
  const marketCaps = times.map(
    (time) => whole * sumOf(largest, (coin) => (now.priceAt(coin, time) ?? 0) * coin.supply.available),
  );
  const shares = times.map(
    (time, index) =>
      (100 * ((bitcoin && now.priceAt(bitcoin, time)) ?? 0) * (bitcoin?.supply.available ?? 0)) /
      (marketCaps[index] ?? 1),
  );
  return { times, marketCaps, shares };
}

const changeOf = (values: number[], back = 1) =>
  Math.round(((values.at(-1) ?? 0) / (values.at(-1 - back) ?? 1) - 1) * 10_000) / 100;

const percentOf = (value: number) => Math.round(Math.min(98, Math.max(2, value)));

function widgets(): TMarketWidgets {
  const { times, marketCaps, shares } = marketHistory();
  const ratio = (coin: MarketCoin | undefined) => (coin?.price ?? 0) / (coin?.past['3M'] ?? Infinity);
  const others = market().coins.slice(1, 51);
  const ahead = others.filter((coin) => ratio(coin) > ratio(market().coin('bitcoin'))).length;
  return {
    // Greed grows with what the market earned in a week and in a month.
    fearAndGreedIndex: { today: percentOf(50 + changeOf(marketCaps, 7) * 2 + changeOf(marketCaps, 30)) },
    altcoinIndex: { current: percentOf((ahead / others.length) * 100) },
    btcDominanceChart: {
      btcDominance: shares.at(-1),
      changePercent: changeOf(shares),
      values: shares,
      timestamps: times,
    },
    marketCapChart: {
      current: marketCaps.at(-1),
      percentChange: changeOf(marketCaps),
      values: marketCaps,
      timestamps: times,
    },
  };
}

const banners = (): TAdBanner[] => [
  {
    bannerType: 'header app',
    title: 'Partner',
    buttonText: 'Trade with half the fees',
    url: 'https://northgate.example/welcome',
    image: pictureUrl('marks', 'northgate'),
    icon: pictureUrl('marks', 'northgate'),
  },
  {
    bannerType: 'button app',
    title: 'Partner',
    buttonText: 'Buy crypto in two minutes',
    url: 'https://coinharbor.example/start',
    image: pictureUrl('marks', 'coinharbor'),
    icon: pictureUrl('marks', 'coinharbor'),
  },
];

const storyGroups = (lang: string | undefined): TStoryGroup[] =>
  stories.map(({ name, slides }, group) => ({
    id: group + 1,
    name: storyText(name, lang),
    logo: pictureUrl('scenes', name),
    priority: group + 1,
    slides: slides.map(({ text, action }, index) => ({
      slide_id: (group + 1) * 100 + index + 1,
      img: pictureUrl('covers', `${name} ${index + 1}`),
      text: storyText(text, lang),
      actionText: action && storyText(action.label, lang),
      ...(action && 'link' in action && { actionType: 'web', actionLink: action.link }),
      ...(action &&
        'route' in action && {
          actionType: 'app',
          app: { routeName: action.route, params: action.params && `'${JSON.stringify(action.params)}'` },
        }),
    })),
  }));

function searchIndex(): TGlobalSearchData {
  const coins = market().coins;
  const item = ({ key, name, symbol }: MarketCoin) => ({ key, name, symbol, icon: pictureUrl('coins', key) });

  const leaders = new Map<string, MarketCoin[]>();
  const lead = (group: string, coin: MarketCoin) => {
    const own = leaders.get(group);
    if (!own) leaders.set(group, [coin]);
    else if (own.length < 5) own.push(coin);
  };
  const withSales: MarketCoin[] = [];
  for (const coin of coins) {
    lead(`category ${coin.categoryId}`, coin);
    for (const id of coin.tagIds) lead(`tag ${id}`, coin);
    for (const id of coin.fundIds) lead(`fund ${id}`, coin);
    const sales = tokenSales(market(), coin);
    if (sales.length > 0) withSales.push(coin);
    for (const { idoPlatformKey } of sales) lead(`launchpad ${idoPlatformKey}`, coin);
  }
  const group = (kind: string, id: number | string, key: string, name: string): TGlobalSearchGroup => ({
    key,
    name,
    icon: pictureUrl('logos', name),
    rankedCoins: (leaders.get(`${kind} ${id}`) ?? []).map((coin) => ({
      key: coin.key,
      icon: pictureUrl('coins', coin.key),
    })),
  });
  const groups = (kind: string, entries: Entry[]) =>
    entries.map(({ id, slug, name }) => group(kind, id, slug, name));

  return {
    coins: coins
      .filter(({ course }) => course)
      .map((coin) => ({
        ...item(coin),
        rank: coin.rank,
        tokenAddresses: tokensOf(coin).map(({ address }) => address),
      })),
    fundraising: withSales.map(item),
    funding: coins.filter(({ fundIds }) => fundIds.length > 0).map(item),
    idoPlatforms: launchpads.map(({ key, name }) => group('launchpad', key, key, name)),
    categories: groups('category', categories),
    tags: groups('tag', tags),
    funds: groups('fund', funds),
  };
}

export const homeRoutes = new Hono()
  .get('/v0/mobile-app/home', (c) => {
    const coins = market().coins;
    return c.json<THomeScreenData>({
      global: {
        allCurrencies: coins.length,
        totalMarketCap: sumOf(coins, ({ marketCap }) => marketCap),
        totalVolume24h: sumOf(coins, ({ volume24h }) => volume24h),
        btcDominance: dominance(),
        gas: {
          average: { gasPriceGwei: Number((0.4 + 3 * wave(11, market().time / (5 * HOUR))).toFixed(2)) },
        },
      },
      coins: {
        topRanked: homeList('all', 10),
        topGainers: homeList('gainers'),
        topLosers: homeList('losers'),
        newAth: homeList('ath'),
        newAtl: homeList('atl'),
      },
    });
  })
  .get('/v0/global/mobile-version', (c) => c.json<TAppVersionCheck>({ data: { updateStatus: 'none' } }))
  .get('/v0/banners', (c) => c.json(banners()))
  .get('/v0/mobile-app-stories', (c) => c.json(storyGroups(c.req.query('lang'))))
  .get('/mobile/v1/widgets', (c) => c.json(widgets()))
  .get('/mobile/v1/search', (c) => keptReply(c, 'search', 60, searchIndex));
