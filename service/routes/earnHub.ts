import { Hono } from 'hono';

import type { TGamificationPage, TMissionHistoryItem } from '@/core/records';

import { nextId } from '../users/accounts';
import { claim, newChallenge, PICTURE, toDailyBonus } from '../users/dailyBonus';
import { failure, numberOf, readBody, signedIn } from './requests';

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

export const earnHubRoutes = new Hono()
  .get('/v0/gamification/balance', signedIn, (c) => c.json({ data: c.get('account').dailyBonus.points }))
  .get('/v0/gamification/daily', signedIn, (c) =>
    c.json(toDailyBonus(c.get('account').dailyBonus, Date.now())),
  )
  .get('/v0/gamification/daily/challenge', signedIn, (c) => {
    const { challenge: last } = c.get('account').dailyBonus;
    if (last) marks.delete(last.id);
    const { id, answer } = newChallenge(c.get('account').dailyBonus);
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
    const refusal = claim(c.get('account').dailyBonus, solution, nextId(), Date.now());
    return refusal ? c.json({ statusCode: 400, ...refusal }, 400) : c.json({ result: true });
  })
  .get('/v0/gamification/history', signedIn, (c) => {
    const { claims } = c.get('account').dailyBonus;
    const skip = Math.max(0, Number(c.req.query('skip')) || 0);
    const limit = Math.min(100, Math.max(1, Number(c.req.query('limit')) || 12));
    const sorted = c.req.query('sortBy') === 'oldest' ? [...claims].reverse() : claims;
    const page: TGamificationPage<TMissionHistoryItem> = {
      data: sorted.slice(skip, skip + limit).map(({ id, sum, at }) => ({
        id,
        title: 'Daily Bonus',
        sum,
        dateOfReceive: new Date(at).toISOString(),
      })),
      total: claims.length,
      limit,
      skip,
    };
    return c.json(page);
  });
