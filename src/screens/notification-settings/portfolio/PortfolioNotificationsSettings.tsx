import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';

import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioTrackerList, useGetRPortfolioTrackerWalletsSortedByAvailable } from '@/core/store';
import { useLocale } from '@/i18n';

import { NotificationsPage } from '../NotificationsPage';
import { LinkRow, SwitchRow } from '../SettingRow';
import { useSettingsCopy } from '../useSettingsCopy';
import { findAlertSoundByIosUrl } from './alertSounds';

/** Notices of transactions of the tracked wallets. */
export function PortfolioNotificationsSettings() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const userController = useController(UserController);
  const portfolioController = useController(PortfolioController);
  const { onSubmit } = useRoute<RouteProp<RouteParams, 'NOTIFICATION_SETTINGS__PORTFOLIO_TRACKER'>>().params;
  const portfolios = useGetRPortfolioTrackerList();
  const available = useGetRPortfolioTrackerWalletsSortedByAvailable().available.map(({ id }) => id);
  /** Wallets may have gone, or may no longer be watched. */
  const keepAvailable = (walletIds: number[] | undefined) =>
    walletIds?.filter((id) => available.includes(id));

  const { settings, change } = useSettingsCopy(
    async () => {
      if (!portfolios) await portfolioController.getPortfolioAll();
      return userController.getSettingsPushNotifications();
    },
    (_, { walletIds, ...changes }) =>
      onSubmit(walletIds ? { ...changes, walletIds: keepAvailable(walletIds) } : changes),
  );
  // Without the wallets nobody can tell which of them are watched.
  const known = portfolios ? settings : { ...settings, data: undefined, isFailed: !settings.isLoading };

  return (
    <NotificationsPage description={t('enable_transaction_alerts_for_wallets_from_web3')} settings={known}>
      {({ enableTransactionNotifications: isOn, transactionNotificationsRingtone: ringtone, ...record }) => {
        const walletIds = keepAvailable(record.walletIds);
        const hasAll = walletIds?.length && walletIds.length === available.length;
        const sound = findAlertSoundByIosUrl(ringtone);
        return (
          <>
            <SwitchRow
              title={t('transaction_alerts')}
              value={isOn}
              onChange={(isWanted) =>
                change({ enableTransactionNotifications: isWanted, walletIds: isWanted ? available : [] })
              }
            />
            {isOn && (
              <Animated.View entering={FadeInUp.duration(200)} exiting={FadeOutUp.duration(200)}>
                <SwitchRow
                  title={t('disable_unknown_tokens')}
                  value={record.verifyTokensInTransactions}
                  onChange={(isWanted) => change({ verifyTokensInTransactions: isWanted })}
                />
                <SwitchRow
                  title={t('disable_txs_below_01')}
                  value={record.hideSmallAssets}
                  onChange={(isWanted) => change({ hideSmallAssets: isWanted })}
                />
                <LinkRow
                  title={t('wallets')}
                  value={hasAll ? t('all_wallets') : walletIds && String(walletIds.length)}
                  onPress={() =>
                    navigation.navigate(RouteNames.NOTIFICATION_SETTINGS__PORTFOLIO_WALLETS, {
                      selectedWallets: walletIds ?? [],
                      onSubmit: (selected) => change({ walletIds: selected }),
                    })
                  }
                />
                <LinkRow
                  title={t('sound')}
                  value={sound ? sound.name.replace('Sound', t('sound')) : t('sound_default')}
                  onPress={() =>
                    navigation.navigate(RouteNames.NOTIFICATION_SETTINGS__SELECT_SOUND, {
                      selectedSound: ringtone || undefined,
                      onSubmit: (file) => change({ transactionNotificationsRingtone: file }),
                    })
                  }
                />
              </Animated.View>
            )}
          </>
        );
      }}
    </NotificationsPage>
  );
}
