import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';

import { Button } from '@/components/controls/Button';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Card } from '@/components/layout/Card';
import { LiveText } from '@/components/layout/LiveText';
import { Icon } from '@/components/pictures/Icon';
import { useRRocketBalance } from '@/core/store';
import { useLocale, useWords } from '@/i18n';
import { Typography, TypographyTypes, useColors } from '@/theme';

import type { useBalance } from './useBalance';

interface BalanceProps extends Pick<ReturnType<typeof useBalance>, 'isLoading' | 'isFailed'> {
  load: () => unknown;
}

/** The points of the user, which count up when the card appears. */
export function Balance({ isLoading, isFailed, load }: BalanceProps) {
  const { t } = useLocale();
  const { tryAgain } = useWords();
  const { text } = useColors();
  const balance = useRRocketBalance();
  const progress = useSharedValue(0);
  const figure = useDerivedValue(() => String(Math.floor(progress.get() * balance)), [balance]);

  useEffect(() => progress.set(withTiming(1, { duration: COUNT_UP_MS })), [progress]);

  return (
    <Card style={styles.card}>
      <Icon name="spaceship_2" size={24} />
      <View style={styles.figure}>
        {balance || !(isLoading || isFailed) ? (
          <View accessible accessibilityLabel={String(balance)} style={styles.count}>
            <LiveText text={figure} type={TypographyTypes.SEMIBOLD24} style={{ color: text }} />
          </View>
        ) : isLoading ? (
          <ActivityIndicatorComponent activityIndicator={{ color: text }} />
        ) : (
          <Button type="grey" size="small" text={tryAgain} onPress={load} />
        )}
      </View>
      <Typography type={TypographyTypes.REGULAR14} tone="quiet" style={styles.label}>
        {t('your_balance')}
      </Typography>
    </Card>
  );
}

const COUNT_UP_MS = 2000;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 26 },
  figure: { flexGrow: 1, minHeight: 30, alignItems: 'flex-start', justifyContent: 'center' },
  // On iPhones the text keeps the width that it had when it was last drawn.
  count: { alignSelf: 'stretch' },
  label: { flexShrink: 1, textAlign: 'right' },
});
