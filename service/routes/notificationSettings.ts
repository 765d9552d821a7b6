import { Hono } from 'hono';

import type { TUserNotificationSettings } from '@/core/records';

import { type Body, failure, readBody, signedIn } from './requests';

const defaults: TUserNotificationSettings = {
  enableTransactionNotifications: false,
  transactionNotificationsRingtone: 'default',
  userLng: 'en',
  verifyTokensInTransactions: false,
  vestingUnlockFromWatchlist: false,
  hideSmallAssets: false,
  walletIds: [],
};

/** The settings with those fields of the body that fit them. */
function withChanges(settings: TUserNotificationSettings, changes: Body): TUserNotificationSettings {
  const flag = (name: keyof TUserNotificationSettings & string, current: boolean) =>
    typeof changes[name] === 'boolean' ? changes[name] : current;
  const text = (name: keyof TUserNotificationSettings & string, current: string) =>
    typeof changes[name] === 'string' ? changes[name].slice(0, 100) : current;
  return {
    enableTransactionNotifications: flag(
      'enableTransactionNotifications',
      settings.enableTransactionNotifications,
    ),
    transactionNotificationsRingtone: text(
      'transactionNotificationsRingtone',
      settings.transactionNotificationsRingtone,
    ),
    userLng: text('userLng', settings.userLng),
    verifyTokensInTransactions: flag('verifyTokensInTransactions', settings.verifyTokensInTransactions),
    vestingUnlockFromWatchlist: flag('vestingUnlockFromWatchlist', settings.vestingUnlockFromWatchlist),
    hideSmallAssets: flag('hideSmallAssets', settings.hideSmallAssets),
    walletIds: Array.isArray(changes.walletIds)
      ? changes.walletIds.filter((id) => typeof id === 'number')
      : settings.walletIds,
  };
}

/** People who never changed their settings have none yet; the app then shows its defaults. */
const notYet = () => failure(404, 'No settings yet');

export const notificationSettingsRoutes = new Hono()
  .get('/v0/user/settings/notifications', signedIn, (c) => {
    const { notifications } = c.get('account');
    if (!notifications) throw notYet();
    return c.json(notifications);
  })
  .patch('/v0/user/settings/notifications', signedIn, async (c) => {
    const account = c.get('account');
    account.notifications = withChanges(account.notifications ?? defaults, await readBody(c.req));
    return c.json(account.notifications);
  })
  .get('/v0/user/settings/notifications/gamification', signedIn, (c) => {
    const { wantsDailyReminder } = c.get('account');
    if (wantsDailyReminder === undefined) throw notYet();
    return c.json({ enableNotifyDaily: wantsDailyReminder });
  })
  .put('/v0/user/settings/notifications/gamification', signedIn, async (c) => {
    const wantsReminder = (await readBody(c.req)).enableNotifyDaily === true;
    c.get('account').wantsDailyReminder = wantsReminder;
    return c.json({ enableNotifyDaily: wantsReminder });
  });
