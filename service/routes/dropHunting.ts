import { Hono } from 'hono';

import type {
  TDropHuntingActivity,
  TDropHuntingActivityDetail,
  TDropHuntingActivityPage,
  TDropHuntingAvailableFilters,
  TDropHuntingCurrentActivityOverview,
  TDropHuntingHotEvent,
  TDropHuntingNextReward,
  TDropHuntingTask,
  TDropHuntingVotes,
} from '@/core/records';

import { xScoreOf } from '../coinRecords';
import { categories, ecosystems, tags } from '../data/catalogue';
import { activitiesOf, type Activity, nextRewards, type Task } from '../data/dropHunting';
import { rewardTypes, taskTypes, type Words } from '../data/dropTasks';
import { fundsOf } from '../data/funds';
import { market } from '../data/live';
import { DAY } from '../data/prices';
import { totalRaiseOf } from '../data/tokenSales';
import { isWithin } from '../listFilters';
import { pictureUrl } from '../pictures';
import type { Sent } from '../Sent';
import { isDropVote, voteFor, votesOn } from '../users/dropVotes';
import { failure, listOf, readBody, signedIn, wantedBy } from './requests';

type Language = keyof Words;
type Query = Record<string, string | undefined>;

const languageOf = ({ locale }: Query): Language => (locale === 'ru' ? 'ru' : 'en');

const isoText = (time: number) => new Date(time).toISOString();

/** What everybody may do; the exclusive tasks are for a few. */
const openToAll = ({ tasks }: Activity) => tasks.filter(({ isExclusive }) => !isExclusive);

const typesOf = (activity: Activity) => [...new Set(openToAll(activity).map(({ type }) => type))];

/** Money and minutes that the open tasks take; nothing when none is open. */
function effortOf(activity: Activity) {
  const open = openToAll(activity).filter(({ status }) => status === 'OPEN');
  if (!open.length) return { cost: null, time: null };
  return {
    cost: open.reduce((sum, { dollars }) => sum + dollars, 0),
    time: open.reduce((sum, { text }) => sum + text.minutes, 0),
  };
}

/** Where the reward can be checked and claimed; the page for claiming it is given only when that is possible. */
const linksOf = ({ status, checkLink, linkToClaim }: Activity) => ({
  checkLink,
  linkToClaim: status === 'REWARD_AVAILABLE' ? linkToClaim : null,
});

function rowOf(activity: Activity, language: Language): Sent<TDropHuntingActivity> {
  const { key, coin, status, statusUpdatedAt, createdAt, reward } = activity;
  return {
    key,
    status,
    statusUpdatedAt: isoText(statusUpdatedAt),
    createdAt: isoText(createdAt),
    rewardType: reward.name[language],
    activityTypes: typesOf(activity).map(({ name }) => name[language]),
    ...effortOf(activity),
    ...linksOf(activity),
    coin: {
      name: coin.name,
      symbol: coin.symbol,
      icon: pictureUrl('coins', coin.key),
      totalRaise: totalRaiseOf(market(), coin),
      funds: fundsOf(coin).map(({ name }) => ({ logo: pictureUrl('logos', name) })),
      twitterScore: xScoreOf(coin),
    },
  };
}

const escape = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

function taskRecord(task: Task, { coin }: Activity, language: Language): TDropHuntingTask {
  const { type, text, networks, from, to, status, isExclusive } = task;
  const write = (words: Words) => words[language].replaceAll('{coin}', coin.name);
  const steps = text.steps.map((step) => `<li>${escape(write(step))}</li>`);
  return {
    title: write(text.title),
    type: type.name[language],
    status,
    startDate: from && isoText(from),
    endDate: to && isoText(to),
    blockchains: networks.map(({ slug }) => ({ icon: pictureUrl('networks', slug) })),
    description: `<ol>${steps.join('')}</ol>`,
    buttonName: text.button[language],
    buttonUrl: `https://${coin.key}.example/${type.key}`,
    exclusive: isExclusive,
  };
}

function detailOf(activity: Activity, language: Language): Sent<TDropHuntingActivityDetail> {
  const { key, status, reward, given, rating, tasks } = activity;
  return {
    status,
    ...linksOf(activity),
    ...effortOf(activity),
    reward: reward.name[language],
    distributeDate: given && isoText(given.from),
    distributeDateDisplay: given?.display,
    rating: rating + votesOn(key),
    tasks: tasks.map((task) => taskRecord(task, activity, language)),
  };
}

/** What the lists of a query look at; one of their entries is enough. */
const keysOf: Record<string, (activity: Activity) => readonly (string | number)[]> = {
  statuses: ({ status }) => [status],
  rewardTypes: ({ reward }) => [reward.key],
  activityTypesAny: (activity) => typesOf(activity).map(({ key }) => key),
  categoryIds: ({ coin }) => [coin.categoryId],
  tagIdsAny: ({ coin }) => coin.tagIds,
  orEcosystemKeys: ({ coin }) => coin.ecosystemKeys,
};

/** Tells whether an activity has all that a query asks for. */
function readQuery(query: Query) {
  const lists = Object.entries(keysOf).map(([name, read]) => ({ read, isWanted: wantedBy(query[name]) }));
  const together = listOf(query.andEcosystemKeys);
  const isSince = (time: number, from: string | undefined) => !from || time >= Date.parse(from);
  const end = (text: string | undefined) => (text ? Number(text) : undefined);
  const raise = { min: end(query.totalRaiseMin), max: end(query.totalRaiseMax) };
  return (activity: Activity) =>
    lists.every(({ read, isWanted }) => isWanted(...read(activity))) &&
    together.every((key) => activity.coin.ecosystemKeys.includes(key)) &&
    isSince(activity.createdAt, query.activityCreatedFrom) &&
    isSince(activity.statusUpdatedAt, query.statusUpdatedFrom) &&
    isWithin(totalRaiseOf(market(), activity.coin), raise);
}

