/*
 * Sends requests to the app in memory and checks what its replies say about funding rounds and
 * token sales. `ask` insists on status 200 and returns the parsed JSON; `rounds` builds on it for
 * the filtered list. The clock stands still, so replies that are compared describe the same
 * moment. Much of the checking holds one reply against another, or feeds back keys that a reply
 * offered, instead of expecting fixed figures.
 */
import type {
  TCoinDetail,
  TFundingRoundFilterOptions,
  TFundingRoundListItem,
  TFundingRoundsBody,
  TPage,
  TTokenSaleListItem,
  TTokenSalesBody,
} from '@/core/records';

import { createApp } from './app';
import { saleStatus } from './data/fundraising';
import { DAY } from './data/prices';

const app = createApp('no-web-app');
const NOW = Date.UTC(2026, 5, 15, 12, 34);

// `nextTick` and `setImmediate` stay real, so that asynchronous work waiting on them can still
// finish while the clock stands still.
beforeAll(() => jest.useFakeTimers({ now: NOW, doNotFake: ['nextTick', 'setImmediate'] }));
afterAll(() => jest.useRealTimers());

async function ask<Reply>(path: string, body?: unknown): Promise<Reply> {
  const init = body === undefined ? undefined : { method: 'POST', body: JSON.stringify(body) };
  const response = await app.request(`http://localhost/api/${path}`, init);
  expect(response.status).toBe(200);
  return response.json();
}

type RoundFilters = NonNullable<TFundingRoundsBody['filters']>;

/**
 * `query` can replace `limit` and `skip`, but not `filters`, which is set after it.
 */
const rounds = (filters: RoundFilters, query: Partial<TFundingRoundsBody> = {}) =>
  ask<TPage<TFundingRoundListItem>>('mobile/v1/funding-rounds', { limit: 50, skip: 0, ...query, filters });

const fundKeys = ({ funds = [] }: TFundingRoundListItem) => funds.map(({ key }) => key);
const leads = ({ funds = [] }: TFundingRoundListItem) => funds.filter(({ type }) => type === 'LEAD');

it.each<[string, RoundFilters, (round: TFundingRoundListItem) => boolean]>([
  [
    'any investor',
    { funds: { condition: 'or', data: ['amberlight-capital', 'arcadia-ventures'] } },
    (round) => fundKeys(round).some((key) => ['amberlight-capital', 'arcadia-ventures'].includes(key)),
  ],
  [
    'all investors',
    { funds: { condition: 'and', data: ['amberlight-capital', 'arcadia-ventures'] } },
    (round) => ['amberlight-capital', 'arcadia-ventures'].every((key) => fundKeys(round).includes(key)),
  ],
  [
    'who led',
    { leads: { condition: 'or', data: ['amberlight-capital'] } },
    (round) => leads(round).some(({ key }) => key === 'amberlight-capital'),
  ],
  ['stages', { stage: ['SEED', 'SERIES A'] }, ({ stage }) => stage === 'SEED' || stage === 'SERIES A'],
  [
    'days, the last one too',
    { date: { start: '2026-03-01', end: '2026-03-31' } },
    ({ date }) => date?.slice(0, 7) === '2026-03',
  ],
  [
    'sizes, which leaves out rounds that told none',
    { raise: { min: 5_000_000 } },
    ({ raise = 0 }) => raise >= 5_000_000,
  ],
  ['totals, which leaves out projects that told none', { totalRaise: { min: 0 } }, () => true],
])('funding rounds are narrowed by %s', async (_, filters, fits) => {
  // An ignored filter would leave the total equal to `all`, and one that matched nothing would let
  // the check of `data` pass on an empty list; the two strict bounds rule out both. For
  // `totalRaise` they are the whole test, as its predicate accepts any round.
  const { total: all } = await rounds({});
  const { data, total } = await rounds(filters);
  expect(total).toBeGreaterThan(0);
  expect(total).toBeLessThan(all);
  expect(data.filter((round) => !fits(round))).toEqual([]);
});

it('a search that found no coin finds no round', async () => {
  // A plain empty list finds nothing, whereas a choice with a condition and empty `data` would not
  // narrow at all.
  expect(await rounds({ coins: [] })).toEqual({ data: [], total: 0 });
  expect(await ask('v0/funding-rounds-v2/find?search=no-such-coin')).toEqual([]);
});

it('says of a round and of a sale what their coin says', async () => {
  const { data } = await rounds({}, { sortingColumn: 'raise', sortingDirection: 'DESC' });
  const [{ key, raise, date }] = data as [TFundingRoundListItem];
  const ownRounds = await ask<{ raise: number | string; date: string }[]>(
    `mobile/v1/funding-rounds/with-tiered-investors/by-coin-key/${key}`,
  );
  expect(ownRounds.map((round) => [Number(round.raise), round.date])).toContainEqual([raise, date]);

  for (const status of ['upcoming', 'active', 'past']) {
    const sales = await ask<TPage<TTokenSaleListItem>>(`v0/round/${status}`, {
      limit: 20,
      skip: 0,
    } satisfies TTokenSalesBody);
    for (const { key: coinKey, when, till } of sales.data) {
      const { data: coin } = await ask<{ data: TCoinDetail }>(`v0/coins/${coinKey}`);
      // The list shows one span for a coin: from the earliest start to the latest end among its
      // sales of this status. Sales without a date add nothing to `days`.
      const own = coin.crowdsales?.filter((sale) => sale.status === status) ?? [];
      const days = (end: 'start' | 'end') => own.flatMap((sale) => sale[end] ?? []).sort();
      expect([when, till]).toEqual([days('start')[0], days('end').at(-1)]);
    }
  }
});

it('a sale runs until its last day is over', () => {
  const day = Date.UTC(2026, 5, 15);
  // The sale starts and ends on the same day. One millisecond before that day it is upcoming, in
  // the day's first and last millisecond it is active, and at `day + DAY` it is past.
  const moments = [day - 1, day, day + DAY - 1, day + DAY];
  const statuses = moments.map((now) => saleStatus(now, day, day));
  expect(statuses).toEqual(['upcoming', 'active', 'active', 'past']);
});

it('understands the filters that it offers', async () => {
  const options = await ask<TFundingRoundFilterOptions>('v0/funding-rounds-v2/filters');
  for (const name of ['categories', 'tags', 'ecosystems'] as const) {
    const key = options[name]?.[0]?.key ?? '';
    expect((await rounds({ [name]: { condition: 'or', data: [key] } })).total).toBeGreaterThan(0);
  }
  // This filter takes a plain list of keys, so `slice` keeps the first one in an array.
  const jurisdiction = options.jurisdictions?.slice(0, 1).map(({ key }) => key);
  expect((await rounds({ jurisdiction })).total).toBeGreaterThan(0);
});
