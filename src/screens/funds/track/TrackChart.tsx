import { useRef } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { itemsInSight, useDrawn, useInSight } from '@/hooks/useInSight';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { countYears, makeScale, type TrackMonth } from './months';

/** A column for each month beside a scale that stays. It begins with the latest months. */
export function TrackChart({ months }: { months: readonly TrackMonth[] }) {
  const styles = useThemeStyles(createStyles);
  const { width } = useWindowDimensions();
  const strip = useRef<ScrollView>(null);
  const length = months.length * COLUMN;
  const { sight, onScroll } = useInSight('x', COLUMN, width, Math.max(0, length - width));
  const drawn = itemsInSight(useDrawn(sight, width / 2), COLUMN, months.length);
  const scale = makeScale(months);
  const [top = 0] = scale;

  return (
    <View style={styles.chart}>
      <View style={styles.scale} aria-hidden>
        {scale.map((value) => (
          <View key={value} style={styles.mark}>
            <Typography type={TypographyTypes.REGULAR12} tone="main" style={styles.value}>
              {value}
            </Typography>
          </View>
        ))}
      </View>
      <ScrolledRow
        ref={strip}
        tabIndex={0}
        onLayout={() => strip.current?.scrollToEnd({ animated: false })}
        onScroll={onScroll}
        scrollEventThrottle={16}
      >
        <View style={{ width: length }}>
          <View style={[styles.row, { marginLeft: drawn.first * COLUMN }]}>
            {months.slice(drawn.first, drawn.last).map((month) => (
              <Column key={month.key} month={month} top={top} />
            ))}
          </View>
          <View style={[styles.row, styles.years]}>
            {countYears(months).map(({ year, count }, index) => (
              <View key={year} style={[styles.year, { width: count * COLUMN }, index > 0 && styles.next]}>
                <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="faint">
                  {year}
                </Typography>
              </View>
            ))}
          </View>
        </View>
      </ScrolledRow>
    </View>
  );
}

function Column({ month: { month, count }, top }: { month: TrackMonth; top: number }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const height = `${(count * HIGHEST) / top}%` as const;

  return (
    <View style={styles.column} accessible>
      <View style={styles.track}>
        <View style={[styles.bar, { height }]} />
        <Typography
          type={TypographyTypes.REGULAR10}
          tone="main"
          allowFontScaling={false}
          style={[styles.count, { bottom: height }]}
        >
          {count}
        </Typography>
      </View>
      <Typography type={TypographyTypes.REGULAR12} tone="main" allowFontScaling={false} numberOfLines={1}>
        {t(`INVESTMENT_TRACK.months.${MONTHS[month] ?? 'jan'}`)}
      </Typography>
    </View>
  );
}

const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'] as const;

const COLUMN = 35;
const TRACK = 180;
/** In percent of the track: above the top of the scale there is room for a number. */
const HIGHEST = 90;

const createStyles = ({ isDark, field, accent, border }: Colors) =>
  StyleSheet.create({
    chart: { flexDirection: 'row' },
    // Its marks stand at the height that the columns have there.
    scale: {
      height: (TRACK * HIGHEST) / 100,
      marginTop: (TRACK * (100 - HIGHEST)) / 100,
      marginHorizontal: 10,
      justifyContent: 'space-between',
    },
    mark: { height: 0, alignItems: 'flex-end', justifyContent: 'center' },
    value: { flexShrink: 0 },
    row: { flexDirection: 'row' },
    column: { width: COLUMN, alignItems: 'center', gap: 10 },
    track: {
      width: 20,
      height: TRACK,
      justifyContent: 'flex-end',
      borderTopLeftRadius: 4,
      borderTopRightRadius: 4,
      backgroundColor: isDark ? field : StyleGuide.palette.LIGHTMOOD_FUND_TOP_INVESTMENTS_BG,
    },
    bar: { borderTopLeftRadius: 4, borderTopRightRadius: 4, backgroundColor: accent },
    count: { position: 'absolute', left: 0, right: 0, textAlign: 'center' },
    years: { marginTop: 12 },
    year: { minHeight: 16, alignItems: 'center', justifyContent: 'center' },
    next: { borderLeftWidth: 1, borderColor: border },
  });
