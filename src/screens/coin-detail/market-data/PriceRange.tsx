/*
 * Draws a bar from the lowest to the highest price of a period, with a marker where the current
 * price stands. The chosen period picks the two bounds, placeInRange turns them and the price into
 * a percentage, and an effect animates a shared value towards it. Fill and marker both read that
 * one value, so they move together. A press on the period's name turns to the next one and sends
 * the whole chain through again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Currency } from '@/components/coins/Currency';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { EnumPeriod } from '@/core/enums';
import type { TCoinDetail } from '@/core/records';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { placeInRange } from './placeInRange';

/**
 * The order here is the order in which presses go through the periods.
 */
const periods = [EnumPeriod['24H'], EnumPeriod['7D'], EnumPeriod['30D']] as const;

/** Where the price stands between the lowest and the highest of a period. A press turns to the next period. */
export function PriceRange({ coin: { price, histData } }: { coin: TCoinDetail }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const [turns, setTurns] = useState(0);
  // The counter only grows and the remainder picks the period: 0, 1 and 2 give 24H, 7D and 30D,
  // and 3 starts again at 24H. The remainder never leaves the list, so the fallback isn't reached
  // at run time.
  const period = periods[turns % periods.length] ?? EnumPeriod['24H'];
  const low = histData?.low?.[period]?.USD;
  const high = histData?.high?.[period]?.USD;

  // Price and bounds are all taken in dollars, so they can be compared. A price of 125 between 100
  // and 200 gives 25. The test is for undefined, not for falsy, so a price of 0 still has a place.
  const place = price?.USD === undefined ? undefined : placeInRange(price.USD, low, high);
  // Starts at 0, so the bar grows from the left edge when it first appears.
  const shown = useSharedValue(0);
  useEffect(() => {
    // Without a place the bar stays where it last stood.
    if (place !== undefined) shown.set(withTiming(place));
  }, [place, shown]);
  const fillStyle = useAnimatedStyle(() => ({ width: `${shown.get()}%` }));
  const markerStyle = useAnimatedStyle(() => ({ left: `${shown.get()}%` }));

  const amount = (value: number | undefined) => (
    <Currency value={value} isShowCurrencySymbol type={TypographyTypes.REGULAR14} style={styles.amount} />
  );

  return (
    <View>
      <View style={styles.row}>
        <Typography type={TypographyTypes.REGULAR14} tone="quiet">
          {t('COIN_DETAIL_MARKET_DATA.period.low')}
        </Typography>
        <Touchable onPress={() => setTurns(turns + 1)} touchMargin={15}>
          <Typography type={TypographyTypes.SEMIBOLD14} tone="accent">
            {t(`COIN_DETAIL_MARKET_DATA.period.${period}`)}
          </Typography>
        </Touchable>
        <Typography type={TypographyTypes.REGULAR14} tone="quiet">
          {t('COIN_DETAIL_MARKET_DATA.period.high')}
        </Typography>
      </View>
      <View style={styles.track}>
        <Animated.View style={[styles.fill, fillStyle]} />
        <Animated.View style={[styles.marker, markerStyle]}>
          <Icon name="sort_triangle" size={10} color={styles.fill.backgroundColor} />
        </Animated.View>
      </View>
      <View style={styles.row}>
        {amount(low)}
        {amount(high)}
      </View>
    </View>
  );
}

/**
 * The marker's left margin of -5 is half of its 10 point icon, which centres the tip on the end of
 * the fill. Its top of 8 sets it just under the track, which is 7 high.
 */
const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
    amount: { color: isDark ? palette.Darkmood_Content_secondary : palette.Lightmood_Content_Primary },
    track: {
      height: 7,
      marginTop: 10,
      marginBottom: 14,
      borderRadius: 5,
      backgroundColor: isDark ? '#1A2129' : palette.Lightmood_Backgrounds_Secondary,
    },
    fill: {
      height: 7,
      borderRadius: 5,
      backgroundColor: isDark ? '#353945' : palette.Lightmood_Content_Tretiary,
    },
    marker: { position: 'absolute', top: 8, marginLeft: -5 },
  });
};
