import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Button } from '@/components/controls/Button';
import { PushPermissionWidget } from '@/components/controls/PushPermissionWidget';
import { Picture } from '@/components/pictures/Picture';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useGetRAppSchemaIsDark } from '@/core/store';
import {
  requestPermissionPushNotification,
  usePushNotificationPermission,
} from '@/hooks/usePushNotificationPermission';
import { useLocale } from '@/i18n';
import { hasPushPermission } from '@/platform/push';
import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';
import { OnboardingStep } from './OnboardingStep';
import { StepHeading } from './StepHeading';

/** Tells what notifications are good for before the system asks about them, once. */
export function OnboardingNotifications() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const scheme = useGetRAppSchemaIsDark() ? 'dm' : 'lm';
  const { isHasPushPermission } = usePushNotificationPermission();
  const [isRefused, setIsRefused] = useState(false);
  const isAnswered = isRefused || isHasPushPermission;

  const goOn = () => navigation.navigate(RouteNames.ONBOARDING_SETTINGS);

  const askForPermission = async () => {
    analyticsLogEvent(EnumAnalyticsEventType.ONBOARDING_ALERTS, ['allow_push']);
    await requestPermissionPushNotification();
    if (await hasPushPermission().catch(() => false)) goOn();
    else setIsRefused(true);
  };

  return (
    <OnboardingStep
      current={3}
      skipLabel="skip_notifications"
      footer={
        isAnswered ? (
          <Button type="blue" text={t('btn.next')} onPress={goOn} />
        ) : (
          <>
            <Typography
              type={TypographyTypes.REGULAR14}
              tone="main"
              style={ownStyles.hint}
              textAlign="center"
            >
              {t('you_always_change_settings')}
            </Typography>
            <Button type="blue" text={t('btn.enable_permission')} onPress={askForPermission} />
          </>
        )
      }
    >
      <ScrollView contentContainerStyle={styles.scroll}>
        {isRefused && !isHasPushPermission ? (
          <>
            <Picture
              name={`onboarding_notifications_1_${scheme}`}
              style={ownStyles.refusal}
              contentFit="cover"
            />
            <PushPermissionWidget
              goToSettingsCallback={() =>
                analyticsLogEvent(EnumAnalyticsEventType.ONBOARDING_ALERTS, ['open_settings'])
              }
            />
          </>
        ) : (
          <>
            <StepHeading title={t('title')} text={t('subtitle')} />
            <Picture
              name={`onboarding_notifications_2_${scheme}`}
              style={ownStyles.request}
              contentFit="cover"
            />
          </>
        )}
      </ScrollView>
    </OnboardingStep>
  );
}

const ownStyles = StyleSheet.create({
  hint: { paddingHorizontal: 32 },
  // On a small phone the pictures give way to the words and buttons.
  request: { flexGrow: 1, minHeight: 180, maxHeight: 380, marginTop: 20, borderRadius: 20 },
  refusal: { flexGrow: 1, minHeight: 140, maxHeight: 300, marginBottom: 16, borderRadius: 20 },
});
