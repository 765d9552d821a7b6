import { Hono } from 'hono';

import type {
  TFundDetail,
  TFundFollowing,
  TFundInvestmentFocusItem,
  TFundListItem,
  TFundRecentFundingRound,
  TFundsListAvailableFilters,
  TFundSocialActivity,
  TFundTopInvestor,
  TFundTrending,
} from '@/core/records';

import { categoryName } from '../coinRecords';
import { categories, slugOf } from '../data/catalogue';
import {
  countriesOf,
  focusOf,
  type FundFigures,
  fundFigures,
  type Investment,
  recentOf,
  roundSizesOf,
  roundsSince,
  stagesOf,
  startOf,
  timeOf,
  trackOf,
} from '../data/fundFigures';
import { describeFund, type Fund, fundCategories, fundLinks } from '../data/funds';
import { market } from '../data/live';
import { fullName } from '../data/people';
import { DAY } from '../data/prices';
import { hash, Random, seedOf } from '../data/random';
import { investorJobs, teamOf } from '../data/team';
import { entryOf } from '../entryOf';
import { sortedBy } from '../listFilters';
import { ownAddress, pictureUrl } from '../pictures';
import type { Sent } from '../Sent';
import { failure, wantedBy } from './requests';

const figures = () => fundFigures(market());

function fundOf(slug: string): FundFigures {
  const fund = figures().find((one) => one.fund.slug === slug);
  if (!fund) throw failure(404, 'Fund not found');
  return fund;
}

const logoOf = ({ name }: Fund) => pictureUrl('logos', name);

/** Whom a fund began to follow on X: projects that it looks at, and people. */
function socialActivityOf({ fund, investments }: FundFigures): TFundSocialActivity {
  const random = new Random(seedOf(`${fund.slug} followings`));
  let date = (Math.floor(market().time / DAY) - random.whole(0, 12)) * DAY;
  const followings = Array.from({ length: random.whole(0, 6) }, (): TFundFollowing => {
    date -= random.between(0.2, 9) * DAY;
    const coin = investments.length > 0 && random.chance(0.7) ? random.pick(investments).coin : undefined;
    const name = coin?.name ?? fullName(random);
    const username = slugOf(name).replace(/-/g, '_');
    return {
      following_date: new Date(date).toISOString(),
      username,
      profile_image_url: coin ? pictureUrl('coins', coin.key) : pictureUrl('people', name),
      coin_link: coin && `${ownAddress()}/price/${coin.key}`,
      twitter_url: `https://x.example/${username}`,
    };
  });
  return {
    twitter_score: Math.round(random.between(0.6, 1) * 5200 * 0.45 ** (fund.tier - 1)),
    followers_count: Math.round(random.between(0.5, 1) * 640_000 * 0.4 ** (fund.tier - 1)),
    latest_followings: followings,
  };
}

function rowOf(own: FundFigures): TFundListItem {
  const { fund, investments, coins, retailRoi } = own;
  const [latest] = investments;
  return {
    slug: fund.slug,
    name: fund.name,
    logo: logoOf(fund),
    type: fund.category.name,
    tier: fund.tier,
    retailRoi,
    portfolio: coins.length,
    portfolioData: coins.slice(0, 3).map(({ key }) => ({ key, icon: pictureUrl('coins', key) })),
    latestDeal: latest && {
      date: latest.date,
      name: latest.coin.name,
      icon: pictureUrl('coins', latest.coin.key),
      raise: latest.raise,
    },
    twitterData: { latestFollowings: socialActivityOf(own).latest_followings },
  };
}

type Query = Record<string, string | undefined>;

/** What a range of the table's filter looks at. */
const measures: Record<string, (own: FundFigures) => number | undefined> = {
  retailRoi: ({ retailRoi }) => retailRoi,
  portfolio: ({ coins }) => coins.length,
  fundingRounds: ({ investments }) => investments.length,
  leadInvestments: ({ investments }) => investments.filter(({ isLead }) => isLead).length,
};

