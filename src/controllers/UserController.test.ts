import { waitFor } from '@testing-library/react-native';

import { config, CONFIG_BASE_URL } from '@/api';
import { analyticsLogEvent, analyticsSetUserId, EnumAnalyticsEventType } from '@/core/analytics';
import { AsyncStorageKeys } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { actionSetApiURLToTest, actionSetAppLanguage, reset, store } from '@/core/store';
import { showAlert } from '@/platform/alert';
import { deletePushToken, getPushToken } from '@/platform/push';
import * as reachability from '@/platform/reachability';
import { resetCredential, writeCredential } from '@/platform/secureStore';
import { storage } from '@/platform/storage';

import { Container } from './container';
import { renewOldLists } from './doubt';
import { AppEvents, EventDispatcher } from './EventDispatcher';
import { onUnanswered } from './failures';
import { startLocalService } from './testing/localService';
import { UserController } from './UserController';

jest.mock('@/platform/alert');
jest.mock('@/platform/push');
jest.mock('@/core/analytics', () => ({
  ...jest.requireActual('@/core/analytics'),
  analyticsLogEvent: jest.fn(),
  analyticsSetUserId: jest.fn(),
}));

let mockCredential: string | undefined;
jest.mock('@/platform/secureStore', () => ({
  readCredential: jest.fn(async () => mockCredential),
  writeCredential: jest.fn(async (token: string) => void (mockCredential = token)),
  resetCredential: jest.fn(async () => void (mockCredential = undefined)),
}));

const DEMO = ['demo@ovalix.app', 'ovalix-demo'] as const;

let service: Awaited<ReturnType<typeof startLocalService>>;
let user: UserController;

const loggedEvents = () => jest.mocked(analyticsLogEvent).mock.calls.map(([event]) => event);
const signedInUser = () => store.getState().user;

beforeAll(async () => {
  service = await startLocalService();
});
afterAll(() => service.close());

beforeEach(async () => {
  jest.clearAllMocks();
  mockCredential = undefined;
  await storage.multiRemove(await storage.getAllKeys());
  store.dispatch(reset());
  service.sent.length = 0;
  user = new Container().get(UserController);
});

describe('signing in', () => {
  test('loads everything that belongs to the user, and the next start brings it back', async () => {
    jest.mocked(getPushToken).mockResolvedValue('phone-0');
    const reading = service.hold('GET v0/auth?');
    const signingIn = user.signIn(...DEMO);
    await reading.arrived;
    expect(signedInUser().token).toBeUndefined();
    reading.letGo();
    await signingIn;

    const state = store.getState();
    expect(state.user.info?.email).toBe(DEMO[0]);
    expect(state.watchList.selectedWatchListId).toBe(state.watchList.data[0]?.id);
    expect(state.portfolio.selectedPortfolioId).toBe(state.portfolio.tracker.list?.[0]?.id);
    expect(mockCredential).toBe(state.user.token);
    expect(loggedEvents()).toContain(EnumAnalyticsEventType.SIGN_IN_EMAIL_SUCCESS);
    expect(service.sent).toContainEqual({
      call: 'POST v0/user/fcm-token',
      token: mockCredential,
      body: { token: 'phone-0' },
    });

    store.dispatch(reset());
    service.sent.length = 0;
    await new Container().get(UserController).init();
    expect(signedInUser()).toMatchObject({ token: mockCredential, info: { email: DEMO[0] } });
    expect(service.sent.map(({ call }) => call)).not.toContain('POST v0/user/fcm-token');
  });

  test.each([
    ['POST v0/auth/password', 400, 'Wrong e-mail or password'],
    ['GET v0/auth?', 503, 'Server Error'],
  ])('fails with one alert when %s does', async (call, status, message) => {
    service.answer(call, status, { statusCode: status, message });
    await expect(user.signIn(...DEMO)).rejects.toThrow();
    expect(jest.mocked(showAlert).mock.calls).toEqual([['Error', message]]);
    expect(signedInUser().token).toBeUndefined();
    expect(loggedEvents()).not.toContain(EnumAnalyticsEventType.SIGN_IN_EMAIL_SUCCESS);
  });

  test('tells the service to write in the language of the app, unless that is English', async () => {
    const told = () => service.sent.filter(({ call }) => call === 'PATCH v0/user/settings/notifications');
    await user.signIn(...DEMO);
    store.dispatch(actionSetAppLanguage('ru'));
    await user.signIn(...DEMO);
    store.dispatch(actionSetAppLanguage('en'));
    await waitFor(() => expect(told()).toMatchObject([{ token: mockCredential, body: { userLng: 'ru' } }]));
  });

  test('tells that language again until the service answers, also after the next start', async () => {
    const call = 'PATCH v0/user/settings/notifications';
    const isTold = (times: number) =>
      waitFor(() => expect(service.sent.filter((one) => one.call === call)).toHaveLength(times));
    store.dispatch(actionSetAppLanguage('ru'));
    service.answer(call, 503, {});
    await user.signIn(...DEMO);
    await isTold(1);
    service.answer(call, 503, {});
    renewOldLists();
    await isTold(2);

    store.dispatch(reset());
    await new Container().get(UserController).init();
    await isTold(3);
    store.dispatch(actionSetAppLanguage('en'));
  });

  test('still completes when the device cannot keep the session', async () => {
    jest.mocked(writeCredential).mockRejectedValueOnce(new Error('locked'));
    await user.signIn(...DEMO);
    expect(store.getState().portfolio.tracker.list).toContainEqual(
      expect.objectContaining({ name: 'My wallets' }),
    );
  });

  test('through X leads from the missing e-mail to its confirmation', async () => {
    const authCode = await service.agreeAtX();
    const email = 'bird@example.com';
    const from = RouteNames.AUTH__SIGN_UP;
    await expect(user.signInTwitter({ authCode }, from)).rejects.toMatchObject({
      name: '400',
      message: JSON.stringify({ statusCode: 400, message: 'No email' }),
    });
    await expect(user.signInTwitter({ authCode, email }, from)).rejects.toMatchObject({
      name: '401',
      message: JSON.stringify({ statusCode: 401, message: 'Email confirmation required' }),
    });
    await user.signInTwitter({ authCode, email, code: '12345' }, from);

    expect(signedInUser().info?.email).toBe(email);
    expect(showAlert).not.toHaveBeenCalled();
    expect(loggedEvents()).toContain(EnumAnalyticsEventType.SIGN_UP_TWITTER_SUCCESS);
  });
});

