import { CrowdsaleStatus } from '@/core/enums';
import type {
  TCoinCandle,
  TCoinChartHistory,
  TCoinDetail,
  TCoinDetailAnalytics,
  TCoinListItem,
  TCoinPriceStatistics,
  TCoinsCrowdsales,
  TCoinsListPage,
  TCoinTickersPage,
  TCoinVestingReply,
  TFiatCoin,
  TFoundCoin,
  TPage,
  TTokenSaleListItem,
  TTokenUnlock,
} from '@/core/records';

import { createApp } from './app';

const app = createApp('no-web-app');

/** One moment for all requests: the market moves on by the minute. */
beforeAll(() =>
  jest.useFakeTimers({ now: Date.UTC(2026, 5, 15, 12, 34), doNotFake: ['nextTick', 'setImmediate'] }),
);
afterAll(() => jest.useRealTimers());

async function get<Reply>(path: string): Promise<Reply> {
  const response = await app.request(`http://localhost/api/${path}`);
  expect(response.status).toBe(200);
  return response.json();
}

const coinsList = (query: string) => get<TCoinsListPage>(`mobile/v1/coins?${query}`);

const isSorted = (values: (number | undefined)[], descending: boolean) =>
  values.every((value, index) => {
    const before = values[index - 1];
    return index === 0 || (descending ? before! >= value! : before! <= value!);
  });

describe('the coin list', () => {
  it('pages through everything that matches, each coin once', async () => {
    const query = 'mode=all&orderBy=rank&orderDirection=ASC&period=24H&marketCapFrom=100000000&count=50';
    const first = await coinsList(`${query}&page=1`);
    const { count } = first.meta;
    const rows = [...first.data];
    for (let page = 2; rows.length < count; page++) {
      const { data, meta } = await coinsList(`${query}&page=${page}`);
      expect(data.length).toBe(Math.min(50, count - rows.length));
      expect(meta.count).toBe(count);
      rows.push(...data);
    }
    expect(count).toBeGreaterThan(50);
    expect(new Set(rows.map(({ key }) => key)).size).toBe(count);
    expect(rows.map(({ rank }) => rank)).toEqual(rows.map((_, index) => index + 1));
    expect((await coinsList(`${query}&page=${Math.ceil(count / 50) + 1}`)).data).toEqual([]);
  });

  it.each([
    [
      'gainers by change',
      'mode=gainers&orderBy=priceChange&orderDirection=DESC&period=7D',
      'percentChange',
      true,
    ],
    [
      'losers by change',
      'mode=losers&orderBy=priceChange&orderDirection=ASC&period=1Y',
      'percentChange',
      false,
    ],
    ['market value', 'mode=all&orderBy=marketCap&orderDirection=ASC', 'marketCap', false],
  ] as const)('sorts %s', async (_, query, field, descending) => {
    const { data } = await coinsList(`${query}&count=200`);
    const values = data.map((coin) => coin[field]);
    expect(isSorted(values, descending)).toBe(true);
    if (query.includes('gainers')) expect(Math.min(...values.map(Number))).toBeGreaterThan(0);
    if (query.includes('losers')) expect(Math.max(...values.map(Number))).toBeLessThan(0);
  });

  it('narrows by any or all of some tags, by a category and by a change', async () => {
    const { data: tags } = await get<{ data: { id: number; name: string }[] }>('v0/coin-tags');
    const idOf = (name: string) => tags.find((tag) => tag.name === name)?.id;
    const pair = `${idOf('Lending')},${idOf('Governance')}`;
    const count = async (query: string) => (await coinsList(query)).meta.count;

    const [lending, governance, any, all] = await Promise.all([
      count(`orTagIds=${idOf('Lending')}`),
      count(`orTagIds=${idOf('Governance')}`),
      count(`orTagIds=${pair}`),
      count(`andTagIds=${pair}`),
    ]);
    expect(all).toBeGreaterThan(0);
    expect(any).toBe(lending + governance - all);

    const memes = await coinsList('mode=gainers&categoryIds=59&rankTo=1000&priceChange7DFrom=3&period=7D');
    expect(memes.data.length).toBeGreaterThan(0);
    for (const coin of memes.data) {
      expect(coin.rank).toBeLessThanOrEqual(1000);
      expect(coin.percentChange).toBeGreaterThanOrEqual(3);
    }
    expect(await count('marketCapTo=0')).toBe(0);
  });

  it('takes a name that every object knows for an unknown one', async () => {
    expect(await coinsList('mode=__proto__&orderBy=__proto__')).toEqual(await coinsList(''));
  });
});

