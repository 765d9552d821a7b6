import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { HeaderButtonProps } from '@/components/controls/HeaderButton';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { EndlessList } from '@/components/lists/EndlessList';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { Faces } from '@/components/loaded/Faces';
import { NothingYet } from '@/components/loaded/NothingYet';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { PriceAlertController } from '@/controllers/PriceAlertController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { TPriceAlert } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { groupAlerts, type AlertGroup } from './groupAlerts';
import { PriceAlertPreview } from './PriceAlertPreview';
import { PriceAlertUnAuth } from './PriceAlertUnAuth';
import { useAskToDelete } from './useAskToDelete';
import { usePriceAlerts } from './usePriceAlerts';

/** The user's alerts by coin, or an invitation to sign in. */
export function PriceAlerts() {
  const isSignedIn = Boolean(useRUserToken());
  return isSignedIn ? <AlertList /> : <PriceAlertUnAuth />;
}

function AlertList() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const alerts = usePriceAlerts();
  const groups = alerts.data && groupAlerts(alerts.data);

  const add = () => {
    analyticsLogEvent(EnumAnalyticsEventType.PRICE_ALERT_LIST_SCREEN_BELL_CLICK);
    navigation.navigate(RouteNames.PRICE_ALERT_CREATE_STACK, {
      screen: RouteNames.PRICE_ALERT_CREATE__SELECT_COIN,
    });
  };
  const addButton: HeaderButtonProps = { source: 'plus', label: t('addAlert'), isMain: true, onPress: add };
  const settingsButton: HeaderButtonProps = {
    source: 'settings',
    onPress: () => navigation.navigate(RouteNames.NOTIFICATION_SETTINGS_STACK),
  };
  const refreshControl = <RefreshControlComponent refreshing={false} onRefresh={alerts.refresh} />;

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{ goBack: true, title: t('header.title') }}
          right={{
            btns: groups?.length ? [addButton, settingsButton] : [settingsButton],
          }}
        />
        <Faces
          of={{ ...alerts, data: groups }}
          skeleton={<ActivityIndicatorComponent wrapper={{ style: StyleGuide.commonStyles.fl1 }} />}
          nothing={
            <ScrollView contentContainerStyle={styles.nothing} refreshControl={refreshControl}>
              <View>
                <NothingYet
                  picture="alerts_empty"
                  title={t('you_dont_have_alerts')}
                  text={t('click_button_below_to_add_alert')}
                  button={t('addAlert')}
                  onPress={add}
                />
              </View>
            </ScrollView>
          }
        >
          {(shown) => (
            <EndlessList
              of={{ ...alerts, data: shown }}
              keyOf={({ coinKey }) => coinKey}
              renderItem={(group) => <CoinAlerts group={group} />}
              nothing={<></>}
              footer={<BottomSafeArea />}
            />
          )}
        </Faces>
      </SafeAreaView>
    </ScreenContainer>
  );
}

/** The card of a coin. */
function CoinAlerts({ group: { data } }: { group: AlertGroup }) {
  const navigation = useNavigation();
  const priceAlertController = useController(PriceAlertController);
  const askToDelete = useAskToDelete();
  const styles = useThemeStyles(createStyles);
  const coin = data[0]?.coin;

  return (
    <View style={styles.group}>
      <View style={styles.coin}>
        <RoundPicture uri={coin?.image?.x60} size={24} name={coin?.fullName} />
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main" accessibilityRole="header">
          {coin?.fullName}
        </Typography>
      </View>
      <View style={styles.card}>
        <View style={styles.alerts}>
          {data.map((alert, index) => (
            <PriceAlertPreview
              key={alert.id}
              data={alert}
              index={index}
              onPress={() =>
                navigation.navigate(RouteNames.PRICE_ALERT_CREATE_STACK, {
                  screen: RouteNames.PRICE_ALERT_CREATE__CREATING,
                  params: { key: alert.coinKey, data: toEdit(alert) },
                })
              }
              onToggleIsActive={(id, isActive) => priceAlertController.patchPriceAlert(id, { isActive })}
              onDelete={askToDelete}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

/** What the form takes of an alert. */
const toEdit = ({
  coin: _coin,
  isActive: _isActive,
  createdAt: _createdAt,
  conditionDesc: _conditionDesc,
  ...alert
}: TPriceAlert) => ({ ...alert, value2: alert.value2 || null });

const createStyles = ({ isDark, card }: Colors) =>
  StyleSheet.create({
    nothing: { flexGrow: 1, justifyContent: 'center' },
    group: { gap: 8, paddingTop: 16, paddingHorizontal: 16 },
    coin: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    card: { borderRadius: 12, backgroundColor: card, ...StyleGuide.shadow(isDark) },
    // Within the card: an iPhone would cut off the card's own shadow, too.
    alerts: { borderRadius: 12, overflow: 'hidden' },
  });
