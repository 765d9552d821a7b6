import { waitFor } from '@testing-library/react-native';

import { AsyncStorageKeys } from '@/core/enums';
import type { TPriceAlertBody } from '@/core/records';
import { actionSetSubscriptionLimits, actionSetUserToken, reset, store } from '@/core/store';
import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';

import { Container } from './container';
import { Draft } from './Draft';
import { PriceAlertController } from './PriceAlertController';
import { startLocalService } from './testing/localService';

jest.mock('@/platform/alert');

const alert: TPriceAlertBody = {
  coinKey: 'bitcoin',
  alertType: 'PRICE_ABOVE',
  value1: 200_000,
  value2: null,
  currency: 'USD',
  deliveryPush: false,
  deliveryMail: false,
  deliveryTg: true,
};

const LIMIT = ['Error', "You've reached the limit for the number of objects you can create"];

let service: Awaited<ReturnType<typeof startLocalService>>;
let alerts: PriceAlertController;

const list = () => store.getState().priceAlert.data ?? [];
const idAt = (index: number) => list()[index]?.id ?? 0;

beforeAll(async () => {
  service = await startLocalService();
});
afterAll(() => service.close());

beforeEach(async () => {
  jest.clearAllMocks();
  store.dispatch(reset());
  store.dispatch(actionSetSubscriptionLimits({}));
  store.dispatch(actionSetUserToken(await service.newUser()));
  alerts = new Container().get(PriceAlertController);
  for (const count of [1, 2, 3]) {
    await alerts.createPriceAlert({ ...alert, value1: count * 100_000 });
    await waitFor(() => expect(list()).toHaveLength(count));
  }
});

test('a new alert comes back with its coin and condition, and its channels are remembered', async () => {
  expect(list()[1]).toMatchObject({
    coin: { fullName: 'Bitcoin' },
    conditionDesc: 'Price moves above $\u00a0200,000',
    isActive: true,
  });
  expect(JSON.parse((await storage.getItem(AsyncStorageKeys.PRICE_ALERT_DELIVERY_METHOD)) ?? '')).toEqual({
    PRICE_ALERT_DELIVERY_METHOD_PUSH: false,
    PRICE_ALERT_DELIVERY_METHOD_TELEGRAM_BOT: true,
    PRICE_ALERT_DELIVERY_METHOD_EMAIL: false,
  });
});

test('two switches and a deletion at once all last', async () => {
  const [first, second, third] = [idAt(0), idAt(1), idAt(2)];
  const slow = service.hold(`PATCH v0/user/alerts/${first}`);
  const switching = alerts.patchPriceAlert(first, { isActive: false });
  await slow.arrived;
  await alerts.patchPriceAlert(second, { isActive: false });
  await alerts.deletePriceAlert(third);
  slow.letGo();
  await switching;
  expect(list().map(({ id, isActive }) => [id, isActive])).toEqual([
    [first, false],
    [second, false],
  ]);
});

test('the quota counts every alert for a new one, and the active ones for switching on', async () => {
  await alerts.patchPriceAlert(idAt(0), { isActive: false });
  store.dispatch(actionSetSubscriptionLimits({ alerts: 3 }));
  service.sent.length = 0;
  await expect(alerts.createPriceAlert({ ...alert, value1: 400_000 })).rejects.toThrow();
  expect(jest.mocked(showAlert).mock.calls).toEqual([LIMIT]);
  expect(service.sent.map(({ call }) => call)).not.toContain('POST v0/user/alerts');

  await alerts.patchPriceAlert(idAt(0), { isActive: true });
  store.dispatch(actionSetSubscriptionLimits({ alerts: 2 }));
  await alerts.patchPriceAlert(idAt(0), { ...alert, comment: 'still mine' });
  await alerts.patchPriceAlert(idAt(0), { isActive: false });
  await expect(alerts.patchPriceAlert(idAt(0), { isActive: true })).rejects.toThrow();
  expect(jest.mocked(showAlert).mock.calls).toEqual([LIMIT, LIMIT]);
  expect(list()[0]).toMatchObject({ isActive: false, comment: 'still mine' });
});

test('an alert that was saved counts as created even when the list cannot be read again', async () => {
  service.hold('GET v0/user/alerts').letGo();
  service.answer('GET v0/user/alerts', 500, {});
  await alerts.createPriceAlert({ ...alert, value1: 400_000 });
  expect(showAlert).not.toHaveBeenCalled();
  await alerts.getPriceAlerts();
  expect(list()).toHaveLength(4);
});

