import type { TRange } from '@/core/store';

/** Whole groups of zeros at the end become a letter: 2000000 reads "2M", 1500 stays as it is. */
export const numberToText = (value: number) =>
  String(value).replace(/0{9}$/, 'B').replace(/0{6}$/, 'M').replace(/0{3}$/, 'K');

/** The same with its thousands set apart: "12 345 678", "1 500K". */
export function numberToPrettifiedText(value: number) {
  const [whole = '', ...fraction] = numberToText(Math.abs(value)).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+(?!\d))/g, ' ');
  return (value < 0 ? '-' : '') + [grouped, ...fraction].join('.');
}

/**
 * Reads what `numberToPrettifiedText` wrote, also while it is being edited: a letter stands for its zeros, so that
 * "1M" followed by a typed 5 is 10000005.
 */
export const textToNumber = (text: string) =>
  Number(
    text
      .toUpperCase()
      .replaceAll(' ', '')
      .replace('B', '000000000')
      .replace('M', '000000')
      .replace('K', '000'),
  );

/** One end of a range as a field shows it; an open end is empty. */
export function getCurrentValueAsString(value: number | undefined, max?: number) {
  if (value === undefined || !Number.isFinite(value)) return '';
  return numberToPrettifiedText(max && value > max ? max : value);
}

/** A range in one line: "$1M — $5M", "10% — 50%". An end of 0 counts as open. */
export function getRangeForValue({ from, to }: TRange, symbol = '$') {
  return [from, to]
    .filter(Boolean)
    .map((end) => getCurrentValueAsString(end))
    .map((text) => (symbol === '$' ? symbol + text : text + symbol))
    .join(' — ');
}
