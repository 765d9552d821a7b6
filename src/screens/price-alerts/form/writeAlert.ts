import type { AlertTypesEnum, EnumCurrency } from '@/core/enums';
import type { TEditedPriceAlert, TPriceAlertBody } from '@/core/records';

import { type AlertValues, canRepeat, readNumber, valueInputs } from './alertValues';

interface AlertForm {
  coinKey: string;
  alertType: AlertTypesEnum;
  currency: EnumCurrency;
  values: AlertValues;
  isRepeating: boolean;
  note: string;
  delivery: Pick<TPriceAlertBody, 'deliveryTg' | 'deliveryMail' | 'deliveryPush'>;
  /** None for the price over all exchanges. */
  pair?: { tickerId: number; exchangeKey: string };
}

/** What the service is sent for a new or an edited alert. Fields that are left out stay as they were. */
export function writeAlert(form: AlertForm, edited?: TEditedPriceAlert): TPriceAlertBody {
  const { coinKey, alertType, currency, values, isRepeating, note, delivery, pair } = form;
  const asked = valueInputs[alertType].map(({ name }) => name);
  const hasNote = note.trim() !== '';

  return {
    coinKey,
    alertType,
    ...delivery,
    value1: edited && !asked.includes('value1') ? edited.value1 : readNumber(values.value1),
    value2: asked.includes('value2') ? readNumber(values.value2) : edited ? (edited.value2 ?? 0) : null,
    currency,
    // An empty note takes away the one that was there.
    ...((hasNote || edited?.comment) && { comment: hasNote ? note : '' }),
    ...(canRepeat(alertType) && { deliveryFreq: isRepeating ? 'RECURRING' : 'ONCE' }),
    ...pair,
  };
}
