import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

import type { DateValue } from '@/core/format';

/** How many pages of the device's calendar lie between today and the date: 0 today, 1 tomorrow. */
export const dayFromToday = (date: DateValue) => differenceInCalendarDays(new Date(date), new Date());
