import { useRoute, type RouteProp } from '@react-navigation/native';

import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import type { RouteParams } from '@/core/routeParams';
import { useLocale } from '@/i18n';

import { NotificationsPage } from './NotificationsPage';
import { SwitchRow } from './SettingRow';
import { useSettingsCopy } from './useSettingsCopy';

/** The reminder to claim the daily reward. */
export function EarnHubNotificationsSettings() {
  const { t } = useLocale();
  const userController = useController(UserController);
  const { onSubmit } = useRoute<RouteProp<RouteParams, 'NOTIFICATION_SETTINGS__EARN_HUB'>>().params;
  const { settings, change } = useSettingsCopy(
    () => userController.getGamificationSettingsPushNotifications(),
    onSubmit,
  );

  return (
    <NotificationsPage description={t('enable_spaceship_claiming_notifications')} settings={settings}>
      {({ enableNotifyDaily }) => (
        <SwitchRow
          title={t('daily_rewards')}
          value={enableNotifyDaily}
          onChange={(isOn) => change({ enableNotifyDaily: isOn })}
        />
      )}
    </NotificationsPage>
  );
}
