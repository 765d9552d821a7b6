import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { SocialButtons } from '@/components/controls/SocialButtons';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { LabeledLine } from '@/components/layout/LabeledLine';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { BtnSkip } from './BtnSkip';
import { WelcomeCarousel } from './WelcomeCarousel';

/** What the app is for, and the ways to sign in. A signed-in user moves on by itself. */
export function OnboardingWelcome() {
  const navigation = useNavigation();
  const { t } = useLocale();
  useMoveOnOnceSignedIn();

  const skip = () => {
    analyticsLogEvent(EnumAnalyticsEventType.ONBOARDING_BTN_SKIP, ['skip_auth_tutorial']);
    navigation.navigate(RouteNames.ONBOARDING_SELECT_SECTIONS);
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <View style={styles.header}>
          <BtnSkip onPress={skip} />
        </View>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <WelcomeCarousel />
          <View style={styles.waysIn}>
            <SocialButtons
              from={RouteNames.AUTH__SIGN_IN}
              isHiddenText
              btnsRowStyle={styles.socialRow}
              btnStyle={styles.socialButton}
              signInSeparatorOrStyle={styles.socialLine}
            />
            <LabeledLine text={t('or')} style={styles.or} />
            <Button
              type="blue"
              text={t('continue_with_email')}
              onPress={() => navigation.navigate(RouteNames.AUTH_STACK)}
            />
            <Terms />
            <BottomSafeArea />
          </View>
        </ScrollView>
      </SafeAreaView>
    </ScreenContainer>
  );
}

function Terms() {
  const { t } = useLocale();
  const mainController = useController(MainController);

  const openTerms = () =>
    mainController.openOvalixSite({
      slug: OVALIX_SITE_LINKS.termsAndConditions,
      isInAppBrowser: true,
      screen: RouteNames.AUTH__SIGN_UP,
    });

  return (
    <View style={styles.terms}>
      <Typography type={TypographyTypes.Label_14_R} tone="quiet">
        {t('terms_of_service_label')}{' '}
      </Typography>
      <Touchable accessibilityRole="link" touchMargin={14} onPress={openTerms}>
        <Typography type={TypographyTypes.Label_14_R} tone="main" textDecorationLine="underline">
          {t('terms_of_service')}
        </Typography>
      </Touchable>
    </View>
  );
}

/** Signing in ends on another screen or in a dialog, so it is this very step that has to go, not the one on top. */
function useMoveOnOnceSignedIn() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isSignedIn = Boolean(useRUserToken());

  useEffect(() => {
    if (!isSignedIn) return;
    navigation.dispatch((state) => ({
      ...StackActions.replace(RouteNames.ONBOARDING_SELECT_SECTIONS),
      source: key,
      target: state.key,
    }));
  }, [isSignedIn, navigation, key]);
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-end', paddingHorizontal: 16, paddingTop: 10, paddingBottom: 14 },
  content: { flexGrow: 1 },
  waysIn: { marginTop: 'auto', paddingHorizontal: 16 },
  socialLine: { paddingVertical: 10 },
  socialRow: { flexDirection: 'row', gap: 12 },
  socialButton: { flex: 1, paddingBottom: 10 },
  or: { paddingBottom: 10 },
  terms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingTop: 16 },
});