test('a form whose reply was lost changes its alert, and takes none for it that was there or is another one', async () => {
  const draft = new Draft();
  const create = async (changes: Partial<TPriceAlertBody>) =>
    alerts.createPriceAlert({ ...alert, value1: 400_000, ...changes }, draft);
  const saved = async () => {
    await alerts.getPriceAlerts();
    return list().flatMap(({ value1, comment = 'none' }) => (value1 === 400_000 ? [comment] : []));
  };
  await create({ comment: 'old' });

  service.answer('POST v0/user/alerts', 500, {});
  await expect(create({ comment: 'new' })).rejects.toThrow();
  // Another device makes one meanwhile.
  await alerts.createPriceAlert({ ...alert, value1: 400_000 });
  service.loseReply('POST v0/user/alerts');
  await expect(create({ comment: 'new' })).rejects.toThrow();
  expect(await saved()).toEqual(['old', 'none', 'new']);

  await create({ comment: 'newer' });
  expect(await saved()).toEqual(['old', 'none', 'newer']);
  // A form that goes on after that makes the next one.
  await create({ comment: 'next' });
  expect(await saved()).toEqual(['old', 'none', 'newer', 'next']);
});

test('an alert that is there already is made again only when it differs in anything or has gone off', async () => {
  const more: Partial<TPriceAlertBody>[] = [
    { deliveryMail: true },
    { comment: 'Sell' },
    { tickerId: 1, exchangeKey: 'somewhere' },
  ];
  const createAll = async () => {
    for (const changes of [{}, ...more])
      await alerts.createPriceAlert({ ...alert, value1: 300_000, ...changes });
    await alerts.getPriceAlerts();
  };
  await createAll();
  expect(list()).toHaveLength(3 + more.length);
  await alerts.patchPriceAlert(idAt(2), { isActive: false });
  await createAll();
  expect(list()).toHaveLength(3 + more.length + 1);
});

test('an alert is saved once though its reply was lost or empty, and the service has added to it', async () => {
  const draft = new Draft();
  const create = () => alerts.createPriceAlert({ ...alert, value1: 400_000 }, draft);
  service.answer('POST v0/user/alerts', 200, {});
  await expect(create()).rejects.toThrow();
  service.loseReply('POST v0/user/alerts');
  await expect(create()).rejects.toThrow();
  await waitFor(() => expect(list()).toHaveLength(4));

  const told = list().map((one) => ({ ...one, deliveryFreq: 'ONCE' }));
  service.answer('GET v0/user/alerts', 200, told);
  await create();
  await alerts.getPriceAlerts();
  expect(list()).toHaveLength(4);
});

test('a form whose reply was lost, corrected to an alert that is there already, leaves only that one', async () => {
  const draft = new Draft();
  service.loseReply('POST v0/user/alerts');
  await expect(alerts.createPriceAlert({ ...alert, value1: 400_000 }, draft)).rejects.toThrow();
  await alerts.createPriceAlert({ ...alert, value1: 300_000 }, draft);
  await alerts.getPriceAlerts();
  expect(list().map(({ value1 }) => value1)).toEqual([100_000, 200_000, 300_000]);
});

test('an alert that went off before its form was corrected watches again', async () => {
  const draft = new Draft();
  service.loseReply('POST v0/user/alerts');
  await expect(alerts.createPriceAlert({ ...alert, value1: 400_000 }, draft)).rejects.toThrow();
  await waitFor(() => expect(list()).toHaveLength(4));
  await alerts.patchPriceAlert(idAt(3), { isActive: false });
  await alerts.createPriceAlert({ ...alert, value1: 500_000 }, draft);
  await alerts.getPriceAlerts();
  expect(list()[3]).toMatchObject({ value1: 500_000, isActive: true });
});

test('changes reach the service also when the list is not loaded, and a failed deletion is told', async () => {
  const id = idAt(0);
  const { token } = store.getState().user;
  store.dispatch(reset());
  store.dispatch(actionSetUserToken(token ?? ''));
  await alerts.patchPriceAlert(id, { isActive: false });
  await alerts.deletePriceAlert(id);
  await alerts.getPriceAlerts();
  expect(list()).toHaveLength(2);

  await expect(alerts.deletePriceAlert(id)).rejects.toThrow();
  expect(showAlert).toHaveBeenCalledWith('Error', 'Alert not found');
});
