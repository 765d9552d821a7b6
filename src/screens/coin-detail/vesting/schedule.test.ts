import { formatUtcMonth } from '@/core/format';

import { drawLayers, getChartSeries, getTimestamps as getChartMonths } from './scheduleChart';
import { allocationOf, allocations, modelAt, terms } from './testing/schedules';
import { getCurrentDayPlace, getTimelinePieces, getTimestamps } from './timeline';
import type { TVestingViewModel } from './vestingModel';

const start = terms.total_start_date;
const columnsOf = ({ allocationsWithBatches, today }: TVestingViewModel) =>
  getTimestamps(allocationsWithBatches, start, today);

describe('the timeline', () => {
  const model = modelAt('2025-03-05T10:00:00Z');
  const columns = columnsOf(model);

  it('has a column for every month in which something begins, ends or comes out', () => {
    expect(columns.map(({ month }) => formatUtcMonth(month))).toEqual([
      'Jan 2025',
      'Mar 2025',
      'Jul 2025',
      'Sep 2025',
      'Jun 2026',
    ]);
    expect(getCurrentDayPlace(columns, model.today)).toBeCloseTo(1 + 5 / 31);
    expect(getCurrentDayPlace(columnsOf(modelAt('2024-12-31')), Date.UTC(2024, 11, 31))).toBeUndefined();
  });

  it('shows a linear allocation as its cliff and one bar', () => {
    expect(getTimelinePieces(model.allocationsWithBatches[0]!, start, columns, model.today)).toEqual([
      { kind: 'cliff', from: 0, to: 2, length: '6 months' },
      {
        kind: 'bar',
        from: 2,
        to: 5,
        title: '12 months',
        notes: [
          { isUnlocked: true, tokens: 30_000, percent: 10 },
          { isUnlocked: false, tokens: 270_000, percent: 90 },
        ],
      },
    ]);
  });

  it('shows other allocations batch by batch', () => {
    expect(getTimelinePieces(model.allocationsWithBatches[1]!, start, columns, model.today)).toMatchObject([
      { kind: 'batch', from: 0, number: 1, notes: [{ isUnlocked: true, tokens: 20_000, percent: 10 }] },
      { kind: 'batch', from: 1, number: 2, notes: [{ isUnlocked: false, tokens: 80_000, percent: 40 }] },
      { kind: 'batch', from: 3, number: 3 },
    ]);
  });

  it('keeps every batch under its month, also where a month has several', () => {
    const twice = modelAt('2025-03-05', [
      allocationOf('A', 50, { '2025-04-01': 10, '2025-04-15': 10, '2025-06-01': 80 }),
      allocationOf('B', 40, { '2025-06-01 TGE': 100 }),
    ]);
    const wide = columnsOf(twice);
    expect(wide.map(({ slot, slots }) => [slot, slots])).toEqual([[0, 1], [1, 1], [2, 2], [4, 1]]); // prettier-ignore
    const [a, b] = twice.allocationsWithBatches.map((allocation) =>
      getTimelinePieces(allocation, start, wide, twice.today).map(({ kind, from, to }) => [kind, from, to]),
    );
    expect(a).toEqual([['cliff', 0, 2], ['batch', 2, 3], ['batch', 3, 4], ['batch', 4, 5]]); // prettier-ignore
    expect(b).toEqual([['cliff', 0, 4], ['batch', 4, 5]]); // prettier-ignore
  });
});

describe('the chart', () => {
  const daily = { unlock_type: 'linear', unlock_frequency_type: 'day' } as const;

  it('adds up what is out by the end of each month', () => {
    const model = modelAt('2025-03-05', [
      allocationOf('A', 50, { '2025-01-15': 10, '2025-04-01': 90 }, daily),
      // Two allocations may bear one name.
      allocationOf('A', 40, { '2024-12-01': 25, '2025-03-31': 75 }),
      allocationOf('unknown', undefined, { '2025-03-31': 100 }),
    ]);
    const months = getChartMonths(model.allocationsWithBatches, start, model.today);
    expect(months.map((month) => formatUtcMonth(month).slice(0, 3))).toEqual(['Jan', 'Feb', 'Mar', 'Apr']);
    const series = getChartSeries(model.allocationsWithBatches, months);
    expect(series.map(({ tokens }) => tokens)).toEqual([
      [50_000, 50_000, 50_000, 500_000],
      [100_000, 100_000, 400_000, 400_000],
    ]);

    const [top, bottom] = drawLayers(series, 40, 90);
    expect(bottom).toBe(
      'M0,90V80.00H10.00V80.00H20.00V50.00H30.00V50.00H40.00V90.00H30.00V90.00H20.00V90.00H10.00V90.00H0.00Z',
    );
    expect(top).toContain('V0.00H40.00V50.00H30.00');
  });

  it('draws nothing where nothing comes out', () => {
    expect(drawLayers([], 40, 90)).toEqual([]);
    expect(getChartSeries(modelAt('2025-03-05', [allocations[2]!]).allocationsWithBatches, [])).toEqual([]);
  });
});