describe('the next unlocks', () => {
  const ask = async <Reply>(path: string, body: object): Promise<Reply> => {
    const address = `http://localhost/api/mobile/v1/consolidated-vesting${path}`;
    return (await app.request(address, { method: 'POST', body: JSON.stringify(body) })).json();
  };
  const page = (body: object) => ask<TPage<TTokenUnlock>>('', { skip: 0, limit: 100, ...body });

  it('are listed by day, and small ones only for who wants them', async () => {
    const [large, all] = [await page({}), await page({ enableSmallUnlocks: true })];
    expect(isSorted(large.data.map(({ date }) => Number(new Date(date))), false)).toBe(true); // prettier-ignore
    expect(Math.min(...large.data.map((unlock) => unlock.nextUnlockPercent ?? 0))).toBeGreaterThanOrEqual(1);
    expect(all.total).toBeGreaterThan(large.total);

    const { data } = await page({ sortingColumn: 'lockedTokensPercent', sortingDirection: 'DESC' });
    expect(isSorted(data.map((unlock) => unlock.lockedTokensPercent), true)).toBe(true); // prettier-ignore
  });

  it('tell of a coin what its own page tells', async () => {
    const { data } = await page({ coins: ['arbitrum'], enableSmallUnlocks: true });
    const statistics = await get<TCoinPriceStatistics>('v0/coins/arbitrum/price-stats');
    const tokens = data[0]?.nextUnlocks?.reduce((sum, batch) => sum + batch.tokens, 0);
    expect([data[0]?.date, tokens]).toEqual([statistics.nextUnlockDate, statistics.nextUnlockTokens]);
    expect(data[0]?.unlockedTokens).toBeCloseTo(statistics.availableSupply ?? 0, -4);
  });

  it('are found by name and narrowed by filters', async () => {
    const found = await ask<TFoundCoin[]>('/find', { limit: 20, search: ' Arbi', enableSmallUnlocks: true });
    expect(found).toContainEqual({ key: 'arbitrum' });
    expect((await ask<TFoundCoin[]>('/find', { limit: 10_000, search: 'a' })).length).toBeGreaterThan(100);
    expect((await page({ coins: [] })).total).toBe(0);
    expect((await page({ marketCap: { to: 0 } })).total).toBe(0);
    const { total } = await page({});
    const some = await page({ categories: { condition: 'or', data: ['gaming'] }, fdv: { from: 1_000_000 } });
    expect(some.total).toBeGreaterThan(0);
    expect(some.total).toBeLessThan(total);
  });
});

