import { StyleSheet, View } from 'react-native';

import { SolidView } from '@/components/layout/SolidView';
import { getTimeUntil } from '@/core/format';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { DropHuntingListWidgetNextRewardTimerCountItem } from './DropHuntingListWidgetNextRewardTimerCountItem';

interface DropHuntingListWidgetNextRewardTimerProps {
  endDate: string;
  /** In milliseconds. */
  timeLeft: number;
  endDateMessage: string;
}

/** Days, hours, minutes and seconds until a reward. */
export function DropHuntingListWidgetNextRewardTimer({
  endDate,
  timeLeft,
  endDateMessage,
}: DropHuntingListWidgetNextRewardTimerProps) {
  const { t } = useLocale();
  const end = new Date(endDate).getTime();
  const { days, hours, minutes, seconds } = getTimeUntil(end - timeLeft, end, ['years', 'months', 'weeks']);
  const counts = [
    { value: days, label: t('widgets.timer.d') },
    { value: hours, label: t('widgets.timer.h') },
    { value: minutes, label: t('widgets.timer.m') },
    { value: seconds, label: t('widgets.timer.s') },
  ];

  return (
    <View style={styles.column}>
      <SolidView
        accessibilityRole="timer"
        accessibilityLabel={counts.map(({ value, label }) => `${value} ${label}`).join(' ')}
        style={styles.counts}
      >
        {counts.map((count) => (
          <DropHuntingListWidgetNextRewardTimerCountItem key={count.label} {...count} />
        ))}
      </SolidView>
      <Typography type={TypographyTypes.REGULAR12} tone="quiet" style={styles.date}>
        {endDateMessage}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { marginTop: 'auto', gap: 2 },
  counts: { flexDirection: 'row', justifyContent: 'space-between' },
  date: { textAlign: 'center' },
});
