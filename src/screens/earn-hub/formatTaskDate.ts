import { EnumLanguages } from '@/core/enums';
import type { TDateText } from '@/core/records';

/** 7 December 2026, in the given language; nothing for what is no date. */
export function formatTaskDate(value: TDateText, language: string = EnumLanguages.en) {
  const date = new Date(value);
  if (Number.isNaN(date.getTime())) return '';
  // Beside its day a month can have another ending, and American English has the month first.
  const locale = language === EnumLanguages.en ? 'en-GB' : language;
  return `${date.toLocaleDateString(locale, { day: 'numeric', month: 'long' })} ${date.getFullYear()}`;
}
