import type { TCoinListItem, TCrowdsale } from '@/core/records';

import { getCrowdsaleRoundForPastTable, listSales } from './launchpadSales';

const round = (fields: Partial<TCrowdsale>): TCrowdsale => ({
  id: 1,
  status: 'past',
  type: 'IDO',
  idoPlatformKey: 'pad',
  ...fields,
});
const coin = (key: string, fields: Partial<TCoinListItem> = {}): TCoinListItem => ({
  key,
  name: key,
  ...fields,
});

it.each<[what: string, rounds: Partial<TCrowdsale>[], id: number | undefined]>([
  ['no round', [], undefined],
  [
    'the latest',
    [
      { id: 1, start: '2024-01-01' },
      { id: 2, start: '2024-03-01' },
    ],
    2,
  ],
  ['one without a date before every dated one', [{ id: 1, start: '2030-01-01' }, { id: 2 }], 2],
  [
    'the dearest where none has a date',
    [{ id: 1 }, { id: 2, price: { USD: 1 } }, { id: 3, price: { USD: 2 } }],
    3,
  ],
  [
    'the first of equals',
    [
      { id: 1, start: '2024-01-01' },
      { id: 2, start: '2024-01-01' },
    ],
    1,
  ],
])('a coin is there with %s', (_, rounds, id) => {
  expect(getCrowdsaleRoundForPastTable(rounds.map(round))?.id).toBe(id);
});

it('lists every coin once, by the status of its round, the latest first and undated ones last', () => {
  const sale = (status: TCrowdsale['status'], date?: string) => [round({ status, start: date, end: date })];
  const sales = listSales(
    'pad',
    ['a', 'b', 'c', 'd', 'e', 'toString', 'f'].map((key) => coin(key)),
    {
      a: sale('past', '2024-01-01'),
      b: sale('past'),
      c: sale('past', '2024-05-01'),
      d: [...sale('upcoming', '2030-01-01'), round({ status: 'active', start: undefined })],
      e: sale('upcoming', '2030-01-01'),
      f: [round({ idoPlatformKey: 'another' })],
    },
  );
  const keys = Object.entries(sales).map(([status, rows]) => [status, ...rows.map((row) => row.coin.key)]);
  expect(keys).toEqual([['active', 'd'], ['upcoming', 'e'], ['past', 'c', 'a', 'b']]); // prettier-ignore
});

it('tells what a sale returned and all that the coin raised on the launchpad', () => {
  const valuesOf = (own: Partial<TCoinListItem>, ...rounds: Partial<TCrowdsale>[]) =>
    listSales('pad', [coin('a', own)], { a: rounds.map(round) }).past[0]?.crowdsaleValue;
  const priced = { price: { USD: 3 }, athPrice: { USD: 9 } };
  const sold = { price: { USD: 1.5 } };

  expect(valuesOf(priced, { ...sold, raise: { USD: '250' } }, { raise: { USD: 50 } })).toEqual({ roi: 2, athRoi: 6, totalRaise: 300 }); // prettier-ignore
  expect(valuesOf({ ...priced, lifeCycle: 'inactive' }, sold)).toEqual({ roi: null, athRoi: 6, totalRaise: null }); // prettier-ignore
  expect(valuesOf(priced, { price: { USD: 0 } })).toEqual({ roi: null, athRoi: null, totalRaise: null });
});
