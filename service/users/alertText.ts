import type { TPriceAlertBody } from '@/core/records';

const signs = { USD: '$', BTC: '₿', ETH: 'Ξ' };

/** The condition of an alert in words, as the alert list shows it. */
export function describeAlert({ alertType, value1, value2, currency }: TPriceAlertBody): string {
  const price = (value: number | null) => `${signs[currency]}${value ?? 0}`;
  switch (alertType) {
    case 'PRICE_EXT_RANGE':
      return `Price leaves the range from ${price(value1)} to ${price(value2)}`;
    case 'PRICE_ABOVE':
      return `Price moves above ${price(value1)}`;
    case 'PRICE_BELOW':
      return `Price moves below ${price(value1)}`;
    case 'PRICE_CHANGE_REL':
      return `Price changes by ${value1}%`;
    case 'PRICE_CHANGE_ABS':
      return `Price changes by ${price(value1)}`;
    case 'UNUSUAL_VOLUME':
      return `Volume grows by ${value1}%`;
    case 'COIN_COMBO_ALERT':
      return `Price changes by ${value1}%, or volume grows by ${value2}%`;
    case 'NEW_ATH_REACHED':
      return 'Price reaches a new all-time high';
    case 'PUMP_DUMP':
      return 'Price rises or falls sharply';
  }
}
