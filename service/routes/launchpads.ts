import { Hono } from 'hono';

import { EnumLinkType, PlatformsType } from '@/core/enums';
import type {
  TLaunchpad,
  TLaunchpadFilterOptions,
  TLaunchpadsReply,
  TLaunchpadTokenSalesOverview,
  TLaunchpadTrendingItem,
  TLaunchpadWidgetTag,
  TLink,
  TProjectsFundingReply,
} from '@/core/records';

import type { Entry } from '../data/catalogue';
import type { CoinQuery } from '../data/coinList';
import {
  categoryShares,
  entryPriceOf,
  type Figures,
  figuresOf,
  figuresOfType,
  fundingByMonth,
  mainTagShares,
  nativeTokenOf,
  networkShares,
  rankedLaunchpads,
  tagShares,
  viewsOf,
} from '../data/launchpadFigures';
import { type Launchpad, launchpads } from '../data/launchpads';
import { describeLaunchpad } from '../data/launchpadTexts';
import { market } from '../data/live';
import { DAY } from '../data/prices';
import { entryOf } from '../entryOf';
import { pictureUrl } from '../pictures';
import type { Sent } from '../Sent';
import { failure, wantedBy } from './requests';

const daysOf: Record<string, number> = { '1M': 30, '3M': 91, '6M': 182, '1Y': 365, '3Y': 1095 };

const typeOf = (query: CoinQuery) => Object.values(PlatformsType).find((type) => type === query.type);

function wantedType(query: CoinQuery) {
  const type = typeOf(query);
  if (!type) throw failure(400, `type must be one of ${Object.values(PlatformsType).join(', ')}`);
  return type;
}

const ranked = () => Object.values(PlatformsType).flatMap((type) => rankedLaunchpads(market(), type));

const rankOf = (launchpad: Launchpad) => ranked().find((entry) => entry.launchpad === launchpad)?.rank;

type Sums = Figures & { launchpad: Launchpad };

const ranges: Record<string, (sums: Sums) => number | undefined> = {
  tokensaleCount: ({ projectCount }) => projectCount.total,
  currentRoi: ({ avgRoi }) => avgRoi.current,
  athRoi: ({ avgRoi }) => avgRoi.ath,
  totalFundsRaised: ({ totalFundsRaised }) => totalFundsRaised,
  enterPrice: ({ launchpad }) => entryPriceOf(launchpad),
  marketCap: ({ marketCap }) => marketCap,
};

const bound = (text: string | undefined, open: number) => (text ? Number(text) : open);

/** Tells whether a launchpad has what a query asks of it. */
function readQuery(query: CoinQuery) {
  const hasTag = wantedBy(query.orTags);
  const hasNetwork = wantedBy(query.orTokenPlatforms);
  return ({ sums }: { sums: Sums }) =>
    Object.entries(ranges).every(([name, read]) => {
      const [from, to] = [query[`${name}From`], query[`${name}To`]];
      const value = read(sums);
      return (
        (!from && !to) || (value !== undefined && value >= bound(from, 0) && value <= bound(to, Infinity))
      );
    }) &&
    (!query.orTags || hasTag(...tagShares(sums.projects).map(({ group }) => group.slug))) &&
    (!query.orTokenPlatforms || hasNetwork(...networkShares(sums.projects).map(({ group }) => group.slug)));
}

const YEAR = 365 * DAY;

function shieldOf(launchpad: Launchpad, rank: number | undefined): TLaunchpad['shield'] {
  if (market().time - launchpad.founded < 2 * YEAR) return 'new';
  if (rank === 1) return 'hot';
  return viewsOf(market(), launchpad) > 2500 ? 'trending' : undefined;
}

function listItem({ launchpad, avgRoi, projectCount }: Sums, rank: number | undefined): TLaunchpad {
  const { id, key, name, type } = launchpad;
  return {
    id,
    key,
    name,
    type,
    image: pictureUrl('logos', name),
    rank,
    shield: shieldOf(launchpad, rank),
    avgRoi,
    projectCount,
  };
}

const linksOf = ({ key, type }: Launchpad): TLink[] =>
  [
    { type: EnumLinkType.WEBSITE, value: `https://${key}.example` },
    { type: EnumLinkType.TWITTER, value: `https://x.example/${key}` },
    { type: EnumLinkType.TELEGRAM, value: `https://telegram.example/${key}` },
    { type: EnumLinkType.MEDIUM, value: `https://medium.example/@${key}` },
    { type: EnumLinkType.DISCORD, value: `https://discord.example/${key}` },
    { type: EnumLinkType.GITBOOK, value: `https://docs.${key}.example` },
  ].slice(0, type === 'ICO' ? 2 : undefined);

