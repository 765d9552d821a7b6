import { EnumLanguages } from '@/core/enums';

/** 7 December 2026, in the given language; nothing for what is no date. */
export function formatTaskDate(date: Date, language: string = EnumLanguages.en) {
  if (Number.isNaN(date.getTime())) return '';
  // Beside its day a month can have another ending, and American English has the month first.
  const locale = language === EnumLanguages.en ? 'en-GB' : language;
  return `${date.toLocaleDateString(locale, { day: 'numeric', month: 'long' })} ${date.getFullYear()}`;
}
