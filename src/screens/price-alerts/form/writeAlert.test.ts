import type { TEditedPriceAlert } from '@/core/records';

import { writeAlert } from './writeAlert';

const delivery = { deliveryTg: false, deliveryMail: true, deliveryPush: false };
const form = {
  coinKey: 'bitcoin',
  alertType: 'PRICE_ABOVE',
  currency: 'USD',
  values: { value1: '105.0', value2: '' },
  isRepeating: true,
  note: '  ',
  delivery,
} as const;
const edited: TEditedPriceAlert = {
  ...delivery,
  id: 1,
  coinKey: 'bitcoin',
  alertType: 'PRICE_ABOVE',
  currency: 'USD',
  value1: 90,
  value2: null,
};

test('a new alert has only what its type and its owner ask for', () => {
  const sent = { coinKey: 'bitcoin', alertType: 'PRICE_ABOVE', currency: 'USD', ...delivery };
  expect(writeAlert(form)).toEqual({ ...sent, value1: 105, value2: null });

  const pair = { tickerId: 7, exchangeKey: 'one' };
  expect(writeAlert({ ...form, alertType: 'PRICE_CHANGE_REL', note: ' buy ', pair })).toEqual({
    ...sent,
    alertType: 'PRICE_CHANGE_REL',
    value1: 105,
    value2: null,
    comment: ' buy ',
    deliveryFreq: 'RECURRING',
    tickerId: 7,
    exchangeKey: 'one',
  });
});

test('an edited alert loses a cleared note, and keeps the values that nobody can change', () => {
  expect(writeAlert(form, edited)).not.toHaveProperty('comment');
  expect(writeAlert(form, { ...edited, comment: 'old' })).toMatchObject({ value2: 0, comment: '' });
  expect(
    writeAlert(
      { ...form, alertType: 'PUMP_DUMP' },
      { ...edited, alertType: 'PUMP_DUMP', value1: 3, value2: 4 },
    ),
  ).toMatchObject({ alertType: 'PUMP_DUMP', value1: 3, value2: 4 });
});
