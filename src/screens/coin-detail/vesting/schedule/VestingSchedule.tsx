import { StyleSheet, View, type ViewProps } from 'react-native';

import { formatPercent, formatPrice, formatUtcDay } from '@/core/format';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors, type TypographyProps } from '@/theme';

import { useVestingModel } from '../VestingContext';
import type { VestingAllocation } from '../vestingModel';
import { ScheduleFrame } from './ScheduleFrame';
import { useSummary } from './useSummary';

/** The schedule as a table: how much of each allocation has been released, what comes next, and how it goes on. */
export default function VestingSchedule({ isFullScreen }: { isFullScreen: boolean }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const summarize = useSummary();
  const title = (text: string, style?: object) => (
    <Typography type={TypographyTypes.SEMIBOLD12} tone="quiet" style={style}>
      {text}
    </Typography>
  );

  return (
    <ScheduleFrame
      isFullScreen={isFullScreen}
      header={
        <>
          <View style={[styles.progress, styles.ends]}>
            {title(t('VESTING_SCHEDULE.table_header_unlocked'))}
            {title(t('VESTING_SCHEDULE.table_header_locked'))}
          </View>
          {title(t('VESTING_SCHEDULE.table_header_next_unlock'), styles.next)}
          {title(t('VESTING_SCHEDULE.table_header_summary'), styles.summary)}
        </>
      }
      renderRow={(allocation, onLayout) => (
        <>
          <ScheduleUnlockProgressCellContent allocation={allocation} onLayout={onLayout} />
          <ScheduleNextUnlockCellContent allocation={allocation} />
          <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="main" style={styles.summary}>
            {summarize(allocation)}
          </Typography>
        </>
      )}
    />
  );
}

function ScheduleUnlockProgressCellContent({
  allocation: { batches, unlockedTokens, lockedTokens },
  onLayout,
}: {
  allocation: VestingAllocation;
  onLayout: ViewProps['onLayout'];
}) {
  const styles = useThemeStyles(createStyles);
  const { symbol } = useVestingModel();
  const ends = (left: string, right: string, tone: TypographyProps['tone']) => (
    <View style={styles.ends}>
      {[left, right].map((text, index) => (
        <Typography key={index} type={TypographyTypes.REGULAR12} tone={tone}>
          {text}
        </Typography>
      ))}
    </View>
  );
  const amount = (value: number) => formatPrice(value, { withLetters: true, preSymbol: symbol });

  return (
    <View onLayout={onLayout} style={styles.progress}>
      {ends(amount(unlockedTokens), amount(lockedTokens), 'main')}
      <View style={styles.gauge}>
        {unlockedTokens > 0 && <View style={[styles.bar, styles.unlocked, { flexGrow: unlockedTokens }]} />}
        {lockedTokens > 0 && <View style={[styles.bar, styles.locked, { flexGrow: lockedTokens }]} />}
      </View>
      {ends(formatUtcDay(batches[0]?.date), formatUtcDay(batches.at(-1)?.date), 'quiet')}
    </View>
  );
}

function ScheduleNextUnlockCellContent({ allocation: { nextUnlock } }: { allocation: VestingAllocation }) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.next}>
      {nextUnlock && (
        <>
          <Typography type={TypographyTypes.SEMIBOLD12} tone="main" style={styles.right}>
            {formatUtcDay(nextUnlock.day)}
          </Typography>
          <Typography type={TypographyTypes.REGULAR12} tone="quiet" style={styles.right}>
            {`${formatPercent(nextUnlock.percent)}%`}
          </Typography>
        </>
      )}
    </View>
  );
}

const createStyles = ({ positive, negative }: Colors) =>
  StyleSheet.create({
    right: { textAlign: 'right' },
    ends: { flexDirection: 'row', justifyContent: 'space-between' },
    progress: { width: 240, gap: 4 },
    next: { width: 130, marginLeft: 16, gap: 4, textAlign: 'right' },
    summary: { marginLeft: 24 },
    gauge: { flexDirection: 'row', gap: 2, height: 4 },
    // Its number of tokens is its `flexGrow`.
    bar: { flexBasis: 0, borderRadius: 4 },
    unlocked: { backgroundColor: positive },
    locked: { backgroundColor: negative },
  });
