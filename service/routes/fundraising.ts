import { Hono } from 'hono';

import { CrowdsaleStatus, CrowdsaleType, FundingRoundTypes } from '@/core/enums';
import type {
  TCrowdsale,
  TFoundCoin,
  TFundingRoundFilterOptions,
  TFundingRoundListItem,
  TPage,
  TTokenSaleFilterOptions,
  TTokenSaleListItem,
} from '@/core/records';

import { categoryName, initialMarketCap, xScoreOf } from '../coinRecords';
import { categories, ecosystems, platforms, tags } from '../data/catalogue';
import { countries, countryOf } from '../data/countries';
import { allFundingRounds, type Round } from '../data/fundraising';
import { funds } from '../data/funds';
import { launchpads } from '../data/launchpads';
import { market } from '../data/live';
import type { MarketCoin } from '../data/market';
import { allTokenSales, crowdsales, totalRaiseOf } from '../data/tokenSales';
import { entryOf } from '../entryOf';
import { coinKeys, optionsOf, pageOf, readFilter, searchCoins, sortedBy } from '../listFilters';
import { pictureUrl } from '../pictures';
import { type Body, failure, isRecord, readBody, wordOf } from './requests';

const filtersOf = ({ filters }: Body): Body => (isRecord(filters) ? filters : {});

/** The groups of the coin that a row is about. */
const keysOfCoin = Object.fromEntries(
  Object.entries(coinKeys).map(([name, read]) => [name, ({ coin }: { coin: MarketCoin }) => read(coin)]),
);

const keysOf = (coins: MarketCoin[]): TFoundCoin[] => coins.map(({ key }) => ({ key }));

const logoOf = ({ name }: { name: string }) => pictureUrl('logos', name);

const earlyStages: string[] = [
  FundingRoundTypes.Angel,
  FundingRoundTypes.PreSale,
  FundingRoundTypes.PreSeed,
  FundingRoundTypes.ExtendedPreSeed,
  FundingRoundTypes.Seed,
  FundingRoundTypes.ExtendedSeed,
];

function findRounds(filters: Body): readonly Round[] {
  const { earlyStageOnly, tokenAvailability } = filters;
  const passes = readFilter<Round>(filters, {
    keys: {
      ...keysOfCoin,
      coins: ({ coin }) => [coin.key],
      jurisdiction: ({ coin }) => [countryOf(coin.key)?.slug ?? ''],
      stage: ({ type }) => [type],
      funds: ({ funds }) => funds.map(({ fund }) => fund.slug),
      leads: ({ funds }) => funds.flatMap(({ fund, isLead }) => (isLead ? fund.slug : [])),
      tiers: ({ funds }) => funds.map(({ fund }) => String(fund.tier)),
      fundCategories: ({ funds }) => funds.map(({ fund }) => fund.category.slug),
    },
    figures: {
      raise: ({ raise }) => raise,
      valuation: ({ valuation }) => valuation,
      totalRaise: ({ coin }) => totalRaiseOf(market(), coin),
      twitterScore: ({ coin }) => xScoreOf(coin).twitterScore,
    },
    days: { date: ({ date }) => date },
  });
  return allFundingRounds(market()).filter(
    (round) =>
      passes(round) &&
      (earlyStageOnly !== true || earlyStages.includes(round.type)) &&
      (tokenAvailability !== 'withToken' || round.coin.price !== undefined) &&
      (tokenAvailability !== 'noToken' || round.coin.price === undefined),
  );
}

const roundRecord = ({ coin, type, date, showOnlyYear, raise, funds }: Round): TFundingRoundListItem => ({
  key: coin.key,
  name: coin.name,
  icon: pictureUrl('coins', coin.key),
  category: { name: categoryName(coin) ?? '' },
  date,
  showOnlyYear,
  raise,
  stage: type,
  funds: funds.map(({ fund, isLead }) => ({
    key: fund.slug,
    name: fund.name,
    image: logoOf(fund),
    type: isLead ? 'LEAD' : 'NORMAL',
  })),
  ...xScoreOf(coin),
});

/** What a coin sells to everybody in one of the lists: one sale or several at a time. */
type SaleRow = { coin: MarketCoin; sales: TCrowdsale[]; sale: TCrowdsale };

function statusOf(text: string): CrowdsaleStatus {
  const status = Object.values(CrowdsaleStatus).find((one) => one === text);
  if (!status) throw failure(404, 'There is no such list');
  return status;
}

function saleRows(status: CrowdsaleStatus): SaleRow[] {
  const coins = new Set(allTokenSales(market()).map(({ coin }) => coin));
  return [...coins].flatMap((coin) => {
    const sales = crowdsales(market(), coin).filter((sale) => sale.status === status);
    const [sale] = sales;
    return sale ? { coin, sales, sale } : [];
  });
}

const priceOf = ({ sale }: SaleRow) => sale.price?.USD;

const multiple = (price: number | undefined, salePrice: number | undefined) =>
  price && salePrice ? price / salePrice : undefined;

const saleFigures = {
  raise: ({ sales }: SaleRow) =>
    sales.reduce((sum, { raise }) => sum + Number(raise?.USD ?? 0), 0) || undefined,
  salePrice: priceOf,
  initialCap: (row: SaleRow) => initialMarketCap(market(), row.coin, priceOf(row)),
  roi: (row: SaleRow) => multiple(row.coin.price, priceOf(row)),
  athRoi: (row: SaleRow) => multiple(row.coin.high?.price, priceOf(row)),
  totalRaise: ({ coin }: SaleRow) => totalRaiseOf(market(), coin),
  marketCap: ({ coin }: SaleRow) => coin.marketCap,
  volume24h: ({ coin }: SaleRow) => coin.volume24h,
  twitterScore: ({ coin }: SaleRow) => xScoreOf(coin).twitterScore,
};

