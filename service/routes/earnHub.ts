import { Hono } from 'hono';
import type { HonoRequest } from 'hono';

import { RewardsSortBy } from '@/core/enums';
import type { TGamificationPage, TMissionHistoryItem, TShopItem } from '@/core/records';

import { platforms } from '../data/catalogue';
import { market } from '../data/live';
import { findReward, missions, momentOf, type Reward, rewards, wordsIn } from '../data/rewards';
import { pictureUrl } from '../pictures';
import { countOwners, inTurn, nextId, saveAccount, sessionOwner } from '../users/accounts';
import { challengeOf, type Claim, claim, dailyRewards, PICTURE, toDailyBonus } from '../users/dailyBonus';
import { codesLeft, holdingOf } from '../users/ownRewards';
import { failure, numberOf, readBody, signedIn, tokenOf } from './requests';

/** The marks of the challenges that were handed out, by the name of their picture. */
const marks = new Map<string, number>();

/** A field of dots with one ring, onto which the slider has to be dragged. */
function drawChallenge(answer: number) {
  const { width, height } = PICTURE;
  const dots = Array.from(
    { length: 22 },
    (_, index) => `<circle cx="${5 + index * 10}" cy="${8 + ((index * 17) % 34)}" r="2"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><g fill="#0587ff" opacity=".35">${dots.join('')}</g><circle cx="${answer}" cy="24" r="18" fill="#fff" stroke="#0587ff" stroke-width="4"/></svg>`;
}

/** The same record wherever a reward is shown. */
export function rewardRecord(reward: Reward, lang: string | undefined): TShopItem {
  const { id, slug, amount, questType, questData, rewardType, rewardData, coinKey, from, until } = reward;
  const network = platforms.find((platform) => platform.slug === reward.network);
  const coin = coinKey === undefined ? undefined : market().coin(coinKey);
  return {
    id,
    slug,
    title: wordsIn(lang, reward.title),
    description: wordsIn(lang, reward.description),
    image: pictureUrl('rewards', `${reward.picture}-${slug}`),
    amount,
    availablePromoCodes: codesLeft(reward, countOwners(slug)),
    questType,
    questData,
    rewardType,
    rewardData: { ...rewardData, name: rewardData?.name && wordsIn(lang, rewardData.name) },
    coin: coin && { symbol: coin.symbol },
    blockchain: network && { icon: pictureUrl('networks', network.slug), name: network.name },
    startTime: new Date(momentOf(from)).toISOString(),
    endTime: until === undefined ? undefined : new Date(momentOf(until)).toISOString(),
  };
}

function pageOf<Item, Shown>(
  items: readonly Item[],
  request: HonoRequest,
  show: (item: Item) => Shown,
): TGamificationPage<Shown> {
  const skip = Math.max(0, Math.floor(Number(request.query('skip'))) || 0);
  const limit = Math.min(100, Math.max(1, Math.floor(Number(request.query('limit'))) || 12));
  return { data: items.slice(skip, skip + limit).map(show), total: items.length, limit, skip };
}

/** The items stand newest first. */
function sorted<Item>(items: readonly Item[], request: HonoRequest, priceOf: (item: Item) => number) {
  switch (request.query('sortBy')) {
    case RewardsSortBy.OLDEST:
      return items.toReversed();
    case RewardsSortBy.LOW_TO_HIGH:
      return items.toSorted((one, other) => priceOf(one) - priceOf(other));
    case RewardsSortBy.HIGH_TO_LOW:
      return items.toSorted((one, other) => priceOf(other) - priceOf(one));
    default:
      return items;
  }
}

const missionRecord = ({ id, sum, at, mission }: Claim, lang: string | undefined): TMissionHistoryItem => ({
  id,
  title: wordsIn(lang, mission ? missions[mission].title : { en: 'Daily Bonus', ru: 'Ежедневный бонус' }),
  description: mission && wordsIn(lang, missions[mission].description),
  sum,
  dateOfReceive: new Date(at).toISOString(),
});

/** Whoever looks around without an account is shown the same as others, without anything of their own. */
const visitorOf = (request: HonoRequest) => {
  const token = tokenOf(request);
  const account = token ? sessionOwner(token) : undefined;
  if (token && !account) throw failure(401, 'Unauthorized');
  return account;
};

const rewardOf = (slug: string) => {
  const reward = findReward(slug);
  if (!reward) throw failure(404, 'Reward not found');
  return reward;
};

export const earnHubRoutes = new Hono()
  .get('/v0/gamification/balance', (c) => c.json({ data: visitorOf(c.req)?.dailyBonus.points ?? 0 }))
  .get('/v0/gamification/daily', (c) => {
    const account = visitorOf(c.req);
    return c.json(account ? toDailyBonus(account.dailyBonus, Date.now()) : { rewards: dailyRewards });
  })
  .get('/v0/gamification/daily/challenge', signedIn, async (c) => {
    const account = c.get('account');
    const { id, answer } = await inTurn(account.email, async () => {
      const challenge = challengeOf(account.dailyBonus);
      await saveAccount(account);
      return challenge;
    });
    marks.set(id, answer);
    const { origin, pathname } = new URL(c.req.url);
    return c.json({ data: `${origin}${pathname}/${id}.svg` });
  })
  .get('/v0/gamification/daily/challenge/:picture', (c) => {
    const answer = marks.get(c.req.param('picture').replace('.svg', ''));
    if (answer === undefined) throw failure(404, 'Picture not found');
    return c.body(drawChallenge(answer), 200, { 'content-type': 'image/svg+xml' });
  })
  .post('/v0/gamification/daily/reward', signedIn, async (c) => {
    const solution = numberOf(await readBody(c.req), 'challengeSolution');
    const { dailyBonus } = c.get('account');
    const answered = dailyBonus.challenge;
    const refusal = claim(dailyBonus, solution, nextId(), Date.now());
    if (answered && !dailyBonus.challenge) marks.delete(answered.id);
    return refusal ? c.json({ statusCode: 400, ...refusal }, 400) : c.json({ result: true });
  })
  .get('/v0/gamification/write-offs', (c) => {
    const found = sorted(rewards, c.req, ({ amount }) => amount);
    return c.json(pageOf(found, c.req, (reward) => rewardRecord(reward, c.req.query('lang'))));
  })
  .get('/v0/gamification/my-write-offs', signedIn, (c) => {
    const own = (c.get('account').rewards ?? []).flatMap(({ slug, at }) => {
      const reward = findReward(slug);
      return reward ? { reward, at } : [];
    });
    const found = sorted(own, c.req, ({ reward }) => reward.amount);
    return c.json(
      pageOf(found, c.req, ({ reward, at }) => ({
        ...rewardRecord(reward, c.req.query('lang')),
        createdAt: new Date(at).toISOString(),
      })),
    );
  })
  .get('/v0/gamification/write-offs/:slug', (c) =>
    c.json({ writeOff: rewardRecord(rewardOf(c.req.param('slug')), c.req.query('lang')) }),
  )
  .get('/v0/gamification/write-offs/:slug/rewards', signedIn, (c) =>
    c.json(holdingOf(c.get('account'), rewardOf(c.req.param('slug')).slug)),
  )
  .get('/v0/gamification/history', signedIn, (c) => {
    const { claims } = c.get('account').dailyBonus;
    const found = sorted(claims, c.req, ({ sum }) => sum);
    return c.json(pageOf(found, c.req, (one) => missionRecord(one, c.req.query('lang'))));
  });
