import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { AuthBlock } from '@/components/layout/AuthBlock';
import { FormPage } from '@/components/layout/FormPage';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { usePushNotifications } from '@/hooks/usePushNotifications';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { NotificationSettingsItem } from './NotificationSettingsItem';

/** The kinds of notifications. What a page behind a row hands back on closing is saved here. */
export function NotificationSettings() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const isSignedIn = Boolean(useRUserToken());
  const saving = usePushNotifications();

  return (
    <FormPage title={t('header.title')}>
      <View style={styles.column}>
        {!isSignedIn && <AuthBlock />}
        <Typography type={TypographyTypes.REGULAR15} tone="quiet">
          {t('select_notification_option')}
        </Typography>
        {isSignedIn && (
          <>
            <NotificationSettingsItem
              icon="tab_portfolio"
              name="portfolio_notifications"
              isLoading={saving.isLoadingPortfolio}
              onPress={() =>
                navigation.navigate(RouteNames.NOTIFICATION_SETTINGS__PORTFOLIO_TRACKER, {
                  onSubmit: saving.onSubmitPortfolioNotifications,
                })
              }
            />
            <NotificationSettingsItem
              icon="tab_earn"
              name="earn_hub_notifications"
              isLoading={saving.isLoadingGamification}
              onPress={() =>
                navigation.navigate(RouteNames.NOTIFICATION_SETTINGS__EARN_HUB, {
                  onSubmit: saving.onSubmitGamificationNotifications,
                })
              }
            />
          </>
        )}
        <NotificationSettingsItem
          icon="market_chart"
          name="market_notifications"
          onPress={() => navigation.navigate(RouteNames.NOTIFICATION_SETTINGS__MARKET)}
        />
        {isSignedIn && (
          <NotificationSettingsItem
            icon="notification_star"
            name="watchlist_notifications"
            isLoading={saving.isLoadingWatchlist}
            onPress={() =>
              navigation.navigate(RouteNames.NOTIFICATION_SETTINGS__WATCHLIST, {
                onSubmit: saving.onSubmitWatchlistNotifications,
              })
            }
          />
        )}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
