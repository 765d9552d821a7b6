import type { TNumeric } from '@/core/records';

/** Whole minutes for the reader; an unknown time counts as a short one. */
export function timeForRead(value: TNumeric | null | undefined): number | string {
  const minutes = Number(value ?? 0);
  return minutes >= 1 || minutes < 0 ? Math.round(minutes) : '< 1';
}
