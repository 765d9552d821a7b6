import { dropDust, formatPrice } from '@/core/format';

/** An empty text is 0. Anything that is no finite decimal is `NaN`. */
export function readNumber(text: string): number {
  const value = /[^\d\s.e+-]/i.test(text) ? NaN : Number(text);
  return Number.isFinite(value) ? value : NaN;
}

export const isNumber = (text: string) => !Number.isNaN(readNumber(text));

export const writeNumber = (value: number) => String(dropDust(value));

/** As prices are shown, but so that it can be read back. */
export const writePrice = (value: number) => formatPrice(value).replaceAll(',', '');
