import { MONTH_NAMES_SHORT, writeDate, type MaybeDate } from '@/core/format/dates';

/** Mar, 7, 2024 */
export const writePublicationDay = (value: MaybeDate, { isPadded = false } = {}) =>
  writeDate(value, (date) => {
    const dayOfMonth = String(date.getDate()).padStart(isPadded ? 2 : 1, '0');
    return `${MONTH_NAMES_SHORT[date.getMonth()]}, ${dayOfMonth}, ${date.getFullYear()}`;
  });
