import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Icon } from '@/components/pictures/Icon';
import { quietly } from '@/core/quietly';
import { requestPermissionPushNotification } from '@/hooks/usePushNotificationPermission';
import { useLocale } from '@/i18n';
import { openAppSettings } from '@/platform/links';
import { hasPushPermission } from '@/platform/push';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Button } from './Button';

/** Asks to allow push notifications in the device's settings. Each screen words the card its own way. */
export function PushPermissionWidget({ goToSettingsCallback }: { goToSettingsCallback?: () => void }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  const goToSettings = async () => {
    goToSettingsCallback?.();
    // An iPhone's settings don't name an app that has never asked.
    await requestPermissionPushNotification();
    const isAllowed = await hasPushPermission().catch(() => false);
    if (!isAllowed) await quietly(openAppSettings);
  };

  return (
    <Card>
      <View style={styles.heading}>
        <Icon name="open_settings" style={styles.icon} />
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main" style={styles.title}>
          {t('PUSH_PERMISSION_WIDGET.title')}
        </Typography>
      </View>
      <Typography type={TypographyTypes.REGULAR14} tone="quiet" style={styles.subTitle}>
        {t('PUSH_PERMISSION_WIDGET.subTitle')}
      </Typography>
      <Button
        type="white"
        text={t('PUSH_PERMISSION_WIDGET.btn')}
        typographyType={TypographyTypes.REGULAR16}
        wrapperStyle={styles.button}
        onPress={goToSettings}
      />
    </Card>
  );
}

const createStyles = ({ accent }: Colors) =>
  StyleSheet.create({
    heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
    icon: { width: 24, height: 24, tintColor: accent },
    title: { flexShrink: 1 },
    subTitle: { lineHeight: 22 },
    button: { marginTop: 8 },
  });
