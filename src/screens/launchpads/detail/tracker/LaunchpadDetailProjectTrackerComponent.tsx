import { StyleSheet, View } from 'react-native';

import { writeDollars } from '@/core/format';
import type { TProjectsFundingPoint } from '@/core/records';
import { useNow } from '@/hooks/useNow';
import { StyleGuide, Typography, TypographyTypes, useTextScale, useThemeStyles, type Colors } from '@/theme';

import { listFundingYears, type FundingMonth, type TrackerPeriod, type TrackerType } from './fundingYears';

interface LaunchpadDetailProjectTrackerComponentProps {
  data: readonly TProjectsFundingPoint[];
  type: TrackerType;
  period: TrackerPeriod;
}

/** A bar for each month of a period, beside its year. */
export function LaunchpadDetailProjectTrackerComponent({
  data,
  type,
  period,
}: LaunchpadDetailProjectTrackerComponentProps) {
  const styles = useThemeStyles(createStyles);
  const now = useNow('day');
  // High enough for its own number, also beside a single month.
  const yearHeight = 44 * useTextScale();

  return (
    <View style={styles.years}>
      {listFundingYears(data, type, period, now).map(({ year, months }) => (
        <View key={year} style={styles.year}>
          <View style={[styles.side, { minHeight: yearHeight }]}>
            <Typography
              type={TypographyTypes.Label_12_R}
              tone="quiet"
              style={[styles.turned, { width: yearHeight }]}
            >
              {year}
            </Typography>
          </View>
          <View style={styles.months}>
            {months.map((month) => (
              <Bar key={month.name} month={month} type={type} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

function Bar({ month: { name, value, share }, type }: { month: FundingMonth; type: TrackerType }) {
  const styles = useThemeStyles(createStyles);
  const scale = useTextScale();
  const figure = (
    <Typography type={TypographyTypes.Label_12_R} numberOfLines={1} tone="main" style={styles.figure}>
      {type === 'project' ? value : writeDollars(value)}
    </Typography>
  );
  // A long bar has room for its figure.
  const isLong = share >= 0.5;

  return (
    <View style={styles.month}>
      <Typography type={TypographyTypes.Label_12_R} tone="quiet" style={{ minWidth: 26 * scale }}>
        {name}
      </Typography>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${share * 100}%` }]}>{isLong && figure}</View>
        {!isLong && figure}
      </View>
    </View>
  );
}

const createStyles = ({ isDark, border, field }: Colors) =>
  StyleSheet.create({
    years: { gap: 16 },
    year: { flexDirection: 'row', gap: 10 },
    side: {
      width: 24,
      alignItems: 'center',
      justifyContent: 'center',
      borderRightWidth: 1,
      borderColor: border,
    },
    turned: { textAlign: 'center', transform: [{ rotate: '-90deg' }] },
    months: { flex: 1, justifyContent: 'center', gap: 6 },
    month: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    track: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 24,
      borderRadius: 6,
      overflow: 'hidden',
      backgroundColor: field,
    },
    fill: {
      alignSelf: 'stretch',
      alignItems: 'flex-end',
      justifyContent: 'center',
      borderRadius: 6,
      backgroundColor: StyleGuide.palette[`${isDark ? 'DM' : 'LM'}_Color/Opacity/Nile blue`],
    },
    figure: { paddingHorizontal: 8 },
  });
