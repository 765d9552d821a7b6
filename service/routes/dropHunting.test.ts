import type {
  TCoinDetail,
  TCoinNodeSales,
  TCoinTwitterInfo,
  TDropHuntingActivityDetail,
  TDropHuntingActivityPage,
  TDropHuntingCurrentActivityOverview,
  TDropHuntingVotes,
  TFundingRound,
} from '@/core/records';

import { createApp } from '../app';

const app = createApp('no-web-app');

/** One moment for all requests: activities move on by the hour. */
beforeAll(() =>
  jest.useFakeTimers({ now: Date.UTC(2026, 5, 15, 12, 34), doNotFake: ['nextTick', 'setImmediate'] }),
);
afterAll(() => jest.useRealTimers());

async function ask<Reply>(path: string, token = '', body?: object): Promise<Reply> {
  const response = await app.request(`/api/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { authorization: `Bearer ${token}` },
    body: body && JSON.stringify(body),
  });
  return response.json();
}

const table = (query: string) =>
  ask<TDropHuntingActivityPage>(`v0/drop-hunting/activities/table?limit=100&${query}`);

test('an activity has the figures of its coin’s own pages', async () => {
  const { data } = await table('statuses=CONFIRMED');
  for (const { key, cost, time, coin } of data.slice(0, 8)) {
    const coinKey = key.replace(/-activity.*/, '');
    const { data: page } = await ask<{ data: TCoinDetail }>(`v0/coins/${coinKey}`);
    const rounds = await ask<TFundingRound[]>(
      `mobile/v1/funding-rounds/with-tiered-investors/by-coin-key/${coinKey}`,
    );
    const nodes = await ask<TCoinNodeSales>(`v0/coins/${coinKey}/node-sales`);
    const raised = [
      ...rounds.map(({ raise }) => raise),
      ...(page.crowdsales ?? []).map(({ raise }) => raise?.USD),
      nodes.tiersData?.totalRaised,
    ];
    expect(coin?.totalRaise).toBe(raised.reduce<number>((sum, raise) => sum + Number(raise ?? 0), 0));
    expect(coin?.funds).toHaveLength(page.fundIds?.length ?? 0);
    expect(coin?.twitterScore).toEqual(await ask<TCoinTwitterInfo>(`v0/coins/${coinKey}/twitter-score`));
    expect(await ask<TDropHuntingActivityDetail>(`v0/drop-hunting/activities/${key}`)).toMatchObject({
      cost,
      time,
    });
  }
});

test('the counters count what their filters find, and a search that found no coin finds nothing', async () => {
  const overview = await ask<TDropHuntingCurrentActivityOverview>(
    'v0/drop-hunting/widgets/current-activity-overview',
  );
  const weekAgo = new Date(Date.now() - 7 * 24 * 3600_000).toISOString();
  const found = await Promise.all(
    [
      `statuses=POTENTIAL,CONFIRMED,VERIFICATION,SNAPSHOT&activityCreatedFrom=${weekAgo}`,
      'statuses=CONFIRMED',
      'statuses=VERIFICATION',
      'coins=',
    ].map(async (query) => (await table(query)).count),
  );
  expect(found).toEqual([overview.newActivities, overview.awardConfirmed, overview.rewardsToCheck, 0]);
  expect(Math.min(...found.slice(0, 3))).toBeGreaterThan(0);
});

test('a range of totals leaves out projects that told none', async () => {
  const { data } = await table('totalRaiseMax=1000000');
  expect(data.length).toBeGreaterThan(0);
  expect(data.filter(({ coin }) => !((coin?.totalRaise ?? Infinity) <= 1_000_000))).toEqual([]);
});

test('whoever sends a vote twice has voted once, and can take it back', async () => {
  const { token } = await ask<{ token: string }>('v0/auth/google-id', '', {
    access_token: 'vera@ovalix.app',
  });
  const key = (await table('')).data[0]?.key ?? '';
  const address = `v0/drop-hunting/activities/${key}`;
  const votes = () =>
    ask<TDropHuntingVotes>(`v0/drop-hunting/activities/votes?activities=${key},other`, token);
  const rating = async () => Number((await ask<TDropHuntingActivityDetail>(address)).rating);

  const before = await rating();
  for (const [vote, change] of [
    [1, 1],
    [1, 1],
    [-1, -1],
    [0, 0],
  ] as const) {
    await ask(`${address}/votes`, token, { rating: vote });
    expect([await rating(), await votes()]).toEqual([before + change, vote ? { [key]: vote } : {}]);
  }
  expect(await ask(`${address}/votes`, token, { rating: 5 })).toMatchObject({ statusCode: 400 });
  expect(await ask(`${address}/votes`, '', { rating: 1 })).toMatchObject({ statusCode: 401 });
});
