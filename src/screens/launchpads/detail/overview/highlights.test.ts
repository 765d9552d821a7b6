import type { TLaunchpadSaleRow } from '../launchpadSales';
import { countSaleKinds, cutDescription, findTopSales, takeTurns } from './highlights';

const now = new Date();
const daysAgo = (days: number) => new Date(now.getTime() - days * 24 * 3600_000).toISOString();
const sale = (key: string, days: number | undefined, athRoi: number | null, type = 'IDO') =>
  ({
    coin: { key, name: key },
    crowdsale: { id: 1, status: 'past', type, end: days === undefined ? null : daysAgo(days), raise: {} },
    crowdsaleValue: { roi: null, athRoi, totalRaise: null },
  }) as TLaunchpadSaleRow;

it('finds the five best sales of the last year', () => {
  const sales = [
    ...[3, 9, 5, 7, 1, 4].map((athRoi) => sale(`x${athRoi}`, 364, athRoi)),
    sale('ends later', -20, 6),
    ...[
      sale('too old', 365, 99),
      sale('undated', undefined, 99),
      sale('unknown', 1, null),
      sale('lost', 1, 0),
    ],
  ];
  expect(findTopSales(sales, now).map(({ coin }) => coin.key)).toEqual([
    'x9',
    'x7',
    'ends later',
    'x5',
    'x4',
  ]);
});

it('splits the sales of the last year by their kinds', () => {
  const sales = [
    ...['IDO', 'IEO', 'Seed', 'Node Sale'].map((type) => sale(type, 10, 1, type)),
    sale('old', 400, 1, 'Launchpool'),
  ];
  expect(countSaleKinds(sales, now)).toEqual({
    idos: { count: 3, share: 75 },
    nodeSales: { count: 1, share: 25 },
    launchpools: { count: 0, share: 0 },
  });
  expect(countSaleKinds([], now).idos).toEqual({ count: 0, share: 0 });
});

it.each([
  [`${'a'.repeat(39)}.`, `${'a'.repeat(39)}.`],
  [`<p>${'a'.repeat(46)}. And more. `, `<p>${'a'.repeat(46)}. And more.`],
  [`${'a'.repeat(50)}. More.`, `${'a'.repeat(50)}.`],
  [`${'a'.repeat(40)}<a href="https://pad.example/x">it</a>. More.`, `${'a'.repeat(40)}<a href="https://pad.example/x">it</a>.`], // prettier-ignore
])('cuts a description after a sentence, never within a tag', (html, excerpt) => {
  expect(cutDescription(html)).toBe(excerpt);
});

it('looks for the end of a tag once', () => {
  const start = performance.now();
  cutDescription('<'.repeat(100_000));
  expect(performance.now() - start).toBeLessThan(1000);
});

it('lets two lists take turns', () => {
  expect(takeTurns(['a', 'b', 'c'], ['1'])).toEqual(['a', '1', 'b', 'c']);
});
