import { actionSetUserToken, reset, store } from '@/core/store';
import * as reachability from '@/platform/reachability';

import { Container } from './container';
import { startLocalService } from './testing/localService';
import { UserController } from './UserController';

const CHANGE = 'PATCH v0/user/settings/notifications';

let service: Awaited<ReturnType<typeof startLocalService>>;
let user: UserController;

beforeAll(async () => {
  service = await startLocalService();
});
afterAll(() => service.close());

beforeEach(async () => {
  store.dispatch(reset());
  store.dispatch(actionSetUserToken(await service.newUser()));
  service.sent.length = 0;
  user = new Container().get(UserController);
});

const sentChanges = () =>
  service.sent.filter(({ call }) => call === CHANGE).map(({ token, body }) => ({ token, body }));

test('the settings are read after the changes under way have ended', async () => {
  const slow = service.hold(CHANGE);
  const saving = user.patchPushNotificationsSettings({ vestingUnlockFromWatchlist: true });
  const reading = user.getSettingsPushNotifications();
  await slow.arrived;
  slow.letGo();
  await saving;
  expect(await reading).toMatchObject({ vestingUnlockFromWatchlist: true });
});

test('a change whose reply is lost with the connection is sent again, before any later one', async () => {
  const { token } = store.getState().user;
  jest.spyOn(reachability, 'isOnline').mockResolvedValueOnce(false);
  service.loseReply(CHANGE);
  user.patchPushNotificationsSettings({ hideSmallAssets: true });
  user.patchPushNotificationsSettings({ hideSmallAssets: false });
  const nextToken = await service.newUser();
  store.dispatch(actionSetUserToken(nextToken));
  await user.patchPushNotificationsSettings({ hideSmallAssets: true });
  expect(sentChanges()).toEqual([
    { token, body: { hideSmallAssets: true } },
    { token, body: { hideSmallAssets: true } },
    { token, body: { hideSmallAssets: false } },
    { token: nextToken, body: { hideSmallAssets: true } },
  ]);
});
