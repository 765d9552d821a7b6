import { useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import type { RouteParams } from '@/core/routeParams';
import { useGoBack } from '@/hooks/useGoBack';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { OutsidePage } from './OutsidePage';
import { makeState, readAnswer, writeLoginAddress } from './xSignIn';

/** X's own page, on which the person says who they are. */
export function AuthWebViewTwitter() {
  const goBack = useGoBack();
  const { t } = useLocale();
  const { onSubmit } = useRoute<RouteProp<RouteParams, 'AUTH__WEBVIEW_TWITTER'>>().params;
  const [state] = useState(makeState);
  // A web view reports one page several times, and a second way back would also close the screen below.
  const isAnswered = useRef(false);

  const hear = (address: string) => {
    const answer = readAnswer(address, state);
    if (!answer || isAnswered.current) return;
    isAnswered.current = true;
    if (answer !== 'refused') onSubmit(answer.code);
    goBack();
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top', 'bottom']} style={StyleGuide.commonStyles.fl1}>
        <Header
          isModal
          center={{ title: t('header') }}
          right={{ btns: [{ source: 'close', onPress: goBack }] }}
        />
        <OutsidePage title={t('header')} source={{ uri: writeLoginAddress(state) }} onReport={hear} />
      </SafeAreaView>
    </ScreenContainer>
  );
}