describe('a coin', () => {
  it.each(['bitcoin', 'hyperliquid', 'dogecoin', 'tether'])(
    'has one price in every list, chart and candle: %s',
    async (key) => {
      const listed = (await coinsList('count=200')).data.find((coin) => coin.key === key);
      const price = (listed?.price as { USD: number }).USD;
      const { data: detail } = await get<{ data: TCoinDetail }>(`v0/coins/${key}`);
      expect(detail.price?.USD).toBe(price);

      const day = 24 * 3600_000;
      const dayAgo = Date.now() - day;
      const { data: line } = await get<{ data: TCoinChartHistory }>(
        `v0/coins/${key}/chart/history/mobile?fromTs=${dayAgo}`,
      );
      expect(line.USD.at(-1)).toBe(price);
      expect(line.USD[0]).toBe(detail.histPrices?.['24H']?.USD);
      expect(line.marketCap.at(-1)).toBeCloseTo(listed?.marketCap ?? 0, 0);
      expect([line.dates.length, line.marketCap.length]).toEqual([line.USD.length, line.USD.length]);
      expect(isSorted(line.dates, false)).toBe(true);
      expect(detail.histData?.high?.['24H']?.USD).toBeGreaterThanOrEqual(Math.max(...line.USD));

      const text = (time: number) => new Date(time).toISOString().slice(0, 19).replace('T', ' ');
      const candles = await get<TCoinCandle[]>(
        `v0/klines/${key}?limit=48&startDate=${text(dayAgo)}&endDate=${text(Date.now())}`,
      );
      expect(candles).toHaveLength(48);
      expect(candles.at(-1)?.close).toBe(price);
      expect(Math.max(...candles.map(({ high }) => high))).toBe(Math.max(...line.USD));
      expect(Math.min(...candles.map(({ low }) => low))).toBe(Math.min(...line.USD));

      const { data: all } = await get<{ data: TCoinChartHistory }>(`v0/coins/${key}/chart/history/mobile`);
      expect([Math.max(...all.USD), Math.min(...all.USD)]).toEqual([
        listed?.athData?.USD,
        listed?.atlData?.USD,
      ]);
      const lastWeek = all.USD.filter((_, index) => Number(all.dates[index]) >= Date.now() - 7 * day);
      expect(Math.max(...lastWeek)).toBe(detail.histData?.high?.['7D']?.USD);

      const { yearlyHistory = [] } = await get<TCoinDetailAnalytics>(`v0/mobile-app/coins/${key}/details`);
      const highs = yearlyHistory.flatMap(Object.values).map(({ highUSD }) => highUSD);
      expect(Math.max(...highs)).toBe(listed?.athData?.USD);

      // The range of a longer time includes that of a shorter one.
      const { openUSD, lowUSD, highUSD } = Object.values(yearlyHistory.at(-1) ?? {})[0] ?? {};
      expect(openUSD).toBe(detail.histPrices?.YTD?.USD ?? openUSD);
      expect(lowUSD).toBeLessThanOrEqual(Math.min(...line.USD));
      expect(highUSD).toBeGreaterThanOrEqual(Math.max(...line.USD));
      const life = await get<TCoinCandle[]>(`v0/klines/${key}?limit=40`);
      expect(Math.max(...life.map(({ high }) => high))).toBe(listed?.athData?.USD);
      expect(life.at(-1)?.low).toBeLessThanOrEqual(Math.min(...line.USD));
    },
  );

  it('has the markets where it is bought, and those where others are bought with it', async () => {
    const { data, total } = await get<TCoinTickersPage>('mobile/v1/tickers/by-coin/bitcoin?limit=500');
    expect(data).toHaveLength(total);
    expect(data.every(({ baseSymbol, quoteSymbol }) => [baseSymbol, quoteSymbol].includes('BTC'))).toBe(true);
    expect(new Set(data.map(({ baseSymbol }) => baseSymbol === 'BTC')).size).toBe(2);
    // Each of them tells what one bitcoin costs.
    const prices = data.map(({ lastUSD }) => Number(lastUSD));
    expect(Math.max(...prices) / Math.min(...prices)).toBeLessThan(1.01);
    const { volume24h = 0 } = await get<TCoinPriceStatistics>('v0/coins/bitcoin/price-stats');
    expect(data.reduce((sum, { volumeUSD }) => sum + Number(volumeUSD), 0) / volume24h).toBeCloseTo(1);

    const changeOf = (base: string, quote: string) =>
      data.find(({ baseSymbol, quoteSymbol }) => baseSymbol === base && quoteSymbol === quote)?.changePercent;
    expect(changeOf('USDC', 'BTC')).toBeCloseTo(Number(changeOf('BTC', 'USDC')));
  });

  it('moves with the clock, and so does the euro against the dollar', async () => {
    const look = async () => {
      const coin = await get<{ data: TCoinDetail }>('v0/coins/ethereum');
      const { data: currencies } = await get<{ data: TFiatCoin[] }>('v0/coins?type=fiat');
      const [dollar, euro] = currencies.map(({ price }) => price.USD);
      return { coin: coin.data.price?.USD, dollar, euro };
    };
    const before = await look();
    jest.advanceTimersByTime(3600_000);
    const after = await look();
    expect(after.coin).not.toBe(before.coin);
    expect(after.euro).not.toBe(before.euro);
    expect([before.dollar, after.dollar]).toEqual([1, 1]);
  });

  it('has released as many tokens as circulate', async () => {
    const { data } = await get<{ data: TCoinVestingReply['data'] }>('mobile/v1/coins/vesting/arbitrum');
    const statistics = await get<TCoinPriceStatistics>('v0/coins/arbitrum/price-stats');
    const today = new Date().toISOString().slice(0, 10);
    let released = 0;
    for (const { tokens, batches } of data.allocations) {
      expect(batches.reduce((sum, batch) => sum + batch.unlock_percent, 0)).toBeCloseTo(100, 2);
      for (const { date, unlock_percent } of batches) {
        if (date < today) released += ((tokens ?? 0) * unlock_percent) / 100;
      }
    }
    expect(released / (statistics.availableSupply ?? 0)).toBeCloseTo(1, 3);

    // It was worth most when few tokens were out, which today's supply would overstate.
    const { data: history } = await get<{ data: TCoinChartHistory }>(
      'v0/coins/arbitrum/chart/history/mobile',
    );
    const { athMarketCap = 0, athPrice = 0, availableSupply = 0 } = statistics;
    expect(athMarketCap).toBeGreaterThanOrEqual(Math.max(...history.marketCap));
    expect(athMarketCap).toBeLessThan((athPrice * availableSupply) / 2);

    const { data: coin } = await get<{ data: TCoinDetail }>('v0/coins/arbitrum');
    const sold = (coin.crowdsales ?? []).reduce((sum, sale) => sum + (sale.tokensForSale ?? 0), 0);
    expect(data.allocations.find(({ name }) => name === 'Public Sale')?.tokens).toBe(sold);
    expect(sold).toBeGreaterThan(0);
    expect(statistics.nextUnlockDate?.slice(0, 10) ?? '').toMatch(/^2026-0[67]/);
    expect(statistics.nextUnlockTokens).toBeGreaterThan(0);
  });

  it('may be a project that has investors and no price yet', async () => {
    const { data } = await get<{ data: TCoinListItem[] }>('v0/coins?lifeCycle=funding');
    const project = data[0]!;
    const { data: detail } = await get<{ data: TCoinDetail }>(`v0/coins/${project.key}`);
    const rounds = await get<{ raise: number }[]>(
      `mobile/v1/funding-rounds/with-tiered-investors/by-coin-key/${project.key}`,
    );
    expect(detail.price).toBeUndefined();
    expect(detail.hasFundingRounds).toBe(rounds.length > 0);
    expect(
      (await get<{ data: TCoinChartHistory }>(`v0/coins/${project.key}/chart/history/mobile`)).data.dates,
    ).toEqual([]);
    expect(await get('v0/coins/arbitrum/node-sales')).toBeDefined();
  });
});

