import type { EnumPeriod, EnumLinkType } from '@/core/enums';

/** An amount by currency code; the service always sends the US dollar amount it knows. */
export type TCurrencyAmounts = { USD?: number; BTC?: number; ETH?: number };

/** The US dollar price of a coin at the start of each period. */
export type THistPrices = Partial<Record<EnumPeriod, TCurrencyAmounts>>;

export type TImageSizes = { native?: string; icon?: string; x60?: string; x150?: string };

/** A date text, in any form that the platform's date parser reads. */
export type TDateText = string;

/** A number that the service may send as text. */
export type TNumeric = number | string;

/** `type` is one of the known kinds of links; the service sends others too. */
export type TLink = { type: EnumLinkType | (string & {}); value: string };

/** One choice of a filter, known by its key. */
export type TKeyOption = { key: string; name: string; image?: string };

/** One page of a list that the service counts as `total`. */
export type TPage<Item> = { data: Item[]; total: number };