describe('the start', () => {
  test.each([
    ['a session that the service refuses', async () => 'expired'],
    ['a credential store that cannot be read', () => Promise.reject(new Error('locked'))],
  ])('with %s is signed out, without a word', async (_, read) => {
    mockCredential = 'expired';
    jest.requireMock('@/platform/secureStore').readCredential.mockImplementationOnce(read);
    await user.init();
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(signedInUser().token).toBeUndefined();
    expect(showAlert).not.toHaveBeenCalled();
  });
});

test('a session that the service has ended is checked once, and the user hears of it once', async () => {
  const onLogOut = jest.fn();
  const listening = new EventDispatcher().on(AppEvents.LOGOUT, onLogOut);
  await user.init();
  await user.signIn(...DEMO);
  const refused = { statusCode: 401, message: 'Unauthorized' };
  const press = () => user.patchPushNotificationsSettings({ hideSmallAssets: true });

  service.answer('PATCH v0/user/settings', 401, refused);
  await expect(press()).rejects.toThrow();
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Error', 'Unauthorized']]);
  expect(signedInUser().token).toBeDefined();

  jest.mocked(showAlert).mockClear();
  service.sent.length = 0;
  service.answer('PATCH v0/user/settings', 401, refused);
  service.answer('PATCH v0/user/settings', 401, refused);
  service.answer('GET v0/auth?', 401, refused);
  await Promise.allSettled([press(), press()]);
  expect(service.sent.filter(({ call }) => call.startsWith('GET v0/auth?'))).toHaveLength(1);
  expect(signedInUser().token).toBeUndefined();
  expect(showAlert).not.toHaveBeenCalled();
  expect(onLogOut).toHaveBeenCalledTimes(1);

  await user.signIn(...DEMO);
  service.answer('GET v0/auth?', 401, refused);
  service.answer('GET v0/auth?', 401, refused);
  await user.auth();
  expect(signedInUser().token).toBeUndefined();
  expect(onLogOut).toHaveBeenCalledTimes(2);
  listening.remove();
});

