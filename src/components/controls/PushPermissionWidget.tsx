import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { useLocale } from '@/i18n';
import { openAppSettings } from '@/platform/links';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Button } from './Button';

/** Asks to allow push notifications in the device's settings. Each screen words the card its own way. */
export function PushPermissionWidget({ goToSettingsCallback }: { goToSettingsCallback?: () => void }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  const goToSettings = () => {
    goToSettingsCallback?.();
    openAppSettings().catch(() => undefined);
  };

  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Icon name="open_settings" style={styles.icon} />
        <Typography type={TypographyTypes.SEMIBOLD16} style={styles.title}>
          {t('PUSH_PERMISSION_WIDGET.title')}
        </Typography>
      </View>
      <Typography type={TypographyTypes.REGULAR14} style={styles.subTitle}>
        {t('PUSH_PERMISSION_WIDGET.subTitle')}
      </Typography>
      <Button
        type="white"
        text={t('PUSH_PERMISSION_WIDGET.btn')}
        typographyType={TypographyTypes.REGULAR16}
        wrapperStyle={styles.button}
        onPress={goToSettings}
      />
    </View>
  );
}

const createStyles = ({ isDark, text, quietText, card, accent }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    card: {
      padding: 16,
      borderRadius: 10,
      borderWidth: isDark ? 0 : 1,
      borderColor: palette.Lightmood_Border_Secondary,
      backgroundColor: card,
    },
    heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
    icon: { width: 24, height: 24, tintColor: accent },
    title: {
      flexShrink: 1,
      color: text,
    },
    subTitle: {
      lineHeight: 22,
      color: quietText,
    },
    button: { marginTop: 8 },
  });
};
