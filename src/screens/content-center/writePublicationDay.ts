import { MONTH_NAMES_SHORT } from '@/core/format/dates';

/** Mar, 7, 2024 */
export function writePublicationDay(date: Date, { isPadded = false } = {}) {
  const dayOfMonth = String(date.getDate()).padStart(isPadded ? 2 : 1, '0');
  return `${MONTH_NAMES_SHORT[date.getMonth()] ?? ''}, ${dayOfMonth}, ${date.getFullYear()}`;
}
