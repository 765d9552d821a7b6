import { EnumLanguages } from '@/core/enums';
import { writeDate, type DateValue } from '@/core/format';

/** 7 December 2026, in the given language; nothing for what is no date. */
export function formatTaskDate(value: DateValue, language: string = EnumLanguages.en) {
  // Beside its day a month can have another ending, and American English has the month first.
  const locale = language === EnumLanguages.en ? 'en-GB' : language;
  return writeDate(
    value,
    (date) => `${date.toLocaleDateString(locale, { day: 'numeric', month: 'long' })} ${date.getFullYear()}`,
  );
}
