import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';

import { SwitchStyled } from '@/components/controls/SwitchStyled';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { EndlessList } from '@/components/lists/EndlessList';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { EnumFilterButton } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { useRRocketBalance, useRUserToken } from '@/core/store';
import { ListPlaceContext } from '@/hooks/listPlace';
import { useAskAgain } from '@/hooks/useAskAgain';
import { useCallbackFromBackgroundAppStateAndFocusEffectWithTimer } from '@/hooks/useCallbackFromBackgroundAppStateAndFocusEffectWithTimer';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { Balance } from '../Balance';
import { readChain } from '../daily-bonus/bonusRules';
import { CollectedAlert } from '../daily-bonus/CollectedAlert';
import { DailyBonus } from '../daily-bonus/DailyBonus';
import { useDailyClaim } from '../daily-bonus/useDailyClaim';
import { InfoText } from '../rewards/InfoText';
import { RewardItem } from '../rewards/RewardItem';
import { RewardItemSkeleton } from '../rewards/RewardItemSkeleton';
import { useShop } from '../rewards/useShop';
import { useBalance } from '../useBalance';
import { useHeaderInsets } from '../useHeaderInsets';
import { MainImage } from './MainImage';
import { Timer } from './Timer';
import { useRewardsAnimation } from './useRewardsAnimation';

/** Another person has another bonus, other attempts and another cooldown. */
export const Earn = () => <EarnPage key={useRUserToken()} />;

/** The bonus of the day and what the points buy, on one page. */
function EarnPage() {
  const navigation = useNavigation();
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { height } = useWindowDimensions();
  const { totalHeaderHeight } = useHeaderInsets();
  const isSignedIn = Boolean(useRUserToken());
  const hasPoints = useRRocketBalance() > 0;
  const [showOnlyAvailable, setShowOnlyAvailable] = useState(false);
  const { rows, reload } = useShop(showOnlyAvailable ? EnumFilterButton.available : EnumFilterButton.all);
  const balance = useBalance();
  const daily = useDailyClaim();
  const sheet = useRef<SheetHandle>(null);

  const imageHeight = Math.max(height / 2, 350);
  const place = useSharedValue(0);
  const animations = useRewardsAnimation(place, imageHeight);

  const refreshDay = () => {
    balance.load();
    daily.claim.refresh();
  };
  useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({
    callback: () => {
      refreshDay();
      reload();
    },
    time: SAME_RETURN_MS,
  });
  const pull = async () => {
    refreshDay();
    await rows.refresh();
  };
  // Mostly all parts fail together: then one message speaks for them, and one tap brings them all.
  const isShopMissing = rows.isFailed && !rows.data?.length;
  const retry = () => {
    refreshDay();
    if (rows.isFailed) reload();
  };
  useAskAgain(balance.isFailed || daily.isFailed, refreshDay);

  const { todayReward, claimedReward } = readChain(daily.bonus);
  const isWaiting = balance.isLoading && !hasPoints;

  const header = (
    <>
      <MainImage height={imageHeight} animations={animations}>
        {isSignedIn && daily.bonus && !daily.isAbleToCollect && (
          <Timer reward={isWaiting ? 0 : todayReward} />
        )}
      </MainImage>
      <View style={styles.panel}>
        <ActivityIndicatorComponent isVisible={rows.isRefreshing} wrapper={{ style: styles.refreshing }} />
        {isSignedIn && !(isShopMissing && balance.isFailed && !hasPoints) && (
          <Balance {...balance} load={retry} />
        )}
        {!(isShopMissing && daily.isFailed && !daily.bonus) && (
          <DailyBonus
            daily={daily}
            isWaiting={isWaiting}
            // Whoever has gone elsewhere meanwhile reads it here when they come back. Their points count at once.
            onCredited={() => (navigation.isFocused() ? sheet.current?.present() : balance.load())}
            onRetry={retry}
          />
        )}
        <RewardsEarnFilter
          showOnlyAvailable={showOnlyAvailable}
          onToggleShowOnlyAvailable={() => setShowOnlyAvailable((isOn) => !isOn)}
        />
      </View>
    </>
  );

  return (
    <ScreenContainer>
      <ListPlaceContext value={place}>
        <EndlessList
          // The page has a spinner of its own, where the picture doesn't cover it.
          of={{ ...rows, isRefreshing: false, refresh: pull }}
          keyOf={({ id }) => String(id)}
          renderItem={(item) => <RewardItem item={item} screen={RouteNames.EARN_HUB__TAB_EARN} />}
          placeholder={<RewardItemSkeleton />}
          header={header}
          nothing={
            <View style={styles.nothing}>
              <InfoText
                t={t}
                description={t(
                  showOnlyAvailable
                    ? 'empty_available_rewards_description'
                    : 'empty_active_rewards_description',
                )}
              />
            </View>
          }
        />
      </ListPlaceContext>
      <Animated.View
        style={[styles.headerLayer, { height: totalHeaderHeight }, animations.flatListWrapperAnimation]}
      />
      <BottomSheetModalCustom
        forwardRef={sheet}
        title={t('reward')}
        renderContent={() => <CollectedAlert reward={claimedReward} nextReward={todayReward} />}
        onDismiss={balance.load}
      />
    </ScreenContainer>
  );
}

interface RewardsEarnFilterProps {
  showOnlyAvailable: boolean;
  onToggleShowOnlyAvailable: () => void;
}

function RewardsEarnFilter({ showOnlyAvailable, onToggleShowOnlyAvailable }: RewardsEarnFilterProps) {
  const { t } = useLocale();
  const isSignedIn = Boolean(useRUserToken());

  return (
    <SectionTitle text={t('rewards')} style={filter.row}>
      {isSignedIn && (
        <View style={filter.choice}>
          <Typography type={TypographyTypes.REGULAR14} tone="quiet" style={filter.label}>
            {t('show_available')}
          </Typography>
          <SwitchStyled
            value={showOnlyAvailable}
            onChange={onToggleShowOnlyAvailable}
            aria-label={t('show_available')}
          />
        </View>
      )}
    </SectionTitle>
  );
}

/** A return to the tab is reported in more than one way. Reports within this time count as one. */
const SAME_RETURN_MS = 500;

/** How far the panel covers the picture, however little stands on it. */
const OVER_PICTURE = 100;

const filter = StyleSheet.create({
  row: { marginBottom: 0 },
  choice: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flexShrink: 1, textAlign: 'right' },
});

const createStyles = ({ background }: Colors) =>
  StyleSheet.create({
    panel: {
      marginTop: -OVER_PICTURE,
      minHeight: OVER_PICTURE,
      paddingTop: 22,
      paddingHorizontal: 15,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: background,
    },
    refreshing: { marginBottom: 16 },
    nothing: { marginTop: 30 },
    headerLayer: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      zIndex: 1,
      backgroundColor: background,
      pointerEvents: 'none',
    },
  });
