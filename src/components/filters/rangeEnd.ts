import { readKeypad } from '@/core/format';

import { textToNumber } from './numberTexts';
import { getLimitedInputValue, isExponential, sanitizeDecimalValue } from './typedValues';

interface RangeEndOptions {
  max?: number;
  /** Keeps the text as typed, with a point and a minus; otherwise the field holds whole numbers. */
  isDecimal?: boolean;
}

/** What one end of a range holds after an edit. An edit that can't be read changes nothing. */
export function typeRangeEnd(typed: string, current: string, { max, isDecimal }: RangeEndOptions) {
  const text = readKeypad(typed).replaceAll(' ', '');
  if (isDecimal) return isExponential(Number(text)) ? current : sanitizeDecimalValue(text);

  if (text === '' || text === '-') return '';
  const value = textToNumber(text);
  if (Number.isNaN(value) || isExponential(value)) return current;
  return String(getLimitedInputValue(value, undefined, max));
}

/** The number that an end stands for; none while it is empty or holds no more than a sign or a point. */
export function readRangeEnd(text: string) {
  const value = Number(text);
  return text === '' || Number.isNaN(value) ? undefined : value;
}
