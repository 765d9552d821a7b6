import type { TCrowdsale, TProjectsFundingPoint } from '@/core/records';

import { categories, type Entry, platforms, tags } from './catalogue';
import { type Launchpad, launchpads } from './launchpads';
import type { Market, MarketCoin } from './market';
import { DAY } from './prices';
import { hash, Random, seedOf } from './random';
import { tokenSalesOfLaunchpad } from './tokenSales';

/** A coin on a launchpad: all that it sold there, and the sale that stands for it. */
export type Project = { coin: MarketCoin; sale: TCrowdsale; sales: TCrowdsale[] };

/** What some projects come to. */
export type Figures = {
  projects: Project[];
  avgRoi: { current?: number; ath?: number };
  projectCount: { active: number; upcoming: number; total: number };
  totalFundsRaised: number;
  marketCap: number;
};

/** The latest sale stands for a coin, or one whose days are still open. */
function projectsOf(market: Market, { key }: Launchpad): Project[] {
  const projects = new Map<MarketCoin, Project>();
  for (const { coin, sale } of tokenSalesOfLaunchpad(market, key)) {
    const known = projects.get(coin);
    if (!known) {
      projects.set(coin, { coin, sale, sales: [sale] });
      continue;
    }
    known.sales.push(sale);
    if (!sale.start && known.sale.start) known.sale = sale;
  }
  return [...projects.values()];
}

const sumOf = <Item>(items: readonly Item[], read: (item: Item) => number | undefined) =>
  items.reduce((sum, item) => sum + (read(item) ?? 0), 0);

const raisedBy = ({ sales }: Project) => sumOf(sales, ({ raise }) => Number(raise?.USD ?? 0));

const isPast = ({ sale }: Project) => sale.status === 'past';

/** Sales of the last days, and those that run or are to come. Nobody knows when an undated one was. */
const isSince =
  (time: number) =>
  ({ sale }: Project) =>
    sale.status !== 'past' || Date.parse(sale.end ?? '') >= time;

function averageReturn(projects: readonly Project[], priceOf: (coin: MarketCoin) => number | undefined) {
  const returns = projects.flatMap(({ coin, sale }) => {
    const price = priceOf(coin);
    return price && sale.price?.USD ? price / sale.price.USD : [];
  });
  return returns.length > 0 ? sumOf(returns, (value) => value) / returns.length : undefined;
}

function sumUp(projects: Project[]): Figures {
  const count = (status: TCrowdsale['status']) =>
    projects.filter(({ sale }) => sale.status === status).length;
  return {
    projects,
    avgRoi: {
      current: averageReturn(projects, ({ price }) => price),
      ath: averageReturn(projects, ({ high }) => high?.price),
    },
    projectCount: { active: count('active'), upcoming: count('upcoming'), total: projects.length },
    totalFundsRaised: sumOf(projects.filter(isPast), raisedBy),
    marketCap: sumOf(projects, ({ coin }) => coin.marketCap),
  };
}

/** The figures of a launchpad, over all time or over the last `days`. */
export function figuresOf(market: Market, launchpad: Launchpad, days = Infinity) {
  const all = projectsOf(market, launchpad);
  return sumUp(days === Infinity ? all : all.filter(isSince(market.time - days * DAY)));
}

/** The figures of all launchpads of a kind; a coin that sold on several counts once. */
export function figuresOfType(market: Market, type: Launchpad['type'], days?: number) {
  const projects = launchpads
    .filter((launchpad) => launchpad.type === type)
    .flatMap((launchpad) => figuresOf(market, launchpad, days).projects);
  const byCoin = new Map<MarketCoin, Project>();
  for (const project of projects) {
    const known = byCoin.get(project.coin);
    byCoin.set(project.coin, known ? { ...known, sales: [...known.sales, ...project.sales] } : project);
  }
  return sumUp([...byCoin.values()]);
}

