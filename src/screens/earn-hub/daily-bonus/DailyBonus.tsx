import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { Faces } from '@/components/loaded/Faces';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { useLocale } from '@/i18n';

import { readChain } from './bonusRules';
import { CustomSliderCaptcha } from './CustomSliderCaptcha';
import { DailyBonusItems } from './DailyBonusItems';
import { CooldownPill, DailyPill } from './DailyPill';
import type { useDailyClaim } from './useDailyClaim';

interface DailyBonusProps {
  daily: ReturnType<typeof useDailyClaim>;
  /** The balance is on its way, and with it whether there is anything to claim. */
  isWaiting: boolean;
  onCredited: () => void;
  onRetry: () => void;
}

/** The seven days of a chain of claims, and the way to the bonus of today. */
export function DailyBonus({ daily, isWaiting, onCredited, onRetry }: DailyBonusProps) {
  const { t } = useLocale();
  const { bonus, isFailed } = daily;
  const rewards = bonus?.rewards ?? [];

  return (
    <View>
      <SectionTitle text={t('daily_bonus')} />
      <Faces
        of={{
          data: rewards,
          isLoading: !bonus && !isFailed,
          isFailed,
          isRefreshing: false,
          refresh: onRetry,
        }}
        skeleton={<ActivityIndicatorComponent wrapper={{ style: styles.loading }} />}
        isPart
      >
        {() => (
          <>
            <DailyBonusItems rewards={rewards} day={readChain(bonus).day} />
            <View style={styles.claim}>
              {!isWaiting && <ClaimArea daily={daily} onCredited={onCredited} />}
            </View>
          </>
        )}
      </Faces>
    </View>
  );
}

function ClaimArea({ daily, onCredited }: Pick<DailyBonusProps, 'daily' | 'onCredited'>) {
  const { t } = useLocale();
  const isSignedIn = Boolean(useRUserToken());
  const { claim, bonus, cooldown, isAbleToCollect } = daily;

  if (!isSignedIn) return <DailyTaskSignupButton />;
  // Another cooldown counts anew.
  if (cooldown) return <CooldownPill key={cooldown.until} cooldown={cooldown} onReset={claim.endCooldown} />;
  if (isAbleToCollect) {
    return (
      <CustomSliderCaptcha
        dailyChallenge={daily.dailyChallenge}
        isLoadingChallenge={daily.isLoadingChallenge}
        isLoadingSendDailyBonus={daily.isLoadingSendDailyBonus}
        onSendDailyBonus={(answer) => claim.send(answer, onCredited)}
        onPictureLost={claim.dropChallenge}
        onRetry={claim.loadChallenge}
      />
    );
  }
  const spaceships = readChain(bonus).claimedReward;
  return <DailyPill text={t('$spaceships_successfully_claimed', { spaceships })} />;
}

function DailyTaskSignupButton() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const signIn = () => {
    analyticsLogEvent(EnumAnalyticsEventType.GAMIFICATION_SIGN_IN_CLICK);
    navigation.navigate(RouteNames.AUTH_STACK, { screen: RouteNames.AUTH__SIGN_IN });
  };
  return <Button type="blue" text={t('btn.sign_up_to_get_spaceships')} onPress={signIn} />;
}

const styles = StyleSheet.create({
  loading: { height: 112 },
  claim: { minHeight: 48, marginTop: 16, marginBottom: 32, justifyContent: 'center' },
});