/** When it was, where somebody knows. */
const latestDeal = ({ investments: [latest] }: FundFigures) => (latest?.date ? timeOf(latest) : undefined);

const MOST_AREAS = 8;

const focusAreasOf = (own: FundFigures) => focusOf(recentOf(own, market().time), MOST_AREAS);

/** Tells whether a fund has all that a query asks for. */
function readQuery(query: Query) {
  const hasName = wantedBy(query.name);
  const hasType = wantedBy(query.type);
  const hasTier = wantedBy(query.tier);
  const hasLocation = wantedBy(query.location);
  const hasFocus = wantedBy(query.focusAreaAny);
  const oldest = query.latestDealMaxDaysAgo && market().time - Number(query.latestDealMaxDaysAgo) * DAY;
  return (own: FundFigures) =>
    // An empty list of names is a search that found none.
    query.name !== '' &&
    hasName(own.fund.name) &&
    hasType(own.fund.category.name) &&
    hasTier(own.fund.tier) &&
    hasLocation(own.fund.country) &&
    (!query.focusAreaAny || hasFocus(...focusAreasOf(own).map(({ name }) => name))) &&
    (!oldest || Number(latestDeal(own)) >= oldest) &&
    Object.entries(measures).every(([name, measure]) => {
      const [from, to] = [query[`${name}From`], query[`${name}To`]];
      const value = measure(own);
      return (!from || Number(value) >= Number(from)) && (!to || Number(value) <= Number(to));
    });
}

const sorters: Record<string, (own: FundFigures) => number | undefined> = {
  portfolio: ({ coins }) => coins.length,
  latestDeal,
};

/** The funds in the order that was asked for; without one, the weightiest first. */
function listFunds(query: Query): FundFigures[] {
  const found = figures().filter(readQuery(query));
  const isRising = query.orderDirection === 'ASC';
  const read = entryOf(sorters, query.orderBy);
  if (read) return sortedBy(found, read, isRising);
  return isRising ? found.reverse() : found;
}

function detailOf({ fund, investments, coins, retailRoi }: FundFigures): Sent<TFundDetail> {
  const { short, full } = describeFund(fund);
  return {
    id: fund.id,
    slug: fund.slug,
    name: fund.name,
    images: { x60: logoOf(fund), native: logoOf(fund) },
    tier: fund.tier,
    category: { name: fund.category.name },
    tabs: [
      ...(coins.length > 0 ? (['portfolio'] as const) : []),
      ...(investments.length > 0 ? (['fundingRounds'] as const) : []),
      'team',
    ],
    investments: investments.length,
    roi: retailRoi ?? null,
    topInvestments: coins.slice(0, 6).map(({ key, name }) => ({ key, name, logo: pictureUrl('coins', key) })),
    description: full,
    shortDescription: short,
    links: fundLinks(fund),
    country: fund.country,
  };
}

const recentRound = ({ coin, ...round }: Investment): TFundRecentFundingRound => ({
  coinKey: coin.key,
  coinName: coin.name,
  coinLogo: pictureUrl('coins', coin.key),
  categoryName: categoryName(coin),
  date: round.date,
  showOnlyYear: round.showOnlyYear,
  raise: round.raise,
  stage: round.type,
});

/** How much more is invested these days than in a usual month of the last year, in percent. */
function investmentActivity() {
  const usual = roundsSince(market(), 365).length / 12;
  return usual ? Math.round((roundsSince(market(), 30).length / usual - 1) * 100) : 0;
}

/** How many days the widgets above the list look back. */
const HALF_A_YEAR = 180;

const isNew = (deal: Investment) => timeOf(deal) > market().time - HALF_A_YEAR * DAY;