/** What a search has found, in the order of its coins; an empty list of them is a search that found none. */
function ofCoins(activities: readonly Activity[], coins: string) {
  const places = new Map(listOf(coins).map((key, place) => [key, place]));
  const placeOf = ({ coin }: Activity) => places.get(coin.key.toLowerCase()) ?? Infinity;
  return activities
    .filter((activity) => placeOf(activity) < Infinity)
    .sort((a, b) => placeOf(a) - placeOf(b));
}

function filtersIn(language: Language): TDropHuntingAvailableFilters {
  const activities = activitiesOf(market());
  const coins = new Map(activities.map(({ coin }) => [coin.key, coin]));
  const named = ({ key, name }: { key: string; name: Words }) => ({ key, name: name[language] });
  const options = (entries: typeof categories) => entries.map(({ id, name }) => ({ id, name }));
  return {
    activityTypes: taskTypes.map((type) => ({
      ...named(type),
      count: activities.filter((activity) => typesOf(activity).includes(type)).length,
    })),
    rewardTypes: rewardTypes.map(named),
    categories: options(categories),
    tags: options(tags),
    ecosystems,
    coins: [...coins.values()].map(({ key, symbol, name }) => ({ key, symbol, name })),
  };
}

function overview(): TDropHuntingCurrentActivityOverview {
  const activities = activitiesOf(market());
  const now = market().time;
  const isRunning = ({ status }: Activity) => status !== 'REWARD_AVAILABLE' && status !== 'DISTRIBUTED';
  const count = (isCounted: (activity: Activity) => boolean) => activities.filter(isCounted).length;
  const given = activities.filter(
    ({ status, statusUpdatedAt }) => status === 'DISTRIBUTED' && statusUpdatedAt > now - 30 * DAY,
  );
  const dollars = given.reduce((sum, { rewardDollars }) => sum + rewardDollars, 0);
  return {
    newActivities: count((activity) => isRunning(activity) && activity.createdAt >= now - 7 * DAY),
    awardConfirmed: count(({ status }) => status === 'CONFIRMED'),
    rewardsToCheck: count(({ status }) => status === 'VERIFICATION'),
    recentlyDistributed: { avgRewardUSD: Math.round(dollars / Math.max(1, given.length)) },
  };
}

const nextReward = (activity: Activity): Sent<TDropHuntingNextReward> => {
  const { key, coin, given, linkToClaim } = activity;
  return {
    key,
    coin: { name: coin.name, logo: pictureUrl('coins', coin.key) },
    distributeDate: given && isoText(given.from),
    distributeEndDate: given?.to ? isoText(given.to) : null,
    linkToClaim,
  };
};

const hotEvents = (language: Language): TDropHuntingHotEvent[] =>
  activitiesOf(market())
    .slice(0, 40)
    .flatMap((activity) => {
      const [first, ...others] = typesOf(activity);
      const { key, coin, views } = activity;
      if (!first) return [];
      const event = { name: coin.name, logo: pictureUrl('coins', coin.key), views };
      return { key, ...event, firstType: first.name[language], typesCount: others.length };
    })
    .slice(0, 10);

function activityOf(key: string) {
  const activity = activitiesOf(market()).find((one) => one.key === key);
  if (!activity) throw failure(404, 'Activity not found');
  return activity;
}

export const dropHuntingRoutes = new Hono()
  .get('/v0/drop-hunting/activities/table', (c) => {
    const query = c.req.query();
    const all = activitiesOf(market());
    const searched = query.coins === undefined ? all : ofCoins(all, query.coins);
    const found = searched.filter(readQuery(query));
    const offset = Number(query.offset) || 0;
    const page = found.slice(offset, offset + Math.min(100, Number(query.limit) || 50));
    return c.json<Sent<TDropHuntingActivityPage>>({
      data: page.map((activity) => rowOf(activity, languageOf(query))),
      count: found.length,
    });
  })
  .get('/v0/drop-hunting/activities/table/filters', (c) => c.json(filtersIn(languageOf(c.req.query()))))
  .get('/v0/drop-hunting/activities/votes', signedIn, (c) => {
    const asked = new Set(listOf(c.req.query('activities')));
    const votes = Object.entries(c.get('account').dropVotes ?? {});
    return c.json<TDropHuntingVotes>(Object.fromEntries(votes.filter(([key]) => asked.has(key))));
  })
  .get('/v0/drop-hunting/activities/:key', (c) =>
    c.json(detailOf(activityOf(c.req.param('key')), languageOf(c.req.query()))),
  )
  .post('/v0/drop-hunting/activities/:key/votes', signedIn, async (c) => {
    const { key } = activityOf(c.req.param('key'));
    const { rating } = await readBody(c.req);
    if (!isDropVote(rating)) throw failure(400, 'rating must be 1, -1 or 0');
    voteFor(c.get('account'), key, rating);
    return c.json({ rating });
  })
  .get('/v0/drop-hunting/widgets/current-activity-overview', (c) => c.json(overview()))
  .get('/v0/drop-hunting/widgets/next-rewards', (c) => c.json(nextRewards(market()).map(nextReward)))
  .get('/v0/drop-hunting/widgets/hot-events', (c) => c.json(hotEvents(languageOf(c.req.query()))));
