import type { CrowdsaleType } from '@/core/enums';
import type { TCoinDetail, TCrowdsale } from '@/core/records';

import { sortCrowdsalesByPriority } from './crowdsaleOrder';
import { getTotalRaise } from './raised';
import {
  getInvestors,
  getRoundGroups,
  getRoundStatus,
  getSortedByDateCombinedArray,
  writeDates,
  type CoinRound,
} from './rounds';
import { getTokenomics } from './tokenomics';

const sale = (type: CrowdsaleType, details: Partial<TCrowdsale> = {}): TCrowdsale => ({
  id: 1,
  type,
  status: 'past',
  ...details,
});
const coin: TCoinDetail = { key: 'coin', name: 'Coin', icoStatus: 'past', hasFundingRounds: true };

it('shows sales by the rating of the service, then by type and date', () => {
  const order = sortCrowdsalesByPriority([
    sale('Seed'),
    sale('ICO', { isClosed: true, end: '2025-01-01' }),
    sale('IDO', { end: '2024-01-01' }),
    sale('IEO'),
    sale('Private'),
    sale('KOL'),
    sale('Strategic', { priorityRating: 2 }),
    sale('Pre-sale', { priorityRating: 1 }),
  ]);
  expect(order.map(({ type }) => type).join(', ')).toBe(
    'Pre-sale, Strategic, IEO, IDO, ICO, Private, KOL, Seed',
  );
});

it('adds up what was raised, texts too, and tells from whom', () => {
  const crowdsales = [
    sale('ICO', { raise: { USD: '1500000' } }),
    sale('Seed', { raise: { USD: 1_500_000 } }),
  ];
  const fundRounds = [{ type: 'SEED', raise: '1000000' }, { type: 'A', valuation: 9e6 }, { type: 'B', valuation: 5e6 }]; // prettier-ignore
  expect(getTotalRaise({ data: { ...coin, crowdsales }, fundRounds })).toEqual({
    total: 4_000_000,
    sources: [
      { source: 'public_sale', amount: 3_000_000, percent: 75 },
      { source: 'funding_rounds', amount: 1_000_000, percent: 25 },
    ],
    valuation: 9e6,
  });
  expect(getTotalRaise({})).toEqual({ total: 0, sources: [], valuation: undefined });
});

describe('the rounds of a coin', () => {
  const records = {
    data: {
      ...coin,
      crowdsales: [sale('ICO', { isClosed: true, end: '2025-05-01' }), sale('IDO', { end: '2025-02-01' })],
    },
    // Of some rounds neither date nor price is known.
    fundRounds: [{ type: 'SEED' }, { type: 'SERIES A', date: '2025-03-01' }],
    launchpool: [{ startTime: '2020-01-01', endTime: '2020-02-01' }],
    nodeSales: { nodeSalesRounds: [{ till: '2025-04-01' }, {}] },
  };

  it('are grouped by kind, and in one list by date', () => {
    const groups = getRoundGroups(records);
    expect(groups.map(({ rounds }) => rounds.length)).toEqual([1, 2, 2, 2]);
    expect(getSortedByDateCombinedArray(groups).map(writeDates)).toEqual([
      'N/A',
      '1 Jan 2020 - 1 Feb 2020',
      'TBA',
      '1 Apr 2025',
      '1 Mar 2025',
      '1 Feb 2025',
      '1 May 2025',
    ]);
    expect(
      getRoundGroups({ ...records, data: { ...coin, icoStatus: '', hasFundingRounds: false } }),
    ).toHaveLength(2);
  });

  it.each<[string, string | undefined, string | undefined, string | undefined]>([
    ['runs from its first to its last day', '2025-03-10', '2025-03-10', 'Active'],
    ['comes tomorrow', '2025-03-11', '2025-03-20', 'Upcoming'],
    ['has only an end', undefined, '2025-03-20', 'Upcoming'],
    ['ended yesterday', '2025-03-01', '2025-03-09', undefined],
    ['has no end', '2025-03-01', undefined, undefined],
  ])('a launchpool that %s', (_, startTime, endTime, status) => {
    const round: CoinRound = { type: 1, record: { startTime, endTime } };
    expect(getRoundStatus(round, new Date(Date.UTC(2025, 2, 10, 15)))).toBe(status);
  });

  it('name their leading investors first', () => {
    const investor = (name: string, type?: string) => ({ slug: name, name, type });
    const investors = { tier2: [investor('c'), investor('b', 'NORMAL')], tier1: [investor('a', 'LEAD')] };
    expect(getInvestors({ type: 'SEED', investors }).map(({ name }) => name)).toEqual(['a', 'b', 'c']);
  });
});

it('values a coin at its beginning by its dearest public sale', () => {
  const crowdsales = [
    sale('ICO', { price: { USD: 0.05 }, tokensForSale: 2_000_000 }),
    sale('IEO', { price: { USD: 0.1 } }),
    sale('Seed', { price: { USD: 0.4 }, tokensForSale: 3_000_000 }),
  ];
  expect(getTokenomics({ ...coin, initialSupply: 1_000_000, totalSupply: 10_000_000 }, crowdsales)).toEqual({
    marketCap: 100_000,
    totalSupply: 10_000_000,
    private: { tokens: 3_000_000, share: '30.00%' },
    public: { tokens: 2_000_000, share: '20.00%' },
  });
  expect(getTokenomics(coin, crowdsales)).toMatchObject({ marketCap: undefined, totalSupply: 5_000_000, public: { share: undefined } }); // prettier-ignore
});
