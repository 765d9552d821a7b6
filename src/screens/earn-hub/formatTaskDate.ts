import { format } from 'date-fns/format';
import { enUS } from 'date-fns/locale/en-US';
import { ru } from 'date-fns/locale/ru';

import { EnumLanguages } from '@/core/enums';
import type { TDateText } from '@/core/records';

/** 7 December 2026, with the month as the language writes it after a day; nothing for what is no date. */
export function formatTaskDate(value: TDateText, language: string = EnumLanguages.en) {
  const date = new Date(value);
  if (Number.isNaN(date.getTime())) return '';
  return format(date, 'd MMMM yyyy', { locale: language === EnumLanguages.ru ? ru : enUS });
}
