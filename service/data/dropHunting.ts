import type { DropHuntingActivityStatus as Status, DropHuntingTaskStatus } from '@/core/enums';
import type { TDropHuntingActivityDateDisplay } from '@/core/records';

import { xScoreOf } from '../coinRecords';
import { categories, type Entry, platforms } from './catalogue';
import { rewardTypes, specialTypes, type TaskType, taskTypes, usualTypes } from './dropTasks';
import type { Market, MarketCoin } from './market';
import { DAY, HOUR } from './prices';
import { Random, seedOf } from './random';

export type Task = {
  type: TaskType;
  text: TaskType['tasks'][number];
  dollars: number;
  networks: Entry[];
  /** The days that the project has announced. */
  from?: number;
  to?: number;
  status: DropHuntingTaskStatus;
  isExclusive: boolean;
};

/** What a project gives to its early users, as it stands now. */
export type Activity = {
  key: string;
  coin: MarketCoin;
  status: Status;
  createdAt: number;
  statusUpdatedAt: number;
  reward: (typeof rewardTypes)[number];
  /** Average worth of what one person gets. */
  rewardDollars: number;
  tasks: Task[];
  /** The reward's date, as exactly as the project has told it. */
  given?: { from: number; to?: number; display: TDropHuntingActivityDateDisplay };
  checkLink?: string;
  /** Some projects open the page for it late, and some send the reward by themselves. */
  linkToClaim: string | null;
  views: number;
  /** Likes minus dislikes of everybody who has no account here. */
  rating: number;
};

/** The life of an activity, and how many days each part of it takes. */
const phases: [status: Status, shortest: number, longest: number][] = [
  ['POTENTIAL', 25, 190],
  ['CONFIRMED', 15, 60],
  ['SNAPSHOT', 2, 10],
  ['VERIFICATION', 3, 14],
  ['REWARD_AVAILABLE', 14, 60],
  ['DISTRIBUTED', 30, 200],
];

const YOUNG = 2.5 * 365 * DAY;

/** Projects that somebody pays for: most of the known ones, and of the others those that are young. */
function givesRewards({ fundIds, course, key, hasLogo }: MarketCoin, now: number) {
  if (!fundIds.length) return false;
  if (hasLogo) return seedOf(key) % 4 > 0;
  return (!course || course.launched > now - YOUNG) && seedOf(key) % 10 > 0;
}

const categorySlugs = new Map(categories.map(({ id, slug }) => [id, slug]));

function chooseTasks(coin: MarketCoin, random: Random): Pick<Task, 'type' | 'text'>[] {
  const special = specialTypes[categorySlugs.get(coin.categoryId) ?? ''] ?? [];
  const keys = new Set([
    ...random.some(special, random.whole(1, 3)),
    ...random.some(usualTypes, random.whole(1, 3)),
  ]);
  return taskTypes
    .filter(({ key }) => keys.has(key))
    .flatMap((type) => type.tasks.map((text) => ({ type, text })))
    .filter((_, index) => index === 0 || random.chance(0.85));
}

