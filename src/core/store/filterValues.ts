import { EnumConditions } from '@/core/enums';

/** Bounds of a filter; an absent bound is open. */
export type TRange = { from?: number; to?: number };

/** The same for the token sales. */
export type TMinMaxRange = { min?: number; max?: number };

/** Days as texts (2026-01-31); an absent end is open. */
export type TDaySpan = { start?: string; end?: string };

/** The keys of the chosen items and how they combine. */
export type TListFilter = { condition: EnumConditions; data: string[] };

export const initFilterParam: TRange = { from: undefined, to: undefined };

export const anyOf: TListFilter = { condition: EnumConditions.or, data: [] };

export const allOf: TListFilter = { condition: EnumConditions.and, data: [] };
