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

  const text = texts[typed].replaceAll(',', '');
  const worth = (from * Number(text)) / to;
  // What is no amount, a negative number too, is worth nothing that could be told.
  const other = worth >= 0 && Number.isFinite(worth) ? numberFormat(worth) : '';
  return { typed, texts: typed ? [other, text] : [text, other] };
}

/**
 * The amount in what was typed or pasted; what can't be part of a number isn't taken. A comma is a decimal one at the
 * end and behind points that group, as in 1.500,5; all others only group the digits.
 */
export function readTyping(text: string) {
  // A tiny result stands in the field with its exponent.
  if (text.includes('e-') && Number(text)) return text;

  const typed = text.replace(/[^\d.,]/g, '');
  const isGroupedByPoints = /\.\d{3},\d+$/.test(typed);
  const amount = isGroupedByPoints
    ? typed.replaceAll('.', '').replace(',', '.')
    : typed.replace(/,$/, typed.includes('.') ? '' : '.').replaceAll(',', '');
  const [whole = '', ...fraction] = amount.split('.');
  return fraction.length ? `${whole}.${fraction.join('')}` : whole;
}

/** The text of a field as it is shown: thousands set apart, the fraction as typed. */
export function showAmount(text: string): string {
  const plain = text.replaceAll(',', '');
  const [whole = '', ...fraction] = plain.split('.');
  if (!plain || Number.isNaN(Number(whole))) return text;
  return [groupThousands(writePlain(whole)), ...(fraction.length ? [fraction.join('.')] : [])].join('.');
}

/** A tiny result comes with an exponent and without a point, as 5e-7. */
function writePlain(whole: string): string {
  const exponent = Number(/e-(\d+)$/.exec(whole)?.[1] ?? 0);
  return exponent ? Number(whole).toFixed(Math.min(exponent, 100)) : whole.replace(/^0+(?=\d)/, '') || '0';
}
