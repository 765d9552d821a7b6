import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { HeaderButtonProps } from '@/components/controls/HeaderButton';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { Table } from '@/components/lists/Table';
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
            <Table
              of={{ ...alerts, data: shown.flatMap(toRows) }}
              renderRow={(row) => <AlertRow {...row} />}
              keyOf={({ alert }) => alert.id}
              inset={0}
              toolbar={<View style={styles.head} />}
              footer={<BottomSafeArea />}
            />
          )}
        </Faces>
      </SafeAreaView>
    </ScreenContainer>
  );
}

/** A coin may have hundreds of alerts, so each is a row of the list; together they look like one card. */
type Row = { alert: TPriceAlert; index: number; isLast: boolean };

const toRows = ({ data }: AlertGroup): Row[] =>
  data.map((alert, index) => ({ alert, index, isLast: index === data.length - 1 }));

function AlertRow({ alert, index, isLast }: Row) {
  const navigation = useNavigation();
  const priceAlertController = useController(PriceAlertController);
  const askToDelete = useAskToDelete();
  const styles = useThemeStyles(createStyles);
  const isFirst = index === 0;
  const { coin } = alert;

  return (
    <>
      {isFirst && (
        <View style={styles.coin}>
          <RoundPicture uri={coin?.image?.x60} size={24} name={coin?.fullName} />
          <Typography type={TypographyTypes.SEMIBOLD16} tone="main" accessibilityRole="header">
            {coin?.fullName}
          </Typography>
        </View>
      )}
      <View style={[styles.row, isFirst && styles.firstRow, isLast && styles.lastRow]}>
        <View
          style={[
            styles.card,
            isFirst ? styles.top : styles.goesUp,
            isLast ? styles.bottom : styles.goesDown,
          ]}
        >
          <View style={[styles.alert, isFirst && styles.top, isLast && styles.bottom]}>
            <PriceAlertPreview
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
          </View>
        </View>
      </View>
    </>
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

/** The shadow is no longer than this. */
const SHADOW = 16;

const createStyles = ({ isDark, card }: Colors) =>
  StyleSheet.create({
    head: { height: 16 },
    nothing: { flexGrow: 1, justifyContent: 'center' },
    coin: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
    // Cuts off what each row's card has above and below, so that the shadow goes on at the sides only.
    row: { paddingHorizontal: 16, overflow: 'hidden' },
    firstRow: { paddingTop: 8 },
    lastRow: { paddingBottom: SHADOW },
    card: { backgroundColor: card, ...StyleGuide.shadow(isDark) },
    goesUp: { marginTop: -SHADOW, paddingTop: SHADOW },
    goesDown: { marginBottom: -SHADOW, paddingBottom: SHADOW },
    // Within the card: an iPhone would cut off the card's own shadow, too.
    alert: { overflow: 'hidden' },
    top: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
    bottom: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  });
