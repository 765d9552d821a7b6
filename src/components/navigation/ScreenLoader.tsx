import { useNavigation, useRoute, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { Suspense, useEffect, useEffectEvent, type PropsWithChildren } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { CoinHeader } from '@/components/coins/CoinHeader';
import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { ErrorBoundary } from '@/components/layout/ErrorBoundary';
import { Header } from '@/components/layout/Header';
import { KeyboardRoom } from '@/components/layout/KeyboardRoom';
import { PageHead } from '@/components/layout/PageHead';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import type { NestedRoute, Pressed } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useForgetUnused } from '@/hooks/answersInUse';
import { useAskAgain } from '@/hooks/useAskAgain';
import { useWords } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { uncoverings } from '@/platform/uncoverings';
import { StyleGuide } from '@/theme';

import { DoubleTapShield } from './DoubleTapShield';
import { MissingCode } from './lazyScreen';

/** The layout of every screen: it holds the place of code that is on its way, and keeps a failure to the one screen. */
export function ScreenLoader({ children }: PropsWithChildren) {
  return (
    <ErrorBoundary face={(error, retry) => <FailedScreen error={error} onRetry={retry} />}>
      <KeyboardRoom>
        <Suspense fallback={<ComingScreen />}>{children}</Suspense>
      </KeyboardRoom>
      <Shields />
    </ErrorBoundary>
  );
}

/** When a double tap opens or closes a screen, its second tap would hit whatever then lies under the finger. */
function Shields() {
  const navigation = useNavigation<Navigation>();
  useEffect(() => navigation.addListener('beforeRemove', () => uncoverings.notify()), [navigation]);
  return isAboveAnother(navigation) && <DoubleTapShield />;
}

type Navigation = NavigationProp<ParamListBase>;

/**
 * Over a slow connection the code of a screen takes seconds, so there is already a way back. What was pressed is named
 * at once, in the very place that it has on its page.
 */
function ComingScreen() {
  const canLeave = isAboveAnother(useNavigation<Navigation>());
  const { name, params } = useRoute();
  const pressed = findPressed(params);
  const picture = pressed && readCoinIcon(pressed);
  const isCoin = name === RouteNames.COIN_DETAIL_STACK;

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        {pressed && isCoin ? (
          <CoinHeader coin={pressed} picture={picture} isComing />
        ) : (
          canLeave && <Header left={{ goBack: true }} />
        )}
        {pressed && !isCoin && <PageHead name={pressed.name} picture={picture} isComing />}
        <ActivityIndicatorComponent wrapper={{ style: StyleGuide.commonStyles.fl1 }} />
      </SafeAreaView>
    </ScreenContainer>
  );
}

/** The pages of coins, funds and launchpads are opened with what was pressed, in the parameters of their stack. */
function findPressed(stackParams: NestedRoute | undefined): Pressed | undefined {
  const params: { pressed?: Pressed } = stackParams?.params ?? {};
  return params.pressed;
}

/** A screen whose code is missing closes again, if there is one below. Any other stays, with its way back. */
function FailedScreen({ error, onRetry }: { error: Error; onRetry: () => void }) {
  const navigation = useNavigation<Navigation>();
  const forgetUnused = useForgetUnused();
  const words = useWords();
  const canLeave = isAboveAnother(navigation);
  const isMissing = error instanceof MissingCode;
  const isLeaving = canLeave && isMissing;
  useAskAgain(isMissing && !canLeave, onRetry);

  const leave = useEffectEvent(() => {
    if (!isLeaving) return;
    navigation.goBack();
    showAlert(words.error, words.partIsMissing);
  });
  useEffect(() => leave(), []);

  // What can't be drawn may come from a reply that is kept: it would fail again, even on a screen that is opened anew.
  const retryWithNewData = () => {
    forgetUnused();
    return onRetry();
  };

  if (isLeaving) return <ScreenContainer />;
  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        {canLeave && <Header left={{ goBack: true }} />}
        <NotLoaded onRetry={isMissing ? onRetry : retryWithNewData} />
      </SafeAreaView>
    </ScreenContainer>
  );
}

/** Between tabs there is no way back: "Back" would turn to another tab. */
function isAboveAnother(navigation: Navigation | undefined): boolean {
  if (!navigation) return false;
  const { type, index } = navigation.getState();
  return type === 'stack' && (index > 0 || isAboveAnother(navigation.getParent()));
}
