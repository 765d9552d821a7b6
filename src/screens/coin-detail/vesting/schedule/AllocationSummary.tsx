import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { formatPercent, formatPrice, DAY_MS } from '@/core/format';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { getAbsoluteValue } from '../unlockValues';
import { useVestingModel } from '../VestingContext';
import type { VestingAllocation } from '../vestingModel';
import { templateVestingPeriodMessage } from '../vestingSummary';
import { useSummary } from './useSummary';

/** All that is known of an allocation's release: what comes next, from when to when, and in which steps. */
export function AllocationSummary({ allocation }: { allocation: VestingAllocation }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { vesting } = useVestingModel();
  const summarize = useSummary();
  if (!allocation.unlock_type) return null;

  return (
    <View style={styles.content}>
      <NextUnlock allocation={allocation} />
      <Labelled label={t('VESTING_SCHEDULE.VESTING_SCHEDULE_TABLE.vestingPeriods')}>
        {templateVestingPeriodMessage(allocation, vesting.total_start_date)}
      </Labelled>
      <View style={styles.line} />
      <Labelled label={t('VESTING_SCHEDULE.VESTING_SCHEDULE_TABLE.summary')}>
        {summarize(allocation)}
      </Labelled>
    </View>
  );
}

function NextUnlock({ allocation: { nextUnlock, tokens } }: { allocation: VestingAllocation }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { today } = useVestingModel();
  if (!nextUnlock) return null;

  const days = (nextUnlock.day - today) / DAY_MS;
  const when =
    days === 0
      ? 'summaryNextUnlockToday'
      : days === 1
        ? 'summaryNextUnlockTomorrow'
        : 'summaryNextUnlockInDays';
  const amount = formatPrice(getAbsoluteValue(tokens ?? 0, nextUnlock.percent), { withLetters: true });

  return (
    <View style={styles.next}>
      <Icon name="vesting_unlock" size={24} />
      <Typography type={TypographyTypes.REGULAR16} style={styles.text}>
        {t('VESTING_SCHEDULE.VESTING_SCHEDULE_TABLE.summaryNextUnlock')}
        {t(`VESTING_SCHEDULE.VESTING_SCHEDULE_TABLE.${when}`, { days })}
        {t('VESTING_SCHEDULE.VESTING_SCHEDULE_TABLE.summaryNextUnlockOfAllocation', {
          percent: formatPercent(nextUnlock.percent),
        })}
        {typeof tokens === 'number' &&
          t('VESTING_SCHEDULE.VESTING_SCHEDULE_TABLE.summaryNextUnlockTokens', { tokens: amount })}
      </Typography>
    </View>
  );
}

function Labelled({ label, children }: { label: string; children: string }) {
  const styles = useThemeStyles(createStyles);
  return (
    <Typography type={TypographyTypes.REGULAR14} style={styles.label}>
      {`${label}: `}
      <Typography type={TypographyTypes.REGULAR16} style={styles.text}>
        {children}
      </Typography>
    </Typography>
  );
}

const createStyles = ({ text, quietText, border, field }: Colors) =>
  StyleSheet.create({
    content: { paddingTop: 16 },
    next: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 12,
      marginBottom: 16,
      borderRadius: 10,
      backgroundColor: field,
    },
    text: { flexShrink: 1, color: text, lineHeight: 22 },
    label: { color: quietText, lineHeight: 22 },
    line: { height: 1, marginVertical: 12, backgroundColor: border },
  });
