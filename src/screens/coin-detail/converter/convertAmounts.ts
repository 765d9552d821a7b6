import { numberFormat } from '@/core/format';

import { groupThousands } from '../groupThousands';

/** The texts of both fields, and which of them the person typed in last. */
export type Amounts = { texts: readonly [string, string]; typed: 0 | 1 };

/** US dollars for one unit of each field's currency; unknown while its list is on the way. */
export type Rates = readonly [number | undefined, number | undefined];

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

/** The amount in what was typed or pasted over the shown text; what can't be part of a number isn't taken. */
export function readTyping(text: string, shown: string) {
  // A tiny result stands in the field with its exponent.
  if (text.includes('e-') && Number(text)) return text;

  const typed = text.replace(/[^\d.,]/g, '');
  const isGroupedByPoints = /\.\d{3},\d+$/.test(typed);
  const amount = isGroupedByPoints ? typed.replaceAll('.', '').replace(',', '.') : readCommas(typed, shown);
  const [whole = '', ...fraction] = amount.split('.');
  return fraction.length ? `${whole}.${fraction.join('')}` : whole;
}

/**
 * Most commas only set thousands apart, but many keypads have one in place of the point. Whoever types fast is ahead of
 * the shown text, and then the commas still stand where they were before.
 */
function readCommas(typed: string, shown: string) {
  const digits = ungroup(typed);
  // Backspace has taken a comma, which would come back: what was meant is the digit before it.
  if (digits === ungroup(shown) && typed.length === shown.length - 1) {
    const comma = [...shown].findIndex((letter, index) => letter !== typed[index]);
    return ungroup(shown.slice(0, comma - 1) + shown.slice(comma));
  }
  const last = typed.lastIndexOf(',');
  const whole = ungroup(typed.slice(0, last));
  return isDecimal(typed, whole, shown) ? `${whole}.${typed.slice(last + 1)}` : digits;
}

/** Whether the last comma stands for a point, behind the whole part of the amount. */
function isDecimal(typed: string, whole: string, shown: string) {
  if (!typed.includes(',') || typed.includes('.')) return false;
  const isGrouped = /^[1-9]\d{0,2}(,\d{3})+$/.test(typed);
  const [shownWhole, shownFraction] = ungroup(shown).split('.');
  if (whole === shownWhole) return !isGrouped || shownFraction !== undefined;
  // Elsewhere a comma is new only in what was pasted.
  const isPasted = typed[0] !== shown[0] || typed.length > shown.length + 1;
  return !isGrouped && isPasted && typed.split(',').length === 2;
}

const ungroup = (text: string) => text.replaceAll(',', '');

/** The text of a field as it is shown: thousands set apart, the fraction as typed. */
export function showAmount(text: string): string {
  const plain = ungroup(text);
  const [whole = '', ...fraction] = plain.split('.');
  if (!plain || Number.isNaN(Number(whole))) return text;
  return [groupThousands(writePlain(whole)), ...(fraction.length ? [fraction.join('.')] : [])].join('.');
}

/** A tiny result comes with an exponent and without a point, as 5e-7. */
function writePlain(whole: string): string {
  const exponent = Number(/e-(\d+)$/.exec(whole)?.[1] ?? 0);
  return exponent ? Number(whole).toFixed(Math.min(exponent, 100)) : whole.replace(/^0+(?=\d)/, '') || '0';
}
