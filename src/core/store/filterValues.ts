import { EnumConditions } from '@/core/enums';
import type { TListFilter } from '@/core/records';

/** Bounds of a filter; an absent bound is open. */
export type TRange = { from?: number; to?: number };

export type { TDaySpan, TListFilter, TMinMaxRange } from '@/core/records';

export const initFilterParam: TRange = { from: undefined, to: undefined };

export const anyOf: TListFilter = { condition: EnumConditions.or, data: [] };

export const allOf: TListFilter = { condition: EnumConditions.and, data: [] };