/** The launchpads of a kind from the first to the last rank: whose past sales of a year brought in the most. */
export function rankedLaunchpads(
  market: Market,
  type: Launchpad['type'],
): { launchpad: Launchpad; rank: number | undefined }[] {
  return launchpads
    .filter((launchpad) => launchpad.type === type)
    .map((launchpad) => ({ launchpad, raised: figuresOf(market, launchpad, 365).totalFundsRaised }))
    .sort((a, b) => b.raised - a.raised)
    .map(({ launchpad, raised }, index) => ({ launchpad, rank: raised > 0 ? index + 1 : undefined }));
}

/** How many people looked at a launchpad's page lately. */
export const viewsOf = (market: Market, { key, id }: Launchpad) =>
  Math.round((9000 * hash(seedOf(key), Math.floor(market.time / DAY))) / Math.sqrt(id));

/** How many percent of the projects belong to each entry, the most frequent first. */
function sharesOf<Group extends Entry>(
  projects: readonly Project[],
  groups: readonly Group[],
  idsOf: (coin: MarketCoin) => readonly number[],
): { group: Group; percent: number }[] {
  return groups
    .map((group) => ({ group, count: projects.filter(({ coin }) => idsOf(coin).includes(group.id)).length }))
    .filter(({ count }) => count > 0)
    .sort((a, b) => b.count - a.count)
    .map(({ group, count }) => ({ group, percent: (count / projects.length) * 100 }));
}

export const categoryShares = (projects: readonly Project[]) =>
  sharesOf(projects, categories, ({ categoryId }) => [categoryId]);

export const tagShares = (projects: readonly Project[]) => sharesOf(projects, tags, ({ tagIds }) => tagIds);

/** The same by the tag that says most of a coin, so that the shares make a whole. */
export const mainTagShares = (projects: readonly Project[]) =>
  sharesOf(
    projects.filter(({ coin }) => coin.tagIds.length > 0),
    tags,
    ({ tagIds }) => tagIds.slice(0, 1),
  );

export const networkShares = (projects: readonly Project[]) =>
  sharesOf(projects, platforms, ({ platformIds }) => platformIds);

/** What the past sales brought in month by month, from the first one on. */
export function fundingByMonth({ projects }: Figures): TProjectsFundingPoint[] {
  const months = new Map<number, TProjectsFundingPoint>();
  const monthOf = (time: number, later = 0) => {
    const date = new Date(time);
    return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + later);
  };
  const ended = projects.filter((project) => isPast(project) && project.sale.end);
  const times = ended.map(({ sale }) => monthOf(Date.parse(sale.end ?? '')));
  for (let month = Math.min(...times); month <= Math.max(...times); month = monthOf(month, 1)) {
    months.set(month, { date: new Date(month).toISOString(), projectsCount: 0, raised: 0 });
  }
  ended.forEach((project, index) => {
    const point = months.get(times[index] ?? 0);
    if (!point) return;
    point.projectsCount = (point.projectsCount ?? 0) + 1;
    point.raised = (point.raised ?? 0) + raisedBy(project);
  });
  return [...months.values()];
}

const tokenCategories: Record<Launchpad['type'], string | undefined> = {
  IDO: 'launchpad',
  IEO: 'exchange-token',
  ICO: undefined,
};

/** A launchpad's own coin; those that sell for anybody have none. */
export function nativeTokenOf(market: Market, { key, type }: Launchpad) {
  const category = categories.find(({ slug }) => slug === tokenCategories[type]);
  if (!category) return undefined;
  const keys = market.coins
    .filter(({ categoryId, course }) => course && categoryId === category.id)
    .map((coin) => coin.key)
    // The market sorts its coins by value, which changes.
    .sort();
  return new Random(seedOf(`${key} token`)).pick(keys);
}

/** What somebody has to hold to take part, in dollars; only some ask for that. */
export const entryPriceOf = ({ key, type }: Launchpad) =>
  type === 'IDO' ? new Random(seedOf(`${key} entry`)).pick([0, 10, 25, 50, 75, 100, 150, 200]) : undefined;
