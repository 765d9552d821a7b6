import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { SettingsBlock } from '@/components/layout/SettingsBlock';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { AsyncStorageKeys } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { storage } from '@/platform/storage';
import { useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';
import { OnboardingStep } from './OnboardingStep';
import { StepHeading } from './StepHeading';

/** The last step: a look at the settings, and into the app. */
export function OnboardingSettings() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  const finish = () => {
    analyticsLogEvent(EnumAnalyticsEventType.ONBOARDING_BTN_CLICK, ['button', 'finish_onboarding']);
    // Before the tabs come: they read it as soon as they are shown.
    storage.setItem(AsyncStorageKeys.ONBOARDING_COMPLETED, 'true').catch(() => {});
    navigation.reset({ index: 0, routes: [{ name: RouteNames.TABS_BOTTOM_STACK }] });
  };

  return (
    <OnboardingStep current={4} footer={<Button type="blue" text={t('btn.submit')} onPress={finish} />}>
      <ScrollView contentContainerStyle={[styles.scroll, ownStyles.content]}>
        <StepHeading title={t('title')} text={t('subtitle')} />
        <SettingsBlock isHideLabel />
      </ScrollView>
    </OnboardingStep>
  );
}

const ownStyles = StyleSheet.create({ content: { gap: 20 } });
