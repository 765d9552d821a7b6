import { CoinAllocationUnlockType, type CoinAllocationFrequency } from '@/core/enums';
import { DAY_MS, formatUtcDayToDDMMYYYY, utcDayOf, type DateValue } from '@/core/format';
import type { TVestingBatch } from '@/core/records';

import { getTgePercent } from './unlockValues';
import type { VestingAllocation } from './vestingModel';

type UnitText = (typeof UNITS)[CoinAllocationFrequency];
type SummaryText =
  | 'clifftime'
  | 'summaryseparator'
  | 'from'
  | 'to'
  | 'unlockpertimesingular'
  | 'unlockpertimeplural'
  | UnitText['plural' | 'rate'];

/** Looks up one of the texts of which a summary is made. */
type Say = (id: SummaryText, values?: Record<string, string | number>) => string;

/** "10% TGE, 6 months-cliff, then 7.5% monthly for 12 months": how an allocation is released, in one line. */
export function templateVestingSummary(
  allocation: VestingAllocation,
  startDate: DateValue,
  say: Say,
): string {
  const { batches, round_date, unlock_type } = allocation;
  const tgePercent = getTgePercent(allocation);
  const pieces = [
    tgePercent ? `${writePercent(tgePercent)} TGE` : '',
    hasCliff(allocation, startDate)
      ? say('clifftime', { time: getCliffCountMessage(startDate, round_date ?? startDate) })
      : '',
  ].filter(Boolean);

  const then = pieces.length ? `${say('summaryseparator')} ` : '';
  const later = batches.filter(({ is_tge }) => is_tge === false);
  if (later.length && unlock_type === CoinAllocationUnlockType.LINEAR) {
    pieces.push(summarizeLinear(allocation, later, then, say));
  } else if (later.length && unlock_type === CoinAllocationUnlockType.NONLINEAR) {
    pieces.push(then + later.map(writeBatch).join(', '));
  }
  return pieces.filter(Boolean).join(', ');
}

/** "05.03.2025 - 05.03.2027": from when to when an allocation is released. */
export function templateVestingPeriodMessage(
  { batches, unlock_type, round_date }: VestingAllocation,
  startDate: DateValue,
) {
  const start = unlock_type === CoinAllocationUnlockType.NONLINEAR ? batches[0]?.date : round_date;
  return `${formatUtcDayToDDMMYYYY(start ?? startDate)} - ${formatUtcDayToDDMMYYYY(batches.at(-1)?.date)}`;
}

/** Whether an allocation begins later than the whole schedule. */
export const hasCliff = ({ round_date }: VestingAllocation, startDate: DateValue) =>
  Boolean(round_date) && utcDayOf(round_date ?? startDate) > utcDayOf(startDate);

/** "6 months": the time between two days, in the largest unit that fits it. */
export function getCliffCountMessage(start: DateValue, end: DateValue): string {
  const from = new Date(utcDayOf(start));
  const days = (utcDayOf(end) - from.getTime()) / DAY_MS;
  const daysInMonth = new Date(Date.UTC(from.getUTCFullYear(), from.getUTCMonth() + 1, 0)).getUTCDate();
  if (days === daysInMonth) return count(1, 'month');
  if (days < 30) return count(days, 'day');

  const months = Math.round(days / 30);
  return days < 365 && months < 12 ? count(months, 'month') : count(Math.round(days / 365), 'year');
}

/** "1 month", "2 months" */
export const count = (amount: number, unit: string) => `${amount} ${unit}${amount === 1 ? '' : 's'}`;

function summarizeLinear(allocation: VestingAllocation, later: TVestingBatch[], then: string, say: Say) {
  const {
    unlock_frequency_type: frequency,
    unlock_frequency_value: frequencyCount,
    vesting_duration_type: duration,
    vesting_duration_value: durationCount,
  } = allocation;
  if (!isKnown(frequency) || !frequencyCount || !isKnown(duration) || !durationCount) return '';

  const groups = groupObjectsByDifference(later);
  if (groups.length > 1) {
    return groups.map((group, index) => describeGroup(group, index > 0 || Boolean(then), say)).join(', ');
  }
  const rate = `${then}${writePercent(later[0]?.unlock_percent ?? 0)} `;
  const time = `${durationCount} ${say(UNITS[duration].plural)}`;
  return frequencyCount === 1
    ? rate + say('unlockpertimesingular', { frequency: say(UNITS[frequency].rate), duration: time })
    : rate +
        say('unlockpertimeplural', {
          frequency: `${frequencyCount} ${say(UNITS[frequency].plural)}`,
          duration: time,
        });
}

/** Batches whose percents drift only a little from one to the next were meant to be equal. */
function groupObjectsByDifference(batches: TVestingBatch[]): TVestingBatch[][] {
  const groups: TVestingBatch[][] = [];
  let before = NaN;
  for (const batch of batches) {
    const group = groups.at(-1);
    if (group && Math.abs(batch.unlock_percent - before) <= 0.05) group.push(batch);
    else groups.push([batch]);
    before = batch.unlock_percent;
  }
  return groups;
}

function describeGroup(group: TVestingBatch[], isLater: boolean, say: Say) {
  const [first] = group;
  const last = group.at(-1);
  if (!first || !last) return '';
  const [start, end] = [first, last].map(({ date }) => formatUtcDayToDDMMYYYY(date));
  if (start === end) return writeBatch(first);

  return [
    isLater && say('summaryseparator'),
    writePercent(first.unlock_percent),
    say('from'),
    start,
    say('to'),
    end,
  ]
    .filter(Boolean)
    .join(' ');
}

const writeBatch = ({ date, unlock_percent }: TVestingBatch) =>
  `${formatUtcDayToDDMMYYYY(date)} - ${writePercent(unlock_percent)}`;

const writePercent = (percent: number) => `${Number(percent.toFixed(Math.abs(percent) < 10 ? 2 : 1))}%`;

const isKnown = (unit?: CoinAllocationFrequency): unit is CoinAllocationFrequency =>
  Boolean(unit && unit in UNITS);

/** The texts of each unit: in "12 months" and in "7.5% monthly". */
const UNITS = {
  day: { plural: 'frequencydayshort', rate: 'frequencyday' },
  week: { plural: 'frequencyweekshort', rate: 'frequencyweek' },
  month: { plural: 'frequencymonthshort', rate: 'frequencymonth' },
  quarter: { plural: 'frequencyquartershort', rate: 'frequencyquarter' },
  year: { plural: 'frequencyannualshort', rate: 'frequencyannual' },
} as const;