export const fundRoutes = new Hono()
  .get('/mobile/v1/funds/table', (c) => {
    const query = c.req.query();
    const limit = Math.min(100, Number(query.limit) || 50);
    const start = (Number(query.offset) || 0) * limit;
    return c.json({
      data: listFunds(query)
        .slice(start, start + limit)
        .map(rowOf),
    });
  })
  .get('/v0/funds/table/filters', (c) => {
    const funds = figures();
    const options = <Value extends string | number>(values: (Value | undefined)[]) =>
      [...new Set(values)].filter((value) => value !== undefined).sort();
    return c.json<TFundsListAvailableFilters>({
      type: fundCategories.map(({ name }) => name),
      tier: options(funds.map(({ fund }) => fund.tier)),
      location: options(funds.map(({ fund }) => fund.country)),
      focusArea: options(funds.flatMap((own) => focusAreasOf(own).map(({ name }) => name))),
    });
  })
  .get('/v0/funds/widgets/investment-activity', (c) => c.json({ activity: investmentActivity() }))
  .get('/v0/funds/widgets/top-investors', (c) =>
    c.json<TFundTopInvestor[]>(
      figures()
        .map(({ fund, investments }) => ({
          slug: fund.slug,
          logo: logoOf(fund),
          count: investments.filter(isNew).length,
        }))
        .sort((a, b) => b.count - a.count)
        .slice(0, 7),
    ),
  )
  .get('/v0/funds/widgets/investment-focus', (c) =>
    c.json<TFundInvestmentFocusItem[]>(
      focusOf(roundsSince(market(), HALF_A_YEAR), 10).map(({ name, percent }) => ({
        name,
        slug: categories.find((category) => category.name === name)?.slug ?? slugOf(name),
        percent,
      })),
    ),
  )

  .get('/mobile/v1/coin-funds/by-slug/:slug', (c) => c.json({ data: detailOf(fundOf(c.req.param('slug'))) }))
  .get('/v0/coin-funds/focus-area/:slug', (c) =>
    c.json({
      data: focusAreasOf(fundOf(c.req.param('slug'))).map(({ name, percent }) => ({ tag: name, percent })),
    }),
  )
  .get('/v0/coin-funds/preferred-stage/:slug', (c) =>
    c.json({
      data: stagesOf(recentOf(fundOf(c.req.param('slug')), market().time)).map(({ name, percent }) => ({
        type: name,
        percent,
      })),
    }),
  )
  .get('/v0/coin-funds/avg-round-raise/:slug', (c) =>
    c.json({ data: roundSizesOf(recentOf(fundOf(c.req.param('slug')), market().time)) }),
  )
  .get('/v0/coin-funds/main-funding-countries/:slug', (c) =>
    c.json({ data: countriesOf(recentOf(fundOf(c.req.param('slug')), market().time)) }),
  )
  .get('/v0/team/by-fund-key/:slug', (c) =>
    c.json({ data: teamOf(fundOf(c.req.param('slug')).fund.slug, investorJobs) }),
  )
  .get('/mobile/v1/coin-funds/recent-funding-rounds/:slug', (c) =>
    c.json({
      data: fundOf(c.req.param('slug')).investments.slice(0, 10).map(recentRound),
    }),
  )
  .get('/v0/coin-funds/trending/by-views', (c) => {
    const today = Math.floor(market().time / DAY);
    const interest = ({ id, slug }: Fund) => hash(seedOf(slug), today) / Math.sqrt(id);
    return c.json({
      data: figures()
        .map(({ fund }) => fund)
        .sort((a, b) => interest(b) - interest(a))
        .slice(0, 10)
        .map((fund): TFundTrending => ({
          slug: fund.slug,
          name: fund.name,
          tier: fund.tier,
          images: { native: logoOf(fund), x60: logoOf(fund) },
        })),
    });
  })
  .get('/v0/coin-funds/:id/social-activity', (c) => {
    const own = figures().find(({ fund }) => String(fund.id) === c.req.param('id'));
    if (!own) throw failure(404, 'Fund not found');
    return c.json({ data: socialActivityOf(own) });
  })
  .get('/v0/fund-chart/:slug/investments-count-by-month', (c) => {
    const { startDate } = c.req.query();
    const from = startDate ? startOf('month', Date.parse(startDate)) : 0;
    const track = trackOf(fundOf(c.req.param('slug')), market().time);
    return c.json({ data: track.filter(({ date }) => Date.parse(date) >= from) });
  });