describe('signing out', () => {
  test('ends on the device whatever fails there, at the latest with the next start', async () => {
    await user.signIn(...DEMO);
    const { token } = signedInUser();
    jest.mocked(getPushToken).mockResolvedValue('phone-1');
    await storage.setItem(AsyncStorageKeys.LAST_SELECTED_PORTFOLIO_ID, '42');
    jest.spyOn(storage, 'removeItem').mockRejectedValueOnce(new Error('disk'));
    jest.mocked(resetCredential).mockRejectedValueOnce(new Error('locked'));

    expect(analyticsSetUserId).toHaveBeenLastCalledWith(expect.any(String));
    await user.logOut();
    expect(analyticsSetUserId).toHaveBeenLastCalledWith(null);
    expect(store.getState()).toMatchObject({ user: { token: undefined }, watchList: { data: [] } });
    expect(await storage.getItem(AsyncStorageKeys.LAST_SELECTED_PORTFOLIO_ID)).toBe('42');
    await waitFor(() =>
      expect(service.sent).toContainEqual({
        call: 'DELETE v0/user/fcm-token',
        token,
        body: { token: 'phone-1' },
      }),
    );
    expect(mockCredential).toBe(token);

    await new Container().get(UserController).init();
    expect(signedInUser().token).toBeUndefined();
    expect(mockCredential).toBeUndefined();

    await user.signIn(...DEMO);
    await new Container().get(UserController).init();
    expect(signedInUser().token).toBe(mockCredential);
  });

  test('does not wait for a push service that is out of reach', async () => {
    await user.signIn(...DEMO);
    jest.mocked(getPushToken).mockReturnValueOnce(new Promise(() => {}));
    await user.logOut();
    expect(signedInUser().token).toBeUndefined();
  });

  test('leaves no private messages to the next person, whatever the service answers', async () => {
    jest.mocked(getPushToken).mockResolvedValue('phone-2');
    await user.signIn(...DEMO);
    service.answer('DELETE v0/user/fcm-token', 503, {});
    jest.mocked(deletePushToken).mockRejectedValue(new Error('offline'));
    await user.logOut();
    await user.signIn(...DEMO);
    expect(service.sent.filter(({ call }) => call === 'POST v0/user/fcm-token')).toHaveLength(1);

    jest.mocked(deletePushToken).mockImplementation(async () => {
      jest.mocked(getPushToken).mockResolvedValue('phone-3');
    });
    await new Container().get(UserController).init();
    expect(service.sent.findLast(({ call }) => call === 'POST v0/user/fcm-token')?.body).toEqual({
      token: 'phone-3',
    });
  });

  test('gives up a push token that could not be read, as soon as there is a connection', async () => {
    const hear = jest.spyOn(reachability, 'onReachabilityChange');
    await new Container().get(UserController).init();
    await user.signIn(...DEMO);
    jest.mocked(deletePushToken).mockReset().mockRejectedValueOnce(new Error('offline'));
    jest.mocked(getPushToken).mockRejectedValueOnce(new Error('offline'));
    await user.logOut();
    await waitFor(() => expect(deletePushToken).toHaveBeenCalledTimes(1));
    hear.mock.calls.forEach(([listener]) => listener(true));
    await waitFor(() => expect(deletePushToken).toHaveBeenCalledTimes(2));
  });

  test('ends the choice of the test service', async () => {
    const { baseURL } = config;
    store.dispatch(actionSetApiURLToTest());
    await user.logOut();
    expect(store.getState().app.isBaseUrlProd).toBe(true);
    expect(config.baseURL).toBe(CONFIG_BASE_URL.prod);
    config.baseURL = baseURL;
  });

  test('holds against the answer to an earlier start', async () => {
    await user.signIn(...DEMO);
    const reading = service.hold('GET v0/auth?');
    const loading = user.auth();
    await reading.arrived;
    await user.logOut();
    reading.letGo();
    await loading;
    expect(signedInUser()).toEqual({ token: undefined, info: undefined });
    expect(mockCredential).toBeUndefined();
  });
});

