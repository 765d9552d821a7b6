import { format } from 'date-fns/format';
import { enUS } from 'date-fns/locale/en-US';
import { ru } from 'date-fns/locale/ru';

import { EnumLanguages } from '@/core/enums';
import { toLocalDate, type DateValue } from '@/core/format';
import type { TDropHuntingActivityDateDisplay } from '@/core/records';
import { useGetRAppLanguage } from '@/core/store';
import { useReadDate } from '@/hooks/useNow';

/** How the date of a reward is written, by how exactly it is known. */
export const DATE_FORMATS: Record<TDropHuntingActivityDateDisplay, string> = {
  DATE_TIME: 'HH:mm dd MMMM yyy',
  DATE: 'dd MMMM yyyy',
  MONTH: '~ LLL yyyy',
  QUARTER: '~ QQQ',
  YEAR: '~ yyyy',
};

/** Writes dates with the names of months in the language of the app. */
export function useWriteDate() {
  const readDate = useReadDate();
  const locale = useGetRAppLanguage() === EnumLanguages.ru ? ru : enUS;

  const write = (date: Date, pattern: string) =>
    Number.isNaN(date.getTime()) ? '' : format(date, pattern, { locale });
  return {
    writeMoment: (value: DateValue, pattern: string) => write(readDate(value), pattern),
    /** A day is the same for everybody, wherever they read of it. */
    writeDay: (value: DateValue, pattern: string) => write(toLocalDate(value), pattern),
  };
}
