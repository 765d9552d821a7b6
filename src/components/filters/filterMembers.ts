import { EnumConditions } from '@/core/enums';
import type { TRange } from '@/core/store';

import type { FilterId, FilterPeriod } from './commonFilterScreens';

/**
 * The filters of the lists keep the same things in different forms, as their requests need them. The rows of a filter
 * form know only one form: `read…` converts to it, and `write…` back to the form that was kept.
 */
type Members = Record<string, unknown>;

const isRecord = (kept: unknown): kept is Members =>
  typeof kept === 'object' && kept !== null && !Array.isArray(kept);

/** Chosen ids are kept as a list, or as `data` of a record that may also hold their condition. */
export function readChosen(kept: unknown): readonly FilterId[] {
  const ids = isRecord(kept) ? kept.data : kept;
  return Array.isArray(ids) ? ids : [];
}

export const writeChosen = (kept: unknown, ids: readonly FilterId[]) =>
  isRecord(kept) ? { ...kept, data: ids } : ids;

/** Some filters keep the chosen records whole. */
export const readRecords = (kept: unknown): readonly { id: string | number }[] =>
  Array.isArray(kept) ? kept : [];

/** Whether one or all of the chosen have to match is kept beside their ids, or in one record for all lists. */
export function readCondition(kept: unknown, name: string) {
  const condition = isRecord(kept) ? kept[name] : undefined;
  return condition === EnumConditions.or || condition === EnumConditions.and ? condition : undefined;
}

export const writeCondition = (kept: unknown, name: string, condition: EnumConditions) => ({
  ...(isRecord(kept) && kept),
  [name]: condition,
});

const endsOfRange = (kept: unknown) =>
  isRecord(kept) && ('min' in kept || 'max' in kept) ? (['min', 'max'] as const) : (['from', 'to'] as const);

export function readRange(kept: unknown): TRange {
  const [from, to] = endsOfRange(kept).map((end) => isRecord(kept) && kept[end]);
  return { from: asNumber(from), to: asNumber(to) };
}

export function writeRange(kept: unknown, { from, to }: TRange) {
  const [low, high] = endsOfRange(kept);
  return { [low]: from, [high]: to };
}

const isSpan = (kept: unknown) => isRecord(kept) && ('start' in kept || 'end' in kept);

export function readPeriod(kept: unknown): FilterPeriod {
  if (!isRecord(kept)) return {};
  const [from, to] = isSpan(kept) ? [kept.start, kept.end] : [kept.from, kept.to];
  return { from: asText(from), to: asText(to) };
}

/** A record with `start` and `end` has both, even for a single day. */
export const writePeriod = (kept: unknown, { from, to }: FilterPeriod) =>
  isSpan(kept) ? { start: from ?? to, end: to ?? from } : { from, to };

const asNumber = (end: unknown) => (typeof end === 'number' ? end : undefined);
const asText = (end: unknown) => (typeof end === 'string' ? end : undefined);
