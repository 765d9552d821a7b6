import type { AlertTypesEnum } from '@/core/enums';
import type { TCoinDetail } from '@/core/records';

import { calculateAlertValues, findErrors, writeProposal } from './alertValues';

const coin = (price: number): TCoinDetail => ({ key: 'a', name: 'A', price: { USD: price } });
const propose = (alertType: AlertTypesEnum, price: number) => {
  const { value1, value2 } = calculateAlertValues({ alertType, coin: coin(price), currency: 'USD' });
  return [value1, value2];
};

test.each<[AlertTypesEnum, number, string, string]>([
  ['PRICE_EXT_RANGE', 150, '142.5', '157.5'],
  ['PRICE_EXT_RANGE', 100, '95.00', '105.0'],
  ['PRICE_EXT_RANGE', 2, '1.90', '2.10'],
  ['PRICE_EXT_RANGE', 0.000012345, '0.0000117', '0.0000130'],
  ['PRICE_EXT_RANGE', 0, '', ''],
  ['PRICE_ABOVE', 95_123, '99879', ''],
  ['PRICE_BELOW', 50, '47.50', ''],
  ['PRICE_CHANGE_REL', 50, '5', ''],
  ['PRICE_CHANGE_ABS', 150, '7.50', ''],
  ['PRICE_CHANGE_ABS', 2, '0.100', ''],
  ['UNUSUAL_VOLUME', 50, '100', ''],
  ['COIN_COMBO_ALERT', 50, '5', '100'],
  ['NEW_ATH_REACHED', 50, '-1', ''],
])('%s at a price of %d begins with "%s" and "%s"', (alertType, price, value1, value2) =>
  expect(propose(alertType, price)).toEqual([value1, value2]),
);

test('decimals are chosen before rounding, and thousands are cut', () => {
  expect([999.97, 1000.9, 0.025].map(writeProposal)).toEqual(['1000.0', '1000', '0.0250']);
});

test('the price is that of the pair where one is watched', () => {
  const ticker = { id: 1, baseSymbol: 'A', quoteSymbol: 'EUR', last: '120' };
  const watched = { alertType: 'PRICE_ABOVE', coin: coin(100), currency: 'USD' } as const;
  expect(calculateAlertValues({ ...watched, ticker })).toMatchObject({ currentPrice: 120, value1: '126.0' });
  expect(calculateAlertValues({ ...watched, currency: 'BTC' })).toMatchObject({
    currentPrice: 0,
    value1: '',
  });
});

const [number, positive, below, above] = [
  'Must be a number!',
  'ERRORS.should_be_positive_and_not_equal_0',
  'ERRORS.should_be_below_current_price',
  'ERRORS.should_be_above_current_price',
];

test.each<[AlertTypesEnum, string, string, number, object]>([
  ['PRICE_EXT_RANGE', '95', '105', 100, {}],
  ['PRICE_EXT_RANGE', '105', '95', 100, { value1: below, value2: above }],
  ['PRICE_EXT_RANGE', '95', '', 100, { value2: above }],
  ['PRICE_EXT_RANGE', '95', '1e999', 100, { value2: number }],
  ['PRICE_EXT_RANGE', '', '', 0, { value1: positive, value2: positive }],
  ['PRICE_ABOVE', '100', '', 100, { value1: above }],
  ['PRICE_ABOVE', '0', '', 100, { value1: positive }],
  ['PRICE_ABOVE', '7', '', 0, {}],
  ['PRICE_BELOW', '1.2.3', '', 100, { value1: number }],
  ['PRICE_CHANGE_REL', 'abc', '', 100, { value1: positive }],
  ['PRICE_CHANGE_REL', '500', '', 100, {}],
  ['COIN_COMBO_ALERT', '5', '-1', 100, { value2: positive }],
  ['NEW_ATH_REACHED', '-1', '', 100, {}],
  ['PUMP_DUMP', '', '', 100, {}],
])('%s with "%s" and "%s" at a price of %d', (alertType, value1, value2, price, errors) =>
  expect(findErrors(alertType, { value1, value2 }, price)).toEqual(errors),
);
