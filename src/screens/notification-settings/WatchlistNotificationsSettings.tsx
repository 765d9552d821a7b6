import { useRoute, type RouteProp } from '@react-navigation/native';

import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import type { RouteParams } from '@/core/routeParams';
import { useLocale } from '@/i18n';

import { NotificationsPage } from './NotificationsPage';
import { SwitchRow } from './SettingRow';
import { useSettingsCopy } from './useSettingsCopy';

/** Notices of unlocks of the watched coins. */
export function WatchlistNotificationsSettings() {
  const { t } = useLocale();
  const userController = useController(UserController);
  const { onSubmit } = useRoute<RouteProp<RouteParams, 'NOTIFICATION_SETTINGS__WATCHLIST'>>().params;
  const { settings, change } = useSettingsCopy(async () => {
    // The rest of the record belongs to other pages.
    const { vestingUnlockFromWatchlist } = await userController.getSettingsPushNotifications();
    return { vestingUnlockFromWatchlist: Boolean(vestingUnlockFromWatchlist) };
  }, onSubmit);

  return (
    <NotificationsPage description={t('token_unlock_notification_description')} settings={settings}>
      {({ vestingUnlockFromWatchlist }) => (
        <SwitchRow
          title={t('token_unlock_notification')}
          value={vestingUnlockFromWatchlist}
          onChange={(isOn) => change({ vestingUnlockFromWatchlist: isOn })}
        />
      )}
    </NotificationsPage>
  );
}