test('a sign-up whose reply was lost ends as a success when it is tried again, until somebody signs in', async () => {
  const [own, other] = [`${Math.random()}@example.com`, `${Math.random()}@example.com`];
  const signUp = async (email: string, password = 'long enough') =>
    user.signUp(email, password, await service.solveCaptcha());
  const taken = ['Error', 'An account with this e-mail exists already'];
  await signUp(other);

  service.loseReply('POST v0/auth/register');
  await expect(signUp(own)).rejects.toThrow();
  await expect(signUp(other)).rejects.toThrow();
  service.answer('POST v0/auth/register', 400, { statusCode: 400, message: 'Please solve the captcha' });
  await expect(signUp(own)).rejects.toThrow();
  // The account has the first password.
  await expect(signUp(own, 'another one')).rejects.toThrow();
  await signUp(own);
  expect(jest.mocked(showAlert).mock.calls).toEqual([taken, ['Error', 'Please solve the captcha'], taken]);

  const passwords = ['long enough', 'another one'];
  const failToAnswer = async (password: string) => {
    service.answer('POST v0/auth/register', 502, {});
    await expect(signUp(own, password)).rejects.toThrow();
  };
  // Nobody knows which of two passwords it has.
  for (const password of passwords) await failToAnswer(password);
  for (const password of passwords) await expect(signUp(own, password)).rejects.toThrow();

  await user.signIn(...DEMO);
  await user.logOut();
  await failToAnswer('long enough');
  await user.signIn(...DEMO);
  await expect(signUp(own)).rejects.toThrow();
  expect(showAlert).toHaveBeenLastCalledWith(...taken);
});

describe('the account', () => {
  beforeEach(async () => {
    const email = `${Math.random()}@example.com`;
    await user.signUp(email, 'long enough', await service.solveCaptcha());
    await user.signIn(email, 'long enough');
  });

  test('stays when its deletion fails, and says so', async () => {
    service.answer('DELETE v0/auth/delete', 400, { statusCode: 400, message: 'Try again later' });
    await user.deleteAccount();
    expect(showAlert).toHaveBeenCalledWith('Error', 'Try again later');
    expect(signedInUser().info).toBeDefined();

    await user.deleteAccount();
    expect(signedInUser().info).toBeUndefined();
  });

  test('has the new password, and is gone once deleted, though the replies were lost', async () => {
    const inDoubt = new Set<string>();
    const change = (to: string) => user.passwordChange('long enough', to, inDoubt);
    service.loseReply('POST v0/auth/password/change');
    await expect(change('even longer')).rejects.toThrow();
    // The next one doesn't even arrive.
    service.answer('POST v0/auth/password/change', 502, {});
    await expect(change('another one')).rejects.toThrow();
    await change('another one');
    await expect(change('a third one')).rejects.toThrow();
    service.answer('POST v0/auth/password/change', 400, { statusCode: 400, message: 'Too simple' });
    inDoubt.add('long enough');
    await expect(user.passwordChange('another one', '12345678', inDoubt)).rejects.toThrow();
    expect(jest.mocked(showAlert).mock.calls).toEqual([
      ['Error', 'Server Error'],
      ['Error', 'The old password is wrong'],
      ['Error', 'Too simple'],
    ]);

    service.loseReply('DELETE v0/auth/delete');
    await user.deleteAccount();
    expect(signedInUser().info).toBeUndefined();
    expect(showAlert).toHaveBeenCalledTimes(3);
  });

  test('has default notification settings until they are changed', async () => {
    expect(await user.getSettingsPushNotifications()).toMatchObject({ userLng: 'en', walletIds: [] });
    expect(await user.getGamificationSettingsPushNotifications()).toEqual({ enableNotifyDaily: false });
    await user.patchPushNotificationsSettings({ hideSmallAssets: true });
    await user.putGamificationSettingsPushNotifications({ enableNotifyDaily: true });
    expect(await user.getSettingsPushNotifications()).toMatchObject({ hideSmallAssets: true, userLng: 'en' });
    expect(await user.getGamificationSettingsPushNotifications()).toEqual({ enableNotifyDaily: true });
  });

  test.each([
    [500, 'Storage is full', 'Storage is full'],
    [400, [{ constraints: { maxLength: 'Too long' } }], 'Too long'],
  ])('shows the own words of a refused setting (%i)', async (status, message, shown) => {
    service.answer('PATCH v0/user/settings', status, { statusCode: status, message });
    await expect(user.patchPushNotificationsSettings({ userLng: 'ru' })).rejects.toThrow();
    expect(jest.mocked(showAlert).mock.calls).toEqual([['Error', shown]]);
  });

  test('says so when a report has not reached the service', async () => {
    const { baseURL } = config;
    const tellUnanswered = jest.fn();
    onUnanswered(tellUnanswered);
    config.baseURL = 'http://localhost:1/api/';
    const report = user.sendIssueReport({ contact: '', subject: 'Bug', description: '' });
    await expect(report).rejects.toThrow();
    config.baseURL = baseURL;
    expect(tellUnanswered).toHaveBeenCalledTimes(1);
  });
});
