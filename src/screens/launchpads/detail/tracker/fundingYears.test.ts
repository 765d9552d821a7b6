import { listFundingYears } from './fundingYears';

const point = (date: string, projectsCount?: number, raised?: number) => ({ date: `${date}T00:00:00.000Z`, projectsCount, raised }); // prettier-ignore
const points = [
  point('2023-02-01', 9, 900),
  point('2025-06-01', 8, 800),
  point('2025-12-01', 1),
  point('2026-01-01', 4, 300),
  point('2026-02-01', 2, 600),
];

const now = new Date(Date.UTC(2026, 5, 1));

it('draws the months of the last year on the scale of the largest among them, one without an amount as 0', () => {
  expect(listFundingYears(points, 'raise', '1Y', now)).toEqual([
    { year: 2025, months: [{ name: 'Dec', value: 0, share: 0 }] },
    {
      year: 2026,
      months: [
        { name: 'Jan', value: 300, share: 0.5 },
        { name: 'Feb', value: 600, share: 1 },
      ],
    },
  ]);
  expect(listFundingYears(points, 'project', '1Y', now)[1]?.months[1]?.share).toBe(0.5);
});

it('goes back as far as it is asked to', () => {
  const yearsOf = (period: '2Y' | 'ALL') =>
    listFundingYears(points, 'raise', period, now).map(({ year }) => year);
  expect([yearsOf('2Y'), yearsOf('ALL')]).toEqual([[2025, 2026], [2023, 2025, 2026]]); // prettier-ignore
  expect(listFundingYears([point('2026-01-01', 1, 0)], 'raise', 'ALL', now)[0]?.months[0]?.share).toBe(0);
});

it('draws the other months beside one without a number of projects', () => {
  const months = [point('2026-01-01', undefined, 300), point('2026-02-01', 2, 600)];
  expect(listFundingYears(months, 'project', '1Y', now)[0]?.months.map(({ share }) => share)).toEqual([0, 1]);
});
