import { AlertTypesEnum } from '@/core/enums';
import { formatClockTime, MONTH_NAMES, writeDate } from '@/core/format/dates';
import type { TPriceAlert } from '@/core/records';

/** The alerts of one coin, the newest first. */
export type AlertGroup = { coinKey: string; data: TPriceAlert[] };

const knownTypes = new Set<string>(Object.values(AlertTypesEnum));

const timeOf = ({ createdAt }: TPriceAlert) => new Date(createdAt).getTime();

/** Alerts by coin; the coin with the newest alert comes first. Types of a later version of the service are left out. */
export function groupAlerts(alerts: readonly TPriceAlert[]): AlertGroup[] {
  const groups = new Map<string, AlertGroup>();
  const known = alerts.filter(({ alertType }) => knownTypes.has(alertType));
  for (const alert of known.sort((one, other) => timeOf(other) - timeOf(one))) {
    const group = groups.get(alert.coinKey);
    if (group) group.data.push(alert);
    else groups.set(alert.coinKey, { coinKey: alert.coinKey, data: [alert] });
  }
  return [...groups.values()];
}

/** 5 March, 09:07; with the year when it is another one than now. */
export const writeAlertDate = (createdAt: string, now: Date) =>
  writeDate(createdAt, (date) => {
    const year = date.getFullYear() === now.getFullYear() ? '' : ` ${date.getFullYear()}`;
    return `${date.getDate()} ${MONTH_NAMES[date.getMonth()]}${year}, ${formatClockTime(date)}`;
  });
