import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { StyleGuide, useThemeStyles } from '@/theme';

import { BtnBack } from './BtnBack';
import { BtnSkip } from './BtnSkip';
import { createStyles } from './createStyles';
import { OnboardingHeaderDots } from './OnboardingHeaderDots';

interface OnboardingStepProps {
  /** The step's place in the whole run, the steps for signed-in users included. */
  current: number;
  /** What analytics call the step when it is skipped; without it there is nothing to skip to. */
  skipLabel?: string;
  footer: ReactNode;
  children: ReactNode;
}

/** The frame of every step after the welcome: the way back, the progress, and the way to the last step. */
export function OnboardingStep({ current, skipLabel, footer, children }: OnboardingStepProps) {
  const navigation = useNavigation();
  const { key } = useRoute();
  // `canGoBack` also counts the steps above, from which somebody may come back to this one.
  const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);
  const styles = useThemeStyles(createStyles);
  useGoBackLog();

  const skip = () => {
    analyticsLogEvent(EnumAnalyticsEventType.ONBOARDING_BTN_SKIP, [skipLabel]);
    navigation.navigate(RouteNames.ONBOARDING_SETTINGS);
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header
          left={{ render: isFirst ? undefined : () => <BtnBack /> }}
          center={{ render: () => <OnboardingHeaderDots current={current} /> }}
          right={skipLabel ? { render: () => <BtnSkip onPress={skip} /> } : undefined}
          containerStyle={frame.header}
        />
        <View style={StyleGuide.commonStyles.fl1}>{children}</View>
        <View style={styles.footer}>{footer}</View>
        <BottomSafeArea />
      </SafeAreaView>
    </ScreenContainer>
  );
}

function useGoBackLog() {
  const navigation = useNavigation();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        // The back gesture removes the step itself; everything else says what it does.
        const isGoingBack = action.type === 'GO_BACK' || action.type === 'POP';
        if (isGoingBack) analyticsLogEvent(EnumAnalyticsEventType.ONBOARDING_GO_BACK);
      }),
    [navigation],
  );
}

const frame = StyleSheet.create({ header: { marginTop: 8 } });
