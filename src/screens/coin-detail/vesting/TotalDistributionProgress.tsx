import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Fact } from '@/components/layout/Fact';
import { Icon } from '@/components/pictures/Icon';
import { formatPercent, formatPrice, keepTogether, writeDollars } from '@/core/format';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { stackShares } from './stackShares';
import { getChartData } from './unlockValues';
import { useVestingModel } from './VestingContext';
import { VestingProgressBar } from './VestingProgressBar';

/** How much of the supply has been released, comes next, is locked, and isn't tracked. */
export function TotalDistributionProgress() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { allocations, supply, nextUnlockData, symbol, priceUsd } = useVestingModel();

  const segments = getChartData(allocations, supply, nextUnlockData);
  const ends = stackShares(segments.map(({ relativeValue }) => relativeValue));

  return (
    <Card style={styles.card}>
      <View style={styles.bar}>
        <Icon name="vesting_unlock" size={18} />
        <VestingProgressBar
          data={segments.map(({ name }, index) => ({
            width: ends[index] ?? 0,
            color: styles[name].backgroundColor,
          }))}
        />
        <Icon name="vesting_lock" size={18} />
      </View>
      {segments.map(({ name, absoluteValue, relativeValue }) => (
        <Fact
          key={name}
          place="end"
          label={
            <>
              <View style={[styles.dot, styles[name]]} />
              <Typography type={TypographyTypes.REGULAR14} tone="main" style={styles.text}>
                {`${t(`TOTAL_DISTRIBUTION_PROGRESS.${name}`)} ${formatPercent(relativeValue)}%`}
              </Typography>
            </>
          }
        >
          {absoluteValue > 0 && (
            <Typography type={TypographyTypes.SEMIBOLD12} tone="main" style={styles.text}>
              {keepTogether(formatPrice(absoluteValue, { withLetters: true, preSymbol: symbol }))}
              {priceUsd !== undefined && (
                <Typography type={TypographyTypes.REGULAR12} tone="quiet">
                  {` ~\u00a0${writeDollars(absoluteValue * priceUsd)}`}
                </Typography>
              )}
            </Typography>
          )}
        </Fact>
      ))}
    </Card>
  );
}

const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  const pick = (dark: string, light: string) => ({ backgroundColor: isDark ? dark : light });
  return {
    ...StyleSheet.create({
      card: { gap: 12 },
      bar: { flexDirection: 'row', alignItems: 'center', gap: 8 },
      dot: { width: 8, height: 8, borderRadius: 4 },
      text: { flexShrink: 1 },
    }),
    unlocked: pick(palette.DM_VESTING_PROGRESS_BAR_COLOR_1, palette.LM_VESTING_PROGRESS_BAR_COLOR_1),
    nextUnlock: pick(palette.DM_VESTING_PROGRESS_BAR_COLOR_2, palette.LM_VESTING_PROGRESS_BAR_COLOR_2),
    locked: pick(palette.DM_VESTING_PROGRESS_BAR_COLOR_3, palette.LM_VESTING_PROGRESS_BAR_COLOR_3),
    untracked: pick(palette.DM_VESTING_PROGRESS_BAR_COLOR_4, palette.LM_VESTING_PROGRESS_BAR_COLOR_4),
  };
};
