import { CoinAllocationFrequency, CoinAllocationUnlockType } from '@/core/enums';
import { utcMonthOf, type DateValue, type UtcDay } from '@/core/format';

import { getAbsoluteValue } from './unlockValues';
import type { VestingAllocation } from './vestingModel';

/** How many tokens of an allocation have been released by the end of each month. */
export type ChartSeries = { name: string; color: string; tokens: number[] };

/** The months of the chart: those with a batch, and every month of a schedule in steps shorter than a month. */
export function getTimestamps(
  allocations: VestingAllocation[],
  startDate: DateValue,
  today: UtcDay,
): UtcDay[] {
  const start = utcMonthOf(startDate);
  const months = new Set([start, utcMonthOf(today)]);

  for (const { unlock_type, unlock_frequency_type, round_date, batches } of allocations) {
    const first = utcMonthOf(batches[0]?.date ?? startDate);
    const last = utcMonthOf(batches.at(-1)?.date ?? startDate);
    if (unlock_type === CoinAllocationUnlockType.NONLINEAR || isInSteps(unlock_frequency_type)) {
      for (const { date } of batches) months.add(utcMonthOf(date));
    } else if (unlock_type === CoinAllocationUnlockType.LINEAR) {
      for (let month = first; month <= last; month = utcMonthOf(month, 1)) months.add(month);
    } else {
      months.add(utcMonthOf(round_date ?? startDate)).add(last);
    }
  }
  return [...months].filter((month) => month >= start).sort((one, other) => one - other);
}

const isInSteps = (frequency?: CoinAllocationFrequency) =>
  Boolean(frequency && stepChartLineFrequencies.includes(frequency));

const stepChartLineFrequencies: CoinAllocationFrequency[] = [
  CoinAllocationFrequency.MONTH,
  CoinAllocationFrequency.QUARTER,
  CoinAllocationFrequency.YEAR,
];

/** One series for each allocation of known size. What was released before the first month counts there. */
export function getChartSeries(allocations: VestingAllocation[], months: UtcDay[]): ChartSeries[] {
  return allocations.flatMap(({ name, color, tokens, batches }) => {
    if (typeof tokens !== 'number') return [];
    let percent = 0;
    let next = 0;
    const unlocked = months.map((month) => {
      for (let batch = batches[next]; batch && utcMonthOf(batch.date) <= month; batch = batches[next]) {
        percent += batch.unlock_percent;
        next += 1;
      }
      return getAbsoluteValue(tokens, percent);
    });
    return [{ name, color, tokens: unlocked }];
  });
}

/** The outlines of the layers, each as a path of equally wide steps; the last series lies at the bottom. */
export function drawLayers(series: ChartSeries[], width: number, height: number): string[] {
  const months = series[0]?.tokens.length ?? 0;
  const totals = Array.from({ length: months }, () => 0);
  for (const { tokens } of series)
    tokens.forEach((amount, month) => (totals[month] = (totals[month] ?? 0) + amount));
  const highest = Math.max(...totals);
  if (!(highest > 0)) return [];

  const step = width / months;
  const x = (month: number) => (month * step).toFixed(2);
  const y = (amount: number) => (height - (amount / highest) * height).toFixed(2);

  // From the top layer down: the lower edge of one is the upper edge of the next.
  let upper = totals;
  return series.map(({ tokens }) => {
    const lower = upper.map((amount, month) => amount - (tokens[month] ?? 0));
    const there = upper.map((amount, month) => `V${y(amount)}H${x(month + 1)}`);
    const back = lower.map((amount, month) => `V${y(Math.max(0, amount))}H${x(month)}`).reverse();
    upper = lower;
    return `M0,${height}${there.join('')}${back.join('')}Z`;
  });
}
