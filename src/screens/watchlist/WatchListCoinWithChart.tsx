import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { Circle, Rect } from 'react-native-svg';

import { Sparkline } from '@/components/chart/Sparkline';
import { Unrolled } from '@/components/chart/Unrolled';
import { CoinPercentChange } from '@/components/coins/CoinPercentChange';
import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { useRowAmounts } from '@/components/coins/useRowAmounts';
import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { EnumWatchListDisplayMethods, type EnumPeriod } from '@/core/enums';
import { getCoinPercent, getPrice } from '@/core/format';
import type { TCoinListItem, TCoinsHistoricalPrices } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useGetRAppCurrencySymbol } from '@/core/store';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { NoDataAvailable } from './NoDataAvailable';

export const CARD_GAP = 8;

/** The chart of the coin in which prices are shown: it always costs 1 of itself. */
const UNCHANGED = [1, 1];

interface WatchListCoinWithChartProps {
  data: TCoinListItem;
  displayMethod: EnumWatchListDisplayMethods;
  period: EnumPeriod;
  /** Absent while it is on its way. */
  historicalPrices?: TCoinsHistoricalPrices;
  /** How much of the charts is uncovered, from 0 to 1; undefined when they don't move. */
  reveal?: SharedValue<number>;
  onPress: (coin: Pressed) => void;
}

/** A watched coin on a card with the course of its price: alone in its row, or beside another one. */
export function WatchListCoinWithChart({
  data,
  displayMethod,
  period,
  historicalPrices,
  reveal,
  onPress,
}: WatchListCoinWithChartProps) {
  const styles = useThemeStyles(createStyles);
  const { width: screenWidth } = useWindowDimensions();
  const isBig = displayMethod === EnumWatchListDisplayMethods.chartStandard;
  const chart = isBig
    ? { width: screenWidth - 52, height: 110 }
    : { width: screenWidth / 2 - 48, height: 65 };

  const { writePrice } = useRowAmounts();
  const price = getPrice(data);
  const isCurrency = data.symbol === useGetRAppCurrencySymbol();
  const prices = isCurrency ? UNCHANGED : historicalPrices?.[data.key]?.prices;
  const change = prices && getCoinPercent(data, period, prices);

  const shownPrice = (
    <Typography type={TypographyTypes.SEMIBOLD14} numberOfLines={1} adjustsFontSizeToFit style={styles.price}>
      {writePrice(data)}
    </Typography>
  );
  const shownChange = (
    <CoinPercentChange
      coin={data}
      period={period}
      value={change}
      typographyType={TypographyTypes.REGULAR12}
      containerStyle={styles.change}
    />
  );

  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <TouchableScaleAnimated onPress={() => onPress(data)} style={styles.card}>
        <View style={styles.header}>
          <RoundPicture uri={readCoinIcon(data)} size={32} name={data.symbol || data.name} />
          <View style={StyleGuide.commonStyles.fl1}>
            {data.symbol ? (
              <Typography type={TypographyTypes.SEMIBOLD16} numberOfLines={1} tone="main">
                {data.symbol}
              </Typography>
            ) : null}
            <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="quiet">
              {data.name}
            </Typography>
          </View>
          {isBig && (
            <View style={styles.figures}>
              {shownPrice}
              {shownChange}
            </View>
          )}
        </View>
        <View style={chart}>
          {price && !prices ? (
            <ActivityIndicatorComponent wrapper={{ style: StyleGuide.commonStyles.fl1 }} />
          ) : !price || !prices || prices.length < 2 ? (
            <NoDataAvailable chartHeight={chart.height} displayMethod={displayMethod} />
          ) : (
            <Unrolled reveal={reveal} width={chart.width}>
              <Sparkline {...chart} values={prices} {...((change ?? 0) < 0 ? styles.fallen : styles.risen)} />
            </Unrolled>
          )}
        </View>
        {!isBig && (
          <View style={styles.footer}>
            {shownPrice}
            {shownChange}
          </View>
        )}
      </TouchableScaleAnimated>
    </View>
  );
}

/** A card that is on its way. */
export function CardSkeleton() {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={[styles.card, styles.placeholder]}>
      <ContentLoaderContainer height={145}>
        <Circle cx={16} cy={16} r={16} />
        <Rect x={42} y={2} width={60} height={12} rx={4} />
        <Rect x={42} y={20} width={90} height={10} rx={4} />
        <Rect x={0} y={60} width="100%" height={60} rx={8} />
      </ContentLoaderContainer>
    </View>
  );
}

const createStyles = ({ isDark, text, border, card }: Colors) => {
  const { palette } = StyleGuide;
  return {
    ...StyleSheet.create({
      card: {
        minHeight: 169,
        padding: 12,
        gap: 8,
        justifyContent: 'space-between',
        borderWidth: 1,
        borderRadius: 12,
        borderColor: border,
        backgroundColor: card,
      },
      placeholder: { marginBottom: CARD_GAP },
      header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
      figures: { alignItems: 'flex-end' },
      footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
      price: { flexShrink: 1, color: text },
      change: { justifyContent: 'flex-end' },
    }),
    risen: { color: palette.green, fill: palette.green },
    fallen: { color: palette.red, fill: isDark ? palette.blackRed : palette.red },
  };
};
