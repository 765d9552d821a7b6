import { CoinAllocationFrequency, CoinAllocationUnlockType } from '@/core/enums';
import { DAY_MS, utcDayOf, utcMonthOf, type DateValue, type UtcDay } from '@/core/format';

import { getAbsoluteValue, getRelativeValue } from './unlockValues';
import type { VestingAllocation } from './vestingModel';
import { count, getCliffCountMessage, hasCliff } from './vestingSummary';

/**
 * A month in which something happens; the others are left out. Where an allocation has several batches in a month, its
 * column is as wide as all of them, in every row. Places in the timeline are counted in such widths, called slots.
 */
export type TimelineColumn = { month: UtcDay; slot: number; slots: number };

export type TimelineNote = { isUnlocked: boolean; tokens: number; percent: number };

export type TimelinePiece = { from: number; to: number } & (
  | { kind: 'cliff'; length: string }
  | { kind: 'bar'; title: string; notes: TimelineNote[] }
  /** The number of a batch in its allocation; 0 stands for the only one, which was released at the TGE. */
  | { kind: 'batch'; number: number; notes: TimelineNote[] }
);

/** The months of the timeline. The first is that in which the schedule starts. */
export function getTimestamps(
  allocations: VestingAllocation[],
  startDate: DateValue,
  today: UtcDay,
): TimelineColumn[] {
  const start = utcMonthOf(startDate);
  const slotsOf = new Map([start, utcMonthOf(today)].map((month) => [month, 1]));
  const need = (month: UtcDay, slots = 1) => slotsOf.set(month, Math.max(slotsOf.get(month) ?? 1, slots));

  for (const { unlock_type, batches, round_date } of allocations) {
    if (unlock_type === CoinAllocationUnlockType.NONLINEAR) {
      const batchesIn = new Map<UtcDay, number>();
      for (const { date } of batches) {
        const month = utcMonthOf(date);
        const number = (batchesIn.get(month) ?? 0) + 1;
        batchesIn.set(month, number);
        need(month, number);
      }
    } else {
      need(utcMonthOf(round_date ?? startDate));
      need(utcMonthOf(batches.at(-1)?.date ?? startDate));
    }
  }

  let slot = 0;
  return [...slotsOf]
    .filter(([month]) => month >= start)
    .sort(([one], [other]) => one - other)
    .map(([month, slots]) => {
      const column = { month, slot, slots };
      slot += slots;
      return column;
    });
}

/** What stands in the row of an allocation. */
export function getTimelinePieces(
  allocation: VestingAllocation,
  startDate: DateValue,
  columns: TimelineColumn[],
  today: UtcDay,
): TimelinePiece[] {
  if (!allocation.unlock_type) return [];
  return allocation.unlock_type === CoinAllocationUnlockType.LINEAR
    ? getLinearPieces(allocation, startDate, columns)
    : getBatchPieces(allocation, columns, today);
}

/** Where today is, in slots; undefined before the schedule starts. */
export function getCurrentDayPlace(columns: TimelineColumn[], today: UtcDay) {
  return placeOf(today + DAY_MS, today, columns);
}

function getLinearPieces(
  allocation: VestingAllocation,
  startDate: DateValue,
  columns: TimelineColumn[],
): TimelinePiece[] {
  const { batches, tokens, round_date, unlockedTokens, lockedTokens } = allocation;
  const title = writeDuration(allocation);
  const last = findColumn(columns, batches.at(-1)?.date ?? startDate);
  if (!tokens || !title || !last) return [];

  const pieces: TimelinePiece[] = [];
  const to = last.slot + last.slots;
  let from = 0;
  if (round_date && hasCliff(allocation, startDate)) {
    const end = utcDayOf(round_date);
    // However short the cliff or the release, there is room for its words.
    from = Math.max(0, Math.min(Math.max(placeOf(end, end, columns) ?? 0, SHORTEST_CLIFF), to - 1));
    if (from) {
      pieces.push({ kind: 'cliff', from: 0, to: from, length: getCliffCountMessage(startDate, round_date) });
    }
  }
  const note = (isUnlocked: boolean, amount: number): TimelineNote => ({
    isUnlocked,
    tokens: amount,
    percent: getRelativeValue(tokens, amount),
  });
  const unlocked = note(true, unlockedTokens);
  const locked = note(false, lockedTokens);
  pieces.push({ kind: 'bar', from, to, title, notes: to - from > 2 ? [unlocked, locked] : [unlocked] });
  return pieces;
}

function getBatchPieces(
  { batches, tokens }: VestingAllocation,
  columns: TimelineColumn[],
  today: UtcDay,
): TimelinePiece[] {
  const pieces: TimelinePiece[] = [];
  const slotOf = new Map(columns.map(({ month, slot }) => [month, slot]));
  const start = columns[0]?.month ?? 0;

  batches.forEach(({ date, unlock_percent, is_tge }, index) => {
    const month = utcMonthOf(date);
    const slot = slotOf.get(month);
    if (slot === undefined) return;
    if (!pieces.length && slot > 0) {
      pieces.push({ kind: 'cliff', from: 0, to: slot, length: getCliffCountMessage(start, month) });
    }
    slotOf.set(month, slot + 1);
    pieces.push({
      kind: 'batch',
      from: slot,
      to: slot + 1,
      number: batches.length === 1 && is_tge ? 0 : index + 1,
      notes: [
        {
          isUnlocked: utcDayOf(date) < today,
          tokens: getAbsoluteValue(tokens ?? 0, unlock_percent),
          percent: unlock_percent,
        },
      ],
    });
  });
  return pieces;
}

/** "24 months"; nothing for an allocation of which the service doesn't tell how it is released. */
function writeDuration(allocation: VestingAllocation) {
  const { unlock_frequency_type, unlock_frequency_value, vesting_duration_type, vesting_duration_value } =
    allocation;
  if (!unlock_frequency_type || !unlock_frequency_value) return undefined;
  if (!vesting_duration_type || !vesting_duration_value) return undefined;
  return vesting_duration_type === CoinAllocationFrequency.QUARTER
    ? count(vesting_duration_value * 3, 'month')
    : count(vesting_duration_value, vesting_duration_type);
}

/** The place of a moment within the column of a month. */
function placeOf(moment: number, dayOfMonth: UtcDay, columns: TimelineColumn[]) {
  const column = findColumn(columns, dayOfMonth);
  if (!column) return undefined;
  const { month, slot, slots } = column;
  return slot + (slots * (moment - month)) / (utcMonthOf(month, 1) - month);
}

const findColumn = (columns: TimelineColumn[], date: DateValue) => {
  const month = utcMonthOf(date);
  return columns.find((column) => column.month === month);
};

const SHORTEST_CLIFF = 0.75;
