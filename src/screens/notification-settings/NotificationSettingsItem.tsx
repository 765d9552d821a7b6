import { StyleSheet, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { Spinner } from '@/components/layout/Spinner';
import { Icon } from '@/components/pictures/Icon';
import { useLocale } from '@/i18n';
import {
  type Colors,
  type ImageName,
  StyleGuide,
  Typography,
  TypographyTypes,
  useThemeStyles,
} from '@/theme';

interface NotificationSettingsItemProps {
  icon: ImageName;
  name:
    'portfolio_notifications' | 'earn_hub_notifications' | 'market_notifications' | 'watchlist_notifications';
  /** While it is saved, the page behind would read the old settings. */
  isLoading?: boolean;
  onPress: () => void;
}

/** The way to one kind of notifications. */
export function NotificationSettingsItem({
  icon,
  name,
  isLoading = false,
  onPress,
}: NotificationSettingsItemProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  return (
    <TouchableScaleAnimated disabled={isLoading} onPress={onPress} style={styles.row}>
      <Icon name={icon} color={styles.icon.color} />
      <View style={StyleGuide.commonStyles.fl1}>
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
          {t(`ITEM.${name}.title`)}
        </Typography>
        <Typography type={TypographyTypes.REGULAR14} tone="quiet">
          {t(`ITEM.${name}.description`)}
        </Typography>
      </View>
      {isLoading ? <Spinner color={styles.icon.color} /> : <Icon name="arrow" style={styles.arrow} />}
    </TouchableScaleAnimated>
  );
}

const createStyles = ({ isDark, card, accent, quietText }: Colors) =>
  StyleSheet.create({
    row: {
      minHeight: 72,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingHorizontal: 16,
      paddingVertical: 12,
      borderRadius: 12,
      backgroundColor: card,
      ...StyleGuide.shadow(isDark),
    },
    icon: { color: accent },
    // The picture of the arrow points back.
    arrow: { width: 18, height: 18, tintColor: quietText, transform: [{ rotate: '180deg' }] },
  });
