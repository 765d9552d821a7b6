import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { ScrolledRow } from '@/components/layout/ScrolledRow';
import type { TCoinDetail, TCoinDetailAnalytics } from '@/core/records';
import { useLocale } from '@/i18n';
import { type Colors, useThemeStyles } from '@/theme';

import { placeThumb } from './placeThumb';
import { tabulateMonths } from './returns';
import {
  TableCard,
  TableCellPercent,
  TableHeaderLabel,
  TableHeaderLabelRow,
  TableHeaderTitle,
  TableRow,
  TableRowLabel,
} from './table';

const AnimatedRow = Animated.createAnimatedComponent(ScrolledRow);

interface CoinDetailMonthlyProps {
  coin: TCoinDetail;
  monthlyHistory: NonNullable<TCoinDetailAnalytics['monthlyHistory']>;
}

/** How the price changed in each month. The months move under a finger, the years stay beside them. */
export function CoinDetailMonthly({ coin, monthlyHistory }: CoinDetailMonthlyProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const { years, months } = tabulateMonths(monthlyHistory);
  const [widths, setWidths] = useState({ track: 0, visible: 0, content: 0 });
  const scrolled = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.x));
  const thumbStyle = useAnimatedStyle(() => {
    const { width, left } = placeThumb(widths, scrolled.get());
    return { width, transform: [{ translateX: left }] };
  });
  if (years.length === 0) return null;

  const measure = (part: keyof typeof widths, width: number) =>
    setWidths((known) => (known[part] === width ? known : { ...known, [part]: width }));

  return (
    <TableCard>
      <TableHeaderTitle text={t('MONTHLY_RETURNS.header_label', { name: coin.name })} />
      <View style={styles.table}>
        <View style={styles.years}>
          <TableHeaderLabelRow>
            <TableHeaderLabel text={t('MONTHLY_RETURNS.year')} textAlign="left" isFirst />
          </TableHeaderLabelRow>
          {years.map(({ year }) => (
            <TableRowLabel key={year} text={year} />
          ))}
        </View>
        <AnimatedRow
          tabIndex={0}
          onScroll={onScroll}
          scrollEventThrottle={16}
          onLayout={({ nativeEvent }) => measure('visible', nativeEvent.layout.width)}
          onContentSizeChange={(width) => measure('content', width)}
        >
          <View>
            <TableHeaderLabelRow>
              {months.map((month) => (
                <TableHeaderLabel
                  key={month}
                  text={t(`MONTHLY_RETURNS.${NAMES[month]}`)}
                  style={styles.month}
                />
              ))}
            </TableHeaderLabelRow>
            {years.map(({ year, months: prices }) => (
              <TableRow key={year}>
                {months.map((month) => (
                  <TableCellPercent
                    key={month}
                    of={`${t(`MONTHLY_RETURNS.${NAMES[month]}`)} ${year}`}
                    value1={prices[month]?.openUSD}
                    value2={prices[month]?.closeUSD}
                    viewStyle={styles.month}
                  />
                ))}
              </TableRow>
            ))}
          </View>
        </AnimatedRow>
      </View>
      <View
        style={[styles.track, widths.content <= widths.visible && styles.idle]}
        onLayout={({ nativeEvent }) => measure('track', nativeEvent.layout.width)}
      >
        <Animated.View style={[styles.thumb, thumbStyle]} />
      </View>
    </TableCard>
  );
}

const NAMES = {
  1: 'jan',
  2: 'feb',
  3: 'mar',
  4: 'apr',
  5: 'may',
  6: 'jun',
  7: 'jul',
  8: 'aug',
  9: 'sep',
  10: 'oct',
  11: 'nov',
  12: 'dec',
} as const;

const createStyles = ({ field, accent }: Colors) =>
  StyleSheet.create({
    table: { flexDirection: 'row' },
    years: { width: 45 },
    month: { flexGrow: 0, flexShrink: 0, flexBasis: 68, marginHorizontal: 1 },
    track: { height: 6, marginTop: 12, borderRadius: 3, overflow: 'hidden', backgroundColor: field },
    // All months are in sight, and there is nothing to scroll.
    idle: { opacity: 0.5 },
    thumb: { height: 6, borderRadius: 3, backgroundColor: accent },
  });
