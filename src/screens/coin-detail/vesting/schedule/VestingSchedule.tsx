import { StyleSheet, View, type ViewProps } from 'react-native';

import { formatPercent, formatPrice, formatUtcDay } from '@/core/format';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { useVestingModel } from '../VestingContext';
import type { VestingAllocation } from '../vestingModel';
import { ScheduleFrame } from './ScheduleFrame';
import { useSummary } from './useSummary';

/** The schedule as a table: how far each allocation is out, what comes next, and how it goes on. */
export default function VestingSchedule({ isFullScreen }: { isFullScreen: boolean }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const summarize = useSummary();
  const title = (text: string, style?: object) => (
    <Typography type={TypographyTypes.SEMIBOLD12} style={[styles.quiet, style]}>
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
          <Typography
            type={TypographyTypes.REGULAR12}
            numberOfLines={1}
            style={[styles.text, styles.summary]}
          >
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
  const ends = (left: string, right: string, style: object) => (
    <View style={styles.ends}>
      {[left, right].map((text, index) => (
        <Typography key={index} type={TypographyTypes.REGULAR12} style={style}>
          {text}
        </Typography>
      ))}
    </View>
  );
  const amount = (value: number) => formatPrice(value, { withLetters: true, preSymbol: symbol });

  return (
    <View onLayout={onLayout} style={styles.progress}>
      {ends(amount(unlockedTokens), amount(lockedTokens), styles.text)}
      <View style={styles.gauge}>
        {unlockedTokens > 0 && <View style={[styles.bar, styles.unlocked, { flexGrow: unlockedTokens }]} />}
        {lockedTokens > 0 && <View style={[styles.bar, styles.locked, { flexGrow: lockedTokens }]} />}
      </View>
      {ends(formatUtcDay(batches[0]?.date), formatUtcDay(batches.at(-1)?.date), styles.quiet)}
    </View>
  );
}

function ScheduleNextUnlockCellContent({ allocation: { nextUnlock } }: { allocation: VestingAllocation }) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.next}>
      {nextUnlock && (
        <>
          <Typography type={TypographyTypes.SEMIBOLD12} style={[styles.text, styles.right]}>
            {formatUtcDay(nextUnlock.day)}
          </Typography>
          <Typography type={TypographyTypes.REGULAR12} style={[styles.quiet, styles.right]}>
            {`${formatPercent(nextUnlock.percent)}%`}
          </Typography>
        </>
      )}
    </View>
  );
}

const createStyles = ({ text, quietText, positive, negative }: Colors) =>
  StyleSheet.create({
    text: { color: text },
    quiet: { color: quietText },
    right: { textAlign: 'right' },
    ends: { flexDirection: 'row', justifyContent: 'space-between' },
    progress: { width: 240, gap: 4 },
    next: { width: 130, gap: 4, textAlign: 'right' },
    summary: { marginLeft: 24 },
    gauge: { flexDirection: 'row', gap: 2, height: 4 },
    // Its share of the room is its number of tokens.
    bar: { flexBasis: 0, borderRadius: 4 },
    unlocked: { backgroundColor: positive },
    locked: { backgroundColor: negative },
  });
