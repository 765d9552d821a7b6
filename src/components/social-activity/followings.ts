import { MONTH_NAMES_SHORT } from '@/core/format';

const DAY = 24 * 60 * 60 * 1000;

/** Whole days since then; 0 or less for a date to come. */
export const countDaysSince = (date: string, now = new Date()) =>
  Math.trunc((now.getTime() - new Date(date).getTime()) / DAY);

/** 5 Mar, with the year only when it isn't this one. */
export function writeFollowingDate(text: string, now = new Date()): string {
  const date = new Date(text);
  if (Number.isNaN(date.getTime())) return '';
  const day = `${date.getDate()} ${MONTH_NAMES_SHORT[date.getMonth()]}`;
  return date.getFullYear() === now.getFullYear() ? day : `${day} ${date.getFullYear()}`;
}

/** The coin that a link leads to: the last part of its path. */
export const findCoinKey = (link: string) =>
  link
    .replace(/\/*([?#].*)?$/, '')
    .split('/')
    .pop() ?? '';
