import { StyleSheet, View } from 'react-native';

import { formatPercent, formatPrice } from '@/core/format';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { calculateUntrackedValues, getUntracked } from '../unlockValues';
import { useVestingModel } from '../VestingContext';
import { ScheduleNameCell } from './ScheduleNameCell';
import { useOpenSheet } from './ScheduleSheet';
import { ScheduleTgeUnlockCell } from './ScheduleTgeUnlockCell';

/** One row for all allocations whose release isn't tracked; a press names them. */
export function ScheduleUntrackedRow() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const openSheet = useOpenSheet();
  const { allocations, symbol } = useVestingModel();

  const total = calculateUntrackedValues(allocations);
  if (!total) return null;

  const openList = () =>
    openSheet({
      title: t('VESTING_SCHEDULE.UNTRACKED.total_untracked_$value', {
        value: formatPrice(total.absoluteValue, { withLetters: true, preSymbol: symbol }),
      }),
      body: (
        <View style={styles.list}>
          {getUntracked(allocations).map(({ name, color, tokens, tokens_percent }, index) => (
            <View key={index} style={styles.item}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Typography type={TypographyTypes.REGULAR14} style={styles.text}>
                {`${name} `}
                <Typography type={TypographyTypes.SEMIBOLD14} style={styles.text}>
                  {`${formatPercent(tokens_percent ?? 0)}% (${formatPrice(tokens, { withLetters: true })})`}
                </Typography>
              </Typography>
            </View>
          ))}
        </View>
      ),
    });

  return (
    <View style={styles.row}>
      <ScheduleNameCell
        name={t('VESTING_SCHEDULE.UNTRACKED.label')}
        color={styles.dot.backgroundColor}
        tokens={total.absoluteValue}
        tokensPercent={total.relativeValue}
        onPress={openList}
      />
      <ScheduleTgeUnlockCell percent={0} />
      <View style={styles.box}>
        <Typography type={TypographyTypes.SEMIBOLD12} numberOfLines={2} style={styles.text}>
          {t('VESTING_SCHEDULE.UNTRACKED.placeholder')}
        </Typography>
      </View>
    </View>
  );
}

const createStyles = ({ text, faintText, field }: Colors) => ({
  ...StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', minHeight: 50, marginTop: 4 },
    box: { flex: 1, minWidth: 170, padding: 8, borderRadius: 10, backgroundColor: field },
    text: { flexShrink: 1, color: text },
    list: { gap: 8, paddingTop: 12 },
    item: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  }),
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: faintText },
});