/** Seasons follow each other without end, so that on every day there are activities in each part of their life. */
function makeActivity(coin: MarketCoin, key: string, now: number): Activity {
  const life = new Random(seedOf(key));
  const lengths = phases.map(([status, shortest, longest]) => ({
    status,
    // What has no price yet goes on to the next season.
    length: status === 'DISTRIBUTED' && !coin.course ? 0 : life.whole(shortest, longest) * DAY,
  }));
  const season = lengths.reduce((sum, { length }) => sum + length, 0);
  const moved = now + life.whole(0, season / HOUR) * HOUR;
  const createdAt = now - (moved % season);
  const random = new Random(seedOf(`${key} ${Math.floor(moved / season)}`));

  let next = createdAt;
  const starts = lengths.map(({ status, length }) => {
    const start = next;
    next += length;
    return { status, start };
  });
  const startOf = (wanted: Status) => starts.find(({ status }) => status === wanted)?.start ?? next;
  const { status, start: statusUpdatedAt } = starts.findLast(({ start }) => start <= now) ?? {
    status: 'POTENTIAL',
    start: createdAt,
  };

  const snapshot = startOf('SNAPSHOT');
  const isConfirmed = status !== 'POTENTIAL';
  const tasks = chooseTasks(coin, random).map(({ type, text }): Task => {
    const start = createdAt + random.whole(0, 30) * DAY;
    const ownEnd = random.chance(0.3) ? start + random.whole(14, 60) * DAY : Infinity;
    const end = Math.min(ownEnd, snapshot);
    const isKnown = ownEnd <= snapshot || isConfirmed;
    return {
      type,
      text,
      dollars: Math.round(text.dollars * random.between(0.6, 1.6)),
      networks: platforms.filter(({ id }) => text.dollars > 0 && coin.platformIds.includes(id)).slice(0, 4),
      from: random.chance(0.6) || start > now ? start : undefined,
      to: isKnown ? end : undefined,
      status: end <= now ? 'CLOSED' : start > now ? 'UPCOMING' : 'OPEN',
      isExclusive: random.chance(0.06),
    };
  });

  const from = startOf('REWARD_AVAILABLE');
  const isSent = random.chance(0.25);
  const displays: Record<Status, TDropHuntingActivityDateDisplay | undefined> = {
    POTENTIAL: random.chance(0.4) ? random.pick(['YEAR', 'QUARTER'] as const) : undefined,
    CONFIRMED: random.pick(['QUARTER', 'MONTH', 'MONTH', 'DATE'] as const),
    SNAPSHOT: 'DATE',
    VERIFICATION: 'DATE_TIME',
    REWARD_AVAILABLE: 'DATE_TIME',
    DISTRIBUTED: 'DATE',
  };
  const display = displays[status];
  const claimOpens = from + (random.chance(0.2) ? 10 * HOUR : 0);
  const site = `https://${coin.key}.example`;

  const { followersCount } = xScoreOf(coin);
  const freshness = 0.5 ** ((now - statusUpdatedAt) / (20 * DAY));
  const hasWork = tasks.some((task) => task.status === 'OPEN' && !task.isExclusive);
  return {
    key,
    coin,
    status,
    createdAt,
    statusUpdatedAt,
    reward: random.pick(rewardTypes),
    rewardDollars: Math.round(10 ** random.between(1.5, 3.4)),
    tasks,
    given: display && { from, to: isSent ? undefined : startOf('DISTRIBUTED'), display },
    checkLink: status === 'VERIFICATION' ? `${site}/airdrop/check` : undefined,
    linkToClaim: isSent ? null : now < claimOpens ? 'TBA' : `${site}/airdrop/claim`,
    views: Math.round(followersCount * random.between(0.03, 0.2) * freshness * (hasWork ? 1 : 0.3)),
    rating: Math.round(Math.sqrt(followersCount) * random.between(-0.02, 0.2)),
  };
}

/** The activities change once an hour. */
let kept: { market: Market; hour: number; activities: Activity[] } | undefined;

/** All activities in the order of the list: what is over comes last, and before it what most people look at. */
export function activitiesOf(market: Market): readonly Activity[] {
  const hour = Math.floor(market.time / HOUR) * HOUR;
  if (kept?.market !== market || kept.hour !== hour) {
    const activities = market.coins
      .filter((coin) => givesRewards(coin, hour))
      .flatMap((coin) => {
        const key = `${coin.key}-activity`;
        const keys = seedOf(key) % 15 === 0 ? [key, `${key}-2`] : [key];
        return keys.map((one) => makeActivity(coin, one, hour));
      })
      .sort(
        (a, b) =>
          Number(a.status === 'DISTRIBUTED') - Number(b.status === 'DISTRIBUTED') ||
          b.views - a.views ||
          (a.key < b.key ? -1 : 1),
      );
    kept = { market, hour, activities };
  }
  return kept.activities;
}

const isExact = ({ given }: Activity) => given?.display === 'DATE' || given?.display === 'DATE_TIME';

/** The next that will be given, the soonest first, and then those that were given since yesterday. */
export function nextRewards(market: Market) {
  const now = market.time;
  const dated = activitiesOf(market).flatMap((activity) =>
    activity.given && isExact(activity) ? { activity, from: activity.given.from } : [],
  );
  const inOrder = (from: number, to: number) =>
    dated.filter((one) => one.from > from && one.from <= to).sort((a, b) => a.from - b.from);
  return [...inOrder(now, Infinity).slice(0, 8), ...inOrder(now - DAY, now).slice(-4)].map(
    ({ activity }) => activity,
  );
}
