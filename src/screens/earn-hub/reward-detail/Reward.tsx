import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { Photo } from '@/components/pictures/Photo';
import { Picture } from '@/components/pictures/Picture';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import type { RewardTicketStatus } from '@/core/enums';
import type { RouteParams } from '@/core/routeParams';
import { useNow } from '@/hooks/useNow';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { Balance } from '../Balance';
import { useBalance } from '../useBalance';
import { useHeaderInsets } from '../useHeaderInsets';
import { CheckRewardInfo } from './CheckRewardInfo';
import { RewardDetails } from './RewardDetails';
import { codesOf, getIsHideTicket, getRewardStatus, isFirstCome } from './rewardFacts';
import { RewardTimer } from './RewardTimer';
import { useReward } from './useReward';

/** A reward that somebody has taken, with its codes or its ticket. */
export default function Reward() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { height } = useWindowDimensions();
  const { safeAreaTop, headerHeight } = useHeaderInsets();
  const { params } = useRoute<RouteProp<RouteParams, 'EARN_HUB__REWARD_DETAIL'>>();
  const { reward, holding, isLoading, refresh } = useReward(params.reward);
  const balance = useBalance();
  const now = useNow('minute');
  const isInFront = useIsFocused();
  const sheet = useRef<SheetHandle>(null);

  const loadBalance = useEffectEvent(balance.load);
  useEffect(() => void loadBalance(), []);
  const pull = () => {
    balance.load();
    refresh();
  };

  const { image, endTime } = reward;
  const codes = codesOf(reward);
  const status = getRewardStatus(reward);

  return (
    <ScreenContainer>
      {isInFront && <StatusBar barStyle="light-content" />}
      <View style={[styles.top, { minHeight: height * 0.3, paddingTop: safeAreaTop + headerHeight }]}>
        <Photo source={image} style={StyleSheet.absoluteFill} />
        <LinearGradient
          colors={[StyleGuide.palette.black40, StyleGuide.palette.black50]}
          style={StyleSheet.absoluteFill}
        />
        {endTime ? <RewardTimer time={endTime} isLoading={isLoading} /> : null}
      </View>
      <Header
        left={{ goBack: true, title: t('header.title'), goBackIconStyle: styles.onPicture }}
        containerStyle={[styles.header, { top: safeAreaTop }]}
        titleStyle={styles.title}
      />

      <ScrollView
        style={styles.panel}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControlComponent refreshing={false} onRefresh={pull} />}
      >
        <Balance {...balance} />
        <RewardDetails reward={reward} isLoading={isLoading} />
        {holding.isFailed && !holding.data ? (
          <NotLoaded onRetry={holding.refresh} isPart />
        ) : (
          <>
            {isFirstCome(reward) && <ActivityIndicatorComponent isVisible={holding.isLoading} />}
            {isFirstCome(reward) && codes.length > 0 && (
              <Button type="blue" text={t('btn.check_reward')} onPress={() => sheet.current?.present()} />
            )}
            {status && !getIsHideTicket(reward, now) && <Ticket status={status} />}
          </>
        )}
        <BottomSafeArea />
      </ScrollView>

      <BottomSheetModalCustom
        forwardRef={sheet}
        title={t('BOTTOM_SHEET.title')}
        renderContent={() => <CheckRewardInfo codes={codes} />}
      />
    </ScreenContainer>
  );
}

/** How the raffle stands for its owner. */
function Ticket({ status }: { status: RewardTicketStatus }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();

  return (
    <View style={styles.ticket}>
      <Picture
        name={styles.isDark ? 'ticket_dark' : 'ticket_light'}
        style={StyleSheet.absoluteFill}
        contentFit="fill"
      />
      <Typography type={TypographyTypes.SEMIBOLD16} tone="main" style={styles.ticketText}>
        {t(`ticket_statuses.${status}`)}
      </Typography>
    </View>
  );
}

const createStyles = ({ isDark, background }: Colors) => {
  const light = StyleGuide.palette.Darkmood_Content_primary;
  return {
    isDark,
    ...StyleSheet.create({
      top: {
        alignItems: 'center',
        justifyContent: 'flex-end',
        paddingBottom: 40,
        // Under the light words where the picture is missing.
        backgroundColor: '#122038',
      },
      header: { position: 'absolute' },
      onPicture: { tintColor: light },
      title: { color: light },
      panel: {
        flex: 1,
        marginTop: -20,
        borderTopLeftRadius: 20,
        borderTopRightRadius: 20,
        backgroundColor: background,
      },
      content: { paddingTop: 20, paddingHorizontal: 16 },
      ticket: { minHeight: 150, alignItems: 'center', justifyContent: 'center', paddingVertical: 20 },
      // Clear of the perforated ends.
      ticketText: { maxWidth: '56%', textAlign: 'center' },
    }),
  };
};
