import { StyleSheet, View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';

import { formatPercent, formatPrice } from '@/core/format';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import type { TUnlockEventBatch } from '../unlockEvents';

/** What each allocation releases in an event. */
export function EventRounds({ batches }: { batches: TUnlockEventBatch[] }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();

  return (
    <Animated.View entering={FadeInUp.duration(200)} exiting={FadeOutUp.duration(200)} style={styles.list}>
      <View style={styles.row}>
        <Typography type={TypographyTypes.REGULAR12} tone="quiet">
          {t('UNLOCK_EVENTS.CARD.round')}
        </Typography>
        <Typography type={TypographyTypes.REGULAR12} tone="quiet">
          {t('UNLOCK_EVENTS.CARD.of_allocation')}
        </Typography>
      </View>
      {batches.map(({ name, color, absoluteValue, relativeValue }, index) => (
        <View key={index} style={styles.row}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Typography type={TypographyTypes.REGULAR14} numberOfLines={2} style={styles.name}>
            {name}
          </Typography>
          <View style={styles.amounts}>
            <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
              {`+${formatPercent(relativeValue)}%`}
            </Typography>
            <Typography type={TypographyTypes.REGULAR12} tone="quiet">
              {t('UNLOCK_EVENTS.CARD.plus_tokens', {
                count: formatPrice(absoluteValue, { withLetters: true }),
              })}
            </Typography>
          </View>
        </View>
      ))}
    </Animated.View>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    list: { gap: 10 },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
    dot: { width: 8, height: 8, borderRadius: 4 },
    name: { flex: 1, color: text },
    amounts: { alignItems: 'flex-end', gap: 2 },
  });
