import { actionSetUserToken, reset, store } from '@/core/store';

import { Container } from './container';
import { startLocalService } from './testing/localService';
import { UserController } from './UserController';

test('the settings are read after the changes under way have ended', async () => {
  const service = await startLocalService();
  store.dispatch(reset());
  store.dispatch(actionSetUserToken(await service.newUser()));
  const user = new Container().get(UserController);

  const slow = service.hold('PATCH v0/user/settings/notifications');
  const saving = user.patchPushNotificationsSettings({ vestingUnlockFromWatchlist: true });
  const reading = user.getSettingsPushNotifications();
  await slow.arrived;
  slow.letGo();
  await saving;
  expect(await reading).toMatchObject({ vestingUnlockFromWatchlist: true });
  await service.close();
});