function detailOf(launchpad: Launchpad): Sent<TLaunchpad> {
  const { id, key, name, type, founded } = launchpad;
  const { projects, avgRoi, totalFundsRaised } = figuresOf(market(), launchpad);
  const lastYear = figuresOf(market(), launchpad, 365).projects;
  const token = nativeTokenOf(market(), launchpad);
  return {
    id,
    key,
    name,
    type,
    icon: pictureUrl('logos', name),
    rank: rankOf(launchpad),
    foundationDate: new Date(founded).toISOString(),
    avgRoi,
    projectsCount: projects.length,
    totalFundsRaised,
    enterPrice: entryPriceOf(launchpad),
    description: describeLaunchpad(launchpad),
    links: linksOf(launchpad),
    tokenPlatforms: networkShares(projects)
      .slice(0, 6)
      .map(({ group }) => ({ name: group.name, iconUrl: pictureUrl('networks', group.slug) })),
    nativeToken: token ? { key: token } : null,
    categoriesDistribution: categoryShares(lastYear).map(({ group, percent }) => ({
      name: group.name,
      percentage: Number(percent.toFixed(2)),
    })),
  };
}

function byKey(key: string) {
  const launchpad = launchpads.find((one) => one.key === key);
  if (!launchpad) throw failure(404, 'Launchpad not found');
  return launchpad;
}

const toOptions = (shares: { group: Entry }[]) =>
  shares.map(({ group }) => ({ key: group.slug, name: group.name }));

export const launchpadRoutes = new Hono()
  .get('/v0/ido-platforms/list', (c) => {
    const query = c.req.query();
    const type = typeOf(query);
    const days = entryOf(daysOf, query.period);
    const found = (type ? rankedLaunchpads(market(), type) : ranked())
      .map(({ launchpad, rank }) => ({ sums: { launchpad, ...figuresOf(market(), launchpad, days) }, rank }))
      .filter(readQuery(query));
    return c.json<TLaunchpadsReply>({ data: found.map(({ sums, rank }) => listItem(sums, rank)) });
  })
  .get('/v0/ido-platforms/filters', (c) => {
    const { projects } = figuresOfType(market(), wantedType(c.req.query()));
    return c.json<TLaunchpadFilterOptions>({
      tokenPlatforms: toOptions(networkShares(projects)),
      tags: toOptions(tagShares(projects)),
    });
  })
  .get('/v0/ido-platforms/widgets/tokensales', (c) => {
    const { avgRoi, projectCount, totalFundsRaised } = figuresOfType(market(), wantedType(c.req.query()), 30);
    return c.json<TLaunchpadTokenSalesOverview>({
      avgCurrentRoi: avgRoi.current,
      avgAthRoi: avgRoi.ath,
      projectCount: projectCount.total,
      totalFundsRaised,
    });
  })
  .get('/v0/ido-platforms/widgets/trending', (c) => {
    const trending = launchpads
      .filter(({ type }) => type === wantedType(c.req.query()))
      .map((launchpad) => ({ launchpad, viewCount: viewsOf(market(), launchpad) }))
      .sort((a, b) => b.viewCount - a.viewCount)
      .slice(0, 6);
    return c.json<TLaunchpadTrendingItem[]>(
      trending.map(({ launchpad, viewCount }, index) => {
        const { avgRoi, projectCount, totalFundsRaised } = figuresOf(market(), launchpad);
        return {
          key: launchpad.key,
          name: launchpad.name,
          image: pictureUrl('logos', launchpad.name),
          // Some pay to be seen.
          showAd: index === 1,
          viewCount,
          avgAthRoi: avgRoi.ath,
          projectCount: projectCount.total,
          totalFundsRaised,
        };
      }),
    );
  })
  .get('/v0/ido-platforms/widgets/tags', (c) =>
    c.json<TLaunchpadWidgetTag[]>(
      mainTagShares(figuresOfType(market(), wantedType(c.req.query()), 182).projects).map(
        ({ group, percent }) => ({
          key: group.slug,
          name: group.name,
          coinsPercent: Number(percent.toFixed(2)),
        }),
      ),
    ),
  )
  .get('/v0/ido-platforms/by-key/:key', (c) => c.json({ data: detailOf(byKey(c.req.param('key'))) }))
  .get('/v0/ido-platforms/:key/charts/projects-funding', (c) =>
    c.json<TProjectsFundingReply>({ data: fundingByMonth(figuresOf(market(), byKey(c.req.param('key')))) }),
  );
