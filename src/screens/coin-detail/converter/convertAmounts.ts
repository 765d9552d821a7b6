import { numberFormat, readDigits, writeInDigits } from '@/core/format';

import { groupThousands } from '../groupThousands';

/** The texts of both fields, and which of them the person typed in last. */
export type Amounts = { texts: readonly [string, string]; typed: 0 | 1 };

/** US dollars for one unit of each field's currency; unknown while its list is on the way. */
type Rates = readonly [number | undefined, number | undefined];

/** The typed amount stays, the other follows it. Without both rates everything stays as it is. */
export function convertAmounts(amounts: Amounts, rates: Rates): Amounts {
  const { texts, typed } = amounts;
  const from = rates[typed];
  const to = rates[typed ? 0 : 1];
  if (!from || !to) return amounts;

  const text = ungroup(texts[typed]);
  const worth = (from * Number(text)) / to;
  // What is no amount, a negative number too, is worth nothing that could be told.
  const other = worth >= 0 && Number.isFinite(worth) ? numberFormat(worth) : '';
  return { typed, texts: typed ? [other, text] : [text, other] };
}

/**
 * The amount in a field's text, which was typed or pasted over the one before; what can't be part of a number isn't
 * taken. A comma is a point, which many keypads lack. Only in a pasted number may it set thousands apart.
 */
export function readTyping(text: string, before: string) {
  const taken = readDigits(writeInDigits(text)).replace(/[^\d.,]/g, '');
  // The first key may be quicker than the app, which takes the commas out of what it has shown.
  const isStillGrouped = ungroup(taken) !== before && isOneKeyApart(taken, showAmount(before));
  const typed = isStillGrouped ? ungroup(taken) : taken;
  // Before a point, a comma can't be another one, though 1,234.56 may be pasted over 1234.56.
  const isPasted = /,.*\./.test(typed) || !isOneKeyApart(withPoints(typed), before);
  const [whole = '', ...fraction] = withPoints(isPasted ? joinThousands(typed) : typed).split('.');
  return fraction.length ? `${whole}.${fraction.join('')}` : whole;
}

const withPoints = (text: string) => text.replaceAll(',', '.');

/** Whether one text is the other with a single letter more. */
function isOneKeyApart(one: string, other: string) {
  const [short, long] = one.length < other.length ? [one, other] : [other, one];
  return [...long].some((_, at) => long.slice(0, at) + long.slice(at + 1) === short);
}

/** 1,234,567.8, 12,34,567.8 and 1.234.567,8 without the signs between their thousands. A single point may stand for decimals. */
const joinThousands = (text: string) =>
  text.replace(/^[1-9]\d{0,2}((,\d{2,3})*,\d{3}(?![\d,])|(\.\d{3})+(?=,)|(\.\d{3}){2,}(?!\.?\d))/, (whole) =>
    whole.replace(/\D/g, ''),
  );

export const ungroup = (text: string) => text.replaceAll(',', '');

/** A shown amount as somebody would type it: no keypad has an "e". */
export const writeTyped = (text: string) => writeInDigits(ungroup(text));

/** The text of a field as it is shown: thousands set apart, the fraction as typed. */
export function showAmount(text: string): string {
  const plain = ungroup(text);
  const [whole = '', ...fraction] = plain.split('.');
  if (!plain || Number.isNaN(Number(whole))) return text;
  // A tiny result may come without a point, as 5e-7.
  const digits = writeInDigits(whole).replace(/^0+(?=\d)/, '') || '0';
  return [groupThousands(digits), ...(fraction.length ? [fraction.join('.')] : [])].join('.');
}
