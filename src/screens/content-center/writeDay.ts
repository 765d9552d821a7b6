import { MONTH_NAMES_SHORT } from '@/core/format/dates';

/** Mar, 7, 2024 */
export function writeDay(date: string, { isPadded = false } = {}) {
  const day = new Date(date);
  const dayOfMonth = String(day.getDate()).padStart(isPadded ? 2 : 1, '0');
  return `${MONTH_NAMES_SHORT[day.getMonth()] ?? ''}, ${dayOfMonth}, ${day.getFullYear()}`;
}
