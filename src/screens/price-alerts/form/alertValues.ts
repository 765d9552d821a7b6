import type { AlertTypesEnum, EnumCurrency } from '@/core/enums';
import { readPrice } from '@/core/format/prices';
import type { TCoinDetail, TPriceAlertTicker } from '@/core/records';
import type { TextKey } from '@/i18n/texts/TextKey';

type ValueName = 'value1' | 'value2';
export type AlertValues = Record<ValueName, string>;

/** The values that each type asks for, with the key of their label. */
export const valueInputs: Record<AlertTypesEnum, readonly { name: ValueName; label: TextKey }[]> = {
  PUMP_DUMP: [],
  PRICE_EXT_RANGE: [
    { name: 'value1', label: 'price_moves_below' },
    { name: 'value2', label: 'price_moves_above' },
  ],
  PRICE_ABOVE: [{ name: 'value1', label: 'price_moves_above' }],
  PRICE_BELOW: [{ name: 'value1', label: 'price_moves_below' }],
  PRICE_CHANGE_REL: [{ name: 'value1', label: 'price_relative_change' }],
  PRICE_CHANGE_ABS: [{ name: 'value1', label: 'price_absolute_change' }],
  UNUSUAL_VOLUME: [{ name: 'value1', label: 'volume_increase_%' }],
  COIN_COMBO_ALERT: [
    { name: 'value1', label: 'price_change_%' },
    { name: 'value2', label: 'volume_increase_%' },
  ],
  NEW_ATH_REACHED: [],
};

const repeatable: AlertTypesEnum[] = ['PRICE_CHANGE_REL', 'PRICE_CHANGE_ABS', 'UNUSUAL_VOLUME'];
export const canRepeat = (alertType: AlertTypesEnum) => repeatable.includes(alertType);

/** An empty text is 0. Anything that is no finite number is `NaN`. */
export function readNumber(text: string): number {
  const value = Number(text);
  return Number.isFinite(value) ? value : NaN;
}

/** A proposed price, short and in a form that can be read back; nothing for a coin without a price. */
export function writeProposal(price: number): string {
  if (price >= 1000) return String(Math.trunc(price));
  if (price >= 1) return price.toFixed(price >= 100 ? 1 : 2);
  const zeros = price.toFixed(20).slice(2).search(/[1-9]/);
  return zeros < 0 ? '' : price.toFixed(zeros + 3);
}

interface Watched {
  alertType: AlertTypesEnum;
  coin?: TCoinDetail;
  currency: EnumCurrency;
  /** The pair whose price counts, in place of the price over all exchanges. */
  ticker?: TPriceAlertTicker;
}

/** The price now, 0 for an unknown one, and what to begin with: a twentieth away from it. */
export function calculateAlertValues({ alertType, coin, currency, ticker }: Watched) {
  const currentPrice = Number((ticker ? ticker.last : readPrice(coin, currency)) ?? 0) || 0;
  return { currentPrice, ...propose(alertType, currentPrice) };
}

function propose(alertType: AlertTypesEnum, price: number): AlertValues {
  const step = price * 0.05;
  const below = writeProposal(price - step);
  const above = writeProposal(price + step);
  switch (alertType) {
    case 'PRICE_EXT_RANGE':
      return { value1: below, value2: above };
    case 'PRICE_ABOVE':
      return { value1: above, value2: '' };
    case 'PRICE_BELOW':
      return { value1: below, value2: '' };
    case 'PRICE_CHANGE_REL':
      return { value1: '5', value2: '' };
    case 'PRICE_CHANGE_ABS':
      return { value1: writeProposal(step), value2: '' };
    case 'UNUSUAL_VOLUME':
      return { value1: '100', value2: '' };
    case 'COIN_COMBO_ALERT':
      return { value1: '5', value2: '100' };
    case 'NEW_ATH_REACHED':
      return { value1: '-1', value2: '' };
    case 'PUMP_DUMP':
      return { value1: '', value2: '' };
  }
}

/** The same words in every language. */
export const NOT_A_NUMBER = 'Must be a number!';
const NOT_POSITIVE = 'ERRORS.should_be_positive_and_not_equal_0';
const NOT_BELOW = 'ERRORS.should_be_below_current_price';
const NOT_ABOVE = 'ERRORS.should_be_above_current_price';

type AlertErrors = Partial<
  Record<ValueName, typeof NOT_A_NUMBER | typeof NOT_POSITIVE | typeof NOT_BELOW | typeof NOT_ABOVE>
>;

/** What is wrong with the values, by field: a key of the form's texts, or `NOT_A_NUMBER`. */
export function findErrors(
  alertType: AlertTypesEnum,
  values: AlertValues,
  currentPrice: number,
): AlertErrors {
  const fields = valueInputs[alertType].map(({ name }) => name);
  if (!fields.length) return {};
  const value1 = readNumber(values.value1);
  const value2 = readNumber(values.value2);

  const isPrice = ['PRICE_EXT_RANGE', 'PRICE_ABOVE', 'PRICE_BELOW', 'COIN_COMBO_ALERT'].includes(alertType);
  const unreadable = fields.filter((name) => isPrice && Number.isNaN(readNumber(values[name])));
  if (unreadable.length) return Object.fromEntries(unreadable.map((name) => [name, NOT_A_NUMBER]));

  const errors: AlertErrors = {};
  // Without a price there is nothing to compare with.
  if (currentPrice > 0) {
    const isLower = alertType === 'PRICE_EXT_RANGE' || alertType === 'PRICE_BELOW';
    if (isLower && value1 >= currentPrice) errors.value1 = NOT_BELOW;
    if (alertType === 'PRICE_ABOVE' && value1 <= currentPrice) errors.value1 = NOT_ABOVE;
    if (alertType === 'PRICE_EXT_RANGE' && value2 <= currentPrice) errors.value2 = NOT_ABOVE;
  }
  if (!(value1 > 0)) errors.value1 = NOT_POSITIVE;
  if (fields.includes('value2') && !errors.value2 && !(value2 > 0)) errors.value2 = NOT_POSITIVE;
  return errors;
}
