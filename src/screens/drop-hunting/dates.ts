import { format } from 'date-fns/format';
import { enUS } from 'date-fns/locale/en-US';
import { ru } from 'date-fns/locale/ru';

import { EnumLanguages } from '@/core/enums';
import { toLocalDate, writeDate, type DateValue } from '@/core/format';
import type { TDropHuntingActivityDateDisplay } from '@/core/records';
import { useGetRAppLanguage } from '@/core/store';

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
  const locale = useGetRAppLanguage() === EnumLanguages.ru ? ru : enUS;

  const writeMoment = (value: DateValue, pattern: string) =>
    writeDate(value, (date) => format(date, pattern, { locale }));
  return {
    writeMoment,
    /** A day is the same for everybody, wherever they read of it. */
    writeDay: (value: DateValue, pattern: string) => writeMoment(toLocalDate(value), pattern),
  };
}
