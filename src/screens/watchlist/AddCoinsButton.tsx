import { StyleSheet, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { Icon } from '@/components/pictures/Icon';
import { useGetTabNavigatorHeight } from '@/hooks/useGetTabNavigatorHeight';
import { useLocale } from '@/i18n';
import { StyleGuide, useThemeStyles, type Colors } from '@/theme';

/** Floats over the end of the coins. */
export function AddCoinsButton({ onPress }: { onPress: () => void }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const tabBar = useGetTabNavigatorHeight();

  return (
    <View style={[styles.place, { bottom: tabBar + 30 }]}>
      <TouchableScaleAnimated onPress={onPress} aria-label={t('btn.add_coins')} style={styles.button}>
        <Icon name="plus" size={24} color={styles.icon.color} />
      </TouchableScaleAnimated>
    </View>
  );
}

const createStyles = ({ isDark, accent, onAccent }: Colors) =>
  StyleSheet.create({
    place: { position: 'absolute', right: 30 },
    button: {
      width: 56,
      height: 56,
      borderRadius: 28,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: accent,
      ...StyleGuide.shadow(isDark),
    },
    icon: { color: onAccent },
  });