/** From the start of the first sale to the end of the last. */
const saleDays = {
  when: ({ sales }: SaleRow) => sales.flatMap(({ start }) => start ?? []).sort()[0],
  till: ({ sales }: SaleRow) =>
    sales
      .flatMap(({ end }) => end ?? [])
      .sort()
      .at(-1),
};

const launchpadsOf = ({ sales }: SaleRow) =>
  launchpads.filter(({ key }) => sales.some(({ idoPlatformKey }) => idoPlatformKey === key));

function findSales(status: CrowdsaleStatus, filters: Body): SaleRow[] {
  const passes = readFilter<SaleRow>(filters, {
    keys: {
      ...keysOfCoin,
      coins: ({ coin }) => [coin.key],
      tokenSaleTypes: ({ sales }) => sales.map(({ type }) => type),
      launchpads: (row) => launchpadsOf(row).map(({ key }) => key),
      funds: ({ coin }) => funds.filter(({ id }) => coin.fundIds.includes(id)).map(({ slug }) => slug),
    },
    figures: saleFigures,
    days: { tokenSaleStartDates: saleDays.when, tokenSaleEndDates: saleDays.till },
  });
  return saleRows(status).filter(
    (row) => passes(row) && (filters.notListed !== true || row.coin.exchangeIds.length === 0),
  );
}

const saleSorters: Record<string, (row: SaleRow) => number | string | undefined> = {
  ...saleFigures,
  ...saleDays,
};

/** The order when none is asked for: the next sales first, and of past ones the latest. */
const usualOrder = { upcoming: ['when', 'ASC'], active: ['till', 'ASC'], past: ['till', 'DESC'] } as const;

const saleRecord = (row: SaleRow): TTokenSaleListItem => ({
  key: row.coin.key,
  name: row.coin.name,
  image: pictureUrl('coins', row.coin.key),
  category: { name: categoryName(row.coin) ?? '' },
  type: [...new Set(row.sales.map(({ type }) => type))],
  launchpads: launchpadsOf(row).map(({ name }) => ({ name, image: logoOf({ name }) })),
  raise: saleFigures.raise(row),
  initialCap: saleFigures.initialCap(row),
  roi: saleFigures.roi(row),
  athRoi: saleFigures.athRoi(row),
  when: saleDays.when(row),
  till: saleDays.till(row),
});

const ecosystemOptions = () =>
  ecosystems.map(({ key, name }) => ({ key, name, image: pictureUrl('networks', key) }));

export const fundraisingRoutes = new Hono()
  .post('/mobile/v1/funding-rounds', async (c) => {
    const body = await readBody(c.req);
    const found = findRounds(filtersOf(body));
    const read = body.sortingColumn === 'raise' ? ({ raise }: Round) => raise : ({ date }: Round) => date;
    return c.json<TPage<TFundingRoundListItem>>({
      data: pageOf(sortedBy(found, read, body.sortingDirection === 'ASC'), body).map(roundRecord),
      total: found.length,
    });
  })
  .get('/v0/funding-rounds-v2/find', (c) => {
    const { search, fundKey } = c.req.query();
    const coins = allFundingRounds(market())
      .filter(({ funds }) => !fundKey || funds.some(({ fund }) => fund.slug === fundKey))
      .map(({ coin }) => coin);
    return c.json(keysOf(searchCoins(coins, search)));
  })
  .get('/v0/funding-rounds-v2/filters', (c) =>
    c.json<TFundingRoundFilterOptions>({
      funds: optionsOf(funds, logoOf),
      categories: optionsOf(categories),
      tags: optionsOf(tags),
      ecosystems: ecosystemOptions(),
      jurisdictions: optionsOf(countries),
    }),
  )

  .post('/v0/round/:status', async (c) => {
    const status = statusOf(c.req.param('status'));
    const body = await readBody(c.req);
    const found = findSales(status, filtersOf(body));
    const [column, direction] = body.sortingColumn
      ? [wordOf(body.sortingColumn), body.sortingDirection]
      : usualOrder[status];
    const sorted = sortedBy(found, entryOf(saleSorters, column) ?? saleDays.when, direction === 'ASC');
    return c.json<TPage<TTokenSaleListItem>>({
      data: pageOf(sorted, body).map(saleRecord),
      total: found.length,
    });
  })
  .get('/v0/round/:status/find', (c) => {
    const coins = saleRows(statusOf(c.req.param('status'))).map(({ coin }) => coin);
    return c.json(keysOf(searchCoins(coins, c.req.query('search'))));
  })
  .get('/v0/round/:status/filters', (c) => {
    statusOf(c.req.param('status'));
    return c.json<TTokenSaleFilterOptions>({
      tokenSaleTypes: [CrowdsaleType.IDO, CrowdsaleType.IEO, CrowdsaleType.ICO],
      launchpads: launchpads.map(({ key, name }) => ({ key, name, image: logoOf({ name }) })),
      categories: optionsOf(categories),
      tags: optionsOf(tags),
      ecosystems: ecosystemOptions(),
      blockchains: optionsOf(platforms, ({ slug }) => pictureUrl('networks', slug)),
      funds: optionsOf(funds, logoOf),
    });
  });
