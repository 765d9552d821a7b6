import { createAndroidNotificationChannel } from '@/controllers/notificationChannels';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import type { TGamificationNotificationSettings, TUserNotificationSettings } from '@/core/records';
import { isAndroid } from '@/platform/device';

import { useBusyFlag } from './useBusyFlag';

type Settings = Partial<TUserNotificationSettings>;

/**
 * Sends the notification settings that a form hands back when it closes. The flags mark the control that opened it.
 * A failure ends here: the controller has shown it.
 */
export function usePushNotifications() {
  const userController = useController(UserController);
  const portfolio = useBusyFlag();
  const watchlist = useBusyFlag();
  const gamification = useBusyFlag();

  return {
    isLoadingPortfolio: portfolio.isBusy,
    isLoadingWatchlist: watchlist.isBusy,
    isLoadingGamification: gamification.isBusy,
    onSubmitPortfolioNotifications: (changes: Settings) =>
      portfolio.run(async () => {
        // Only these: another page, or another phone, may have changed the rest since the form was opened.
        const saved = await userController.patchPushNotificationsSettings(changes);
        const { transactionNotificationsRingtone: ringtone } = { ...changes, ...saved };
        if (isAndroid && ringtone) {
          await createAndroidNotificationChannel(ringtone, 'Portfolio Tracker Transactions');
        }
      }),
    onSubmitWatchlistNotifications: (settings: Settings) =>
      watchlist.run(() => userController.patchPushNotificationsSettings(settings)),
    onSubmitGamificationNotifications: (settings: TGamificationNotificationSettings) =>
      gamification.run(() => userController.putGamificationSettingsPushNotifications(settings)),
  };
}
