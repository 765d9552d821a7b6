/*
 * Checks the replies about investment funds by asking the app in memory and comparing what
 * different routes say. `get` insists on status 200 and parses the JSON, and `table` uses it to
 * fetch up to 50 rows of the fund list. The clock is frozen for the whole run, so figures from
 * separate requests can be expected to match exactly. The last test calls `shares` directly.
 */
import type {
  TCoinInvestorsList,
  TFundDetail,
  TFundingRound,
  TFundingRoundListItem,
  TFundInvestmentTrackPoint,
  TFundListItem,
  TFundRecentFundingRound,
  TPage,
} from '@/core/records';

import { createApp } from './app';
import { shares } from './data/fundFigures';

const app = createApp('no-web-app');

beforeAll(() =>
  jest.useFakeTimers({ now: Date.UTC(2026, 5, 15, 12, 34), doNotFake: ['nextTick', 'setImmediate'] }),
);
afterAll(() => jest.useRealTimers());

async function get<Reply>(path: string): Promise<Reply> {
  const response = await app.request(`http://localhost/api/${path}`);
  expect(response.status).toBe(200);
  return response.json();
}

const table = async (query: string) =>
  (await get<{ data: TFundListItem[] }>(`mobile/v1/funds/table?limit=50&${query}`)).data;

it('pages through all funds, each once, and finds those that are named', async () => {
  const slugs: string[] = [];
  // `offset` counts pages, not rows. A page with fewer than 50 rows ends the loop; if the funds
  // fill their last page exactly, one more, empty page does.
  for (let page = 0; ; page++) {
    const rows = await table(`offset=${page}`);
    slugs.push(...rows.map(({ slug }) => slug));
    if (rows.length < 50) break;
  }
  const { data: all } = await get<{ data: unknown[] }>('v0/coin-funds');
  // The set shows that no slug came twice, the length that none is missing.
  expect(new Set(slugs).size).toBe(all.length);
  expect(slugs).toHaveLength(all.length);

  const found = await table('name=Arcadia Ventures,Amberlight Capital');
  // The rows keep the order of the list, not the order in which the query names the funds.
  expect(found.map(({ name }) => name)).toEqual(['Amberlight Capital', 'Arcadia Ventures']);
  expect(await table(`name=${encodeURIComponent(' ')}`)).toEqual([]);
});

it('narrows by what the rows show', async () => {
  const rows = await table('type=Venture&tier=1,3&retailRoiFrom=1.5&portfolioTo=200&orderBy=portfolio');
  // Without a few rows, the loop below would check little or nothing.
  expect(rows.length).toBeGreaterThan(3);
  for (const { type, tier, retailRoi, portfolio } of rows) {
    expect(type).toBe('Venture');
    expect([1, 3]).toContain(tier);
    expect(retailRoi).toBeGreaterThanOrEqual(1.5);
    expect(portfolio).toBeLessThanOrEqual(200);
  }
  const sizes = rows.map(({ portfolio }) => Number(portfolio));
  // Without `orderDirection` the largest comes first. The copy matters because `sort` changes its
  // array in place.
  expect(sizes).toEqual([...sizes].sort((a, b) => b - a));
});

it('puts funds of whose deals nobody knows the day last in both directions', async () => {
  for (const direction of ['ASC', 'DESC']) {
    const rows: TFundListItem[] = [];
    // Goes on while the pages so far were full. With 120 funds, three pages give 120 rows, and 3 *
    // 50 is not 120, so it stops.
    for (let page = 0; page * 50 === rows.length; page++)
      rows.push(...(await table(`orderBy=latestDeal&orderDirection=${direction}&offset=${page}`)));
    const dates = rows.map(({ latestDeal }) => latestDeal?.date);
    const known = dates.filter((date) => date !== undefined);
    expect(known.length).toBeLessThan(dates.length);
    // The dates before any gap must be all the known ones. A gap in the middle, as in day, none,
    // day, would leave `undefined` within the first two and fail.
    expect(dates.slice(0, known.length)).toEqual(known);
  }
});

it("says the same of a fund in the list, on its page, in its track and on its coins' pages", async () => {
  const [row] = await table('offset=0');
  const { slug } = row!;
  const { data: fund } = await get<{ data: TFundDetail }>(`mobile/v1/coin-funds/by-slug/${slug}`);
  expect(fund.roi).toBe(row!.retailRoi);

  const reply = await app.request('http://localhost/api/mobile/v1/funding-rounds', {
    method: 'POST',
    body: JSON.stringify({ limit: 1, filters: { funds: { condition: 'or', data: [slug] } } }),
  });
  const list: TPage<TFundingRoundListItem> = await reply.json();
  // One row is enough, since only the total is compared.
  expect(list.total).toBe(fund.investments);

  const { data: track } = await get<{ data: TFundInvestmentTrackPoint[] }>(
    `v0/fund-chart/${slug}/investments-count-by-month`,
  );
  // A round counts either as led or as normal, so the two sums together must give the number of
  // investments.
  const counted = track.reduce((sum, { leadCount, normalCount }) => sum + leadCount + normalCount, 0);
  expect(counted).toBe(fund.investments);

  const { data: rounds } = await get<{ data: TFundRecentFundingRound[] }>(
    `mobile/v1/coin-funds/recent-funding-rounds/${slug}`,
  );
  expect(rounds[0]).toMatchObject({ date: row!.latestDeal?.date, coinName: row!.latestDeal?.name });
  // Follows the latest deal to its coin, which must name the fund among its investors and have a
  // round of the same stage and size. `Number` makes text and numbers comparable.
  const { coinKey, stage, raise } = rounds[0]!;
  const { investors = [] } = await get<TCoinInvestorsList>(`mobile/v1/coins/${coinKey}/investors-list`);
  expect(investors.map((one) => one.slug)).toContain(slug);
  const own = await get<TFundingRound[]>(
    `mobile/v1/funding-rounds/with-tiered-investors/by-coin-key/${coinKey}`,
  );
  expect(own.map((round) => [round.type, Number(round.raise)])).toContainEqual([stage, Number(raise)]);
});

it('splits a whole into whole percent without losing any', () => {
  const names = ['a', 'a', 'a', 'b', 'b', 'b', 'c', 'c', 'c', 'd'];
  // The names occur 3, 3, 3 and 1 times in 10. If the single "d" were lost, the others would add
  // up to only 90.
  expect(shares(names, 3).reduce((sum, { percent }) => sum + percent, 0)).toBe(100);
  expect(shares([], 3)).toEqual([]);
});