it('says what went wrong in the form that the app reads', async () => {
  for (const [path, message] of [
    ['v0/coins/no-such-coin', 'Coin not found'],
    ['v0/nothing', 'Cannot GET /tstapi/v0/nothing'],
  ]) {
    const response = await app.request(`/tstapi/${path}`);
    expect([response.status, await response.json()]).toEqual([404, { statusCode: 404, message }]);
  }
  const report = await app.request('/api/v0/feedback/issues', { method: 'POST', body: '{}' });
  expect(report.status).toBe(400);
  expect(await report.json()).toMatchObject({
    statusCode: 400,
    message: [{ constraints: expect.any(Object) }],
  });
});

it('lets a browser ask from another address', async () => {
  const response = await app.request('/api/v0/exchanges', {
    method: 'OPTIONS',
    headers: { origin: 'http://localhost:8081', 'access-control-request-method': 'DELETE' },
  });
  expect(response.status).toBe(204);
  expect(response.headers.get('access-control-allow-headers')).toBe(
    'authorization,content-type,x-mobile-platform',
  );
  expect(response.headers.get('access-control-allow-methods')).toBe('GET,POST,PUT,PATCH,DELETE');
});

it('lists a project that sells its tokens in several places until the last of these sales ends', async () => {
  const reply = await app.request('http://localhost/api/v0/round/past', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ limit: 50 }),
  });
  const { data }: TPage<TTokenSaleListItem> = await reply.json();
  const several = data.filter(({ launchpads = [] }) => launchpads.length > 1);
  const { data: sales } = await get<{ data: TCoinsCrowdsales }>('v0/coins/crowdsales');
  const endsOf = (key: string) =>
    (sales[key] ?? []).flatMap(({ status, end }) => (status === CrowdsaleStatus.PAST && end ? [end] : []));

  expect(several).not.toEqual([]);
  expect(several.map(({ till }) => till)).toEqual(several.map(({ key }) => endsOf(key).sort().at(-1)));
});
