/*
 * Checks the launchpad replies against each other and against the coins and sales behind them.
 * `get` asks the app in memory, insists on status 200 and parses the JSON; `list` uses it for the
 * launchpad list with a given query. The first test follows one launchpad from the list to its
 * page, then to its coins, their sales and its monthly chart. The others check that the data is
 * varied enough to show and that filters narrow the list.
 */
import type {
  TCoinListItem,
  TCoinsCrowdsales,
  TLaunchpad,
  TLaunchpadsReply,
  TLaunchpadTokenSalesOverview,
  TProjectsFundingReply,
} from '@/core/records';

import { createApp } from './app';

const app = createApp('no-web-app');

async function get<Reply>(path: string): Promise<Reply> {
  const response = await app.request(`http://localhost/api/v0/${path}`);
  expect(response.status).toBe(200);
  return response.json();
}

const list = async (query: string) => (await get<TLaunchpadsReply>(`ido-platforms/list?${query}`)).data;

/** One moment for all requests: the market moves on by the minute. */
beforeAll(() =>
  jest.useFakeTimers({ now: Date.UTC(2026, 5, 15, 12, 34), doNotFake: ['nextTick', 'setImmediate'] }),
);
afterAll(() => jest.useRealTimers());

it('tells the same of a launchpad in its list, on its page and by its sales', async () => {
  const [listed] = await list('type=IEO');
  const { data } = await get<{ data: TLaunchpad }>(`ido-platforms/by-key/${listed?.key}`);
  expect([data.rank, data.avgRoi, data.projectsCount]).toEqual([
    1,
    listed?.avgRoi,
    listed?.projectCount?.total,
  ]);

  // All four stages are named, so that the coins can be counted against all projects of the
  // launchpad, not just the traded ones.
  const lifeCycle = 'crowdsale,inactive,funding,traded';
  const { data: coins } = await get<{ data: TCoinListItem[] }>(`coins?idoPlatformIds=${data.id}&lifeCycle=${lifeCycle}`); // prettier-ignore
  const { data: crowdsales } = await get<{ data: TCoinsCrowdsales }>('coins/crowdsales');
  expect(coins).toHaveLength(data.projectsCount ?? 0);
  const past = coins.flatMap(({ key }) =>
    (crowdsales[key] ?? []).filter(
      ({ status, idoPlatformKey }) => status === 'past' && idoPlatformKey === data.key,
    ),
  );
  // The total counts past sales held on this launchpad only, as a coin may also have sold
  // elsewhere. A sale without a raise in dollars adds 0.
  const raised = past.reduce((sum, sale) => sum + Number(sale.raise?.USD ?? 0), 0);
  expect(raised).toBe(data.totalFundsRaised);

  const { data: months = [] } = await get<TProjectsFundingReply>(`ido-platforms/${data.key}/charts/projects-funding`); // prettier-ignore
  const undated = past.filter(({ end }) => !end).reduce((sum, sale) => sum + Number(sale.raise?.USD ?? 0), 0);
  // A sale without an end belongs to no month, so the sum starts from those amounts. If undated
  // sales raised 20 and the months 30 and 50, the result must be 100.
  expect(months.reduce((sum, month) => sum + (month.raised ?? 0), undated)).toBe(raised);
});

it('has sales of every kind to show', async () => {
  const all = await list('');
  expect(all.filter(({ projectCount }) => projectCount?.total === 0)).toHaveLength(1);
  expect(
    all.filter(({ projectCount }) => projectCount?.upcoming && projectCount.active).length,
  ).toBeGreaterThan(9);
  const lately = await get<TLaunchpadTokenSalesOverview>('ido-platforms/widgets/tokensales?type=IDO');
  // The smallest of the three being above 0 proves it for all. A missing average becomes `NaN`,
  // which fails as well.
  expect(
    Math.min(Number(lately.avgCurrentRoi), Number(lately.avgAthRoi), lately.projectCount),
  ).toBeGreaterThan(0);
});

it('narrows the list by period, figures, networks and categories', async () => {
  const all = await list('type=IDO');
  const year = await list('type=IDO&period=1Y');
  expect(year[0]?.projectCount?.total).toBeLessThan(all[0]?.projectCount?.total ?? 0);
  const many = await list('type=IDO&tokensaleCountFrom=150&enterPriceTo=100');
  expect(many.length).toBeGreaterThan(0);
  // A launchpad without a count is taken as 0 and so fails, as it should not pass a lower bound of
  // 150.
  expect(many.every(({ projectCount }) => (projectCount?.total ?? 0) >= 150)).toBe(true);
  expect(many.length).toBeLessThan(all.length);
  expect(await list('type=IDO&orTags=no-such-tag')).toEqual([]);
  expect((await list('type=IDO&period=1M&orTags=proof-of-work,no-such-tag&orTokenPlatforms=cronos')).length).toBeLessThan(all.length); // prettier-ignore
  expect((await app.request('http://localhost/api/v0/ido-platforms/by-key/nobody')).status).toBe(404);
});
