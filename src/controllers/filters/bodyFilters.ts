import type { TDaySpan, TMinMaxRange } from '@/core/records';

import { withoutUnset } from './withoutUnset';

/** Parts of the filters that lists send in a body; each is absent when the user has set nothing of it. */

export const chosen = <Choice extends { data: string[] }>(choice: Choice): Choice | undefined =>
  choice.data.length ? choice : undefined;

export const someOf = (list: string[]) => (list.length ? list : undefined);

/** 0 is a bound like any other. */
export function between(min: number | undefined, max: number | undefined): TMinMaxRange | undefined {
  return min === undefined && max === undefined ? undefined : withoutUnset({ min, max });
}

export function during(start: string | undefined, end: string | undefined): TDaySpan | undefined {
  return start || end ? withoutUnset({ start: start || undefined, end: end || undefined }) : undefined;
}
