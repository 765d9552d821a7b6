import { EnumLanguages } from '@/core/enums';
import type { TDateText } from '@/core/records';

/** 7 December 2026, with the month as the given language names it; nothing for what is no date. */
export function formatTaskDate(value: TDateText, language: string = EnumLanguages.en) {
  const date = new Date(value);
  if (Number.isNaN(date.getTime())) return '';
  return `${date.getDate()} ${date.toLocaleDateString(language, { month: 'long' })} ${date.getFullYear()}`;
}
