import { keepTogether } from './display';
import { formatPrice, NOT_AVAILABLE } from './numbers';

export type PriceMap = { readonly [currency: string]: number | null | undefined };

/** Anything with a price: a list by currency, a map from currency code to number, or a plain USD number. */
export type Priced = {
  price?: readonly { currency: string; value: number }[] | PriceMap | number | null;
};

/** The record's price in the currency; a plain number is taken as USD. */
export function readPrice(record: Priced | null | undefined, currency: string): number | undefined {
  const price = record?.price;
  if (typeof price === 'number') return currency === 'USD' ? price : undefined;
  if (!price) return undefined;
  if (isPriceList(price)) return price.find((entry) => entry.currency === currency)?.value;
  return price[currency] ?? undefined;
}

export const getPrice = (record: Priced | null | undefined) => readPrice(record, 'USD');

/** A USD amount in the display currency, whose price is the USD value of one unit. */
export function convertToFiatCoin(currency: Priced | null | undefined, usdAmount: number | null | undefined) {
  const price = getPrice(currency);
  if (typeof price !== 'number' || typeof usdAmount !== 'number') return NOT_AVAILABLE;
  return usdAmount / price;
}

/** "$ 2.50M": US dollars, whatever currency is shown elsewhere. */
export const writeDollars = (amount: number | null | undefined) =>
  keepTogether(formatPrice(amount, { withLetters: true, preSymbol: '$' }));

/** The bounds of a range input: groups of three set apart by blanks, "$1 234 567". */
export function formatAsUSD(value: number | string, symbol?: string): string {
  const [whole = '', ...fraction] = String(value).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+(?!\d))/g, ' ');
  return (symbol ?? '$') + [grouped, ...fraction].join('.');
}

/** The value itself, or asterisks when the balance is hidden. */
export function renderHiddenPrice<Value>(value: Value, isHidden: boolean, prefix = ''): Value | string {
  return isHidden ? `${prefix}*****` : value;
}

const isPriceList = (price: object): price is readonly { currency: string; value: number }[] =>
  Array.isArray(price);
