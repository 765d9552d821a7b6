import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { Circle, Rect } from 'react-native-svg';

import { Sparkline } from '@/components/chart/Sparkline';
import { Unrolled, useReveal } from '@/components/chart/Unrolled';
import { CoinPercentChange } from '@/components/coins/CoinPercentChange';
import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { NotLoadedLine } from '@/components/loaded/NotLoadedLine';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { EnumPeriod } from '@/core/enums';
import { formatPercent, getPercentChange, getPrice } from '@/core/format';
import type { TCoinListItem, TCoinsHistoricalPrices } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { isMissing, type Loaded } from '@/hooks/loaded';
import { useFirstFew } from '@/hooks/useFirstFew';
import { Typography, TypographyTypes, useColors, useTextScale, useThemeStyles, type Colors } from '@/theme';

/** Between the margins of a card, which grows with its figures. */
const useContentWidth = () => 129 * useTextScale();
const MARGINS = 26;
const CHART_HEIGHT = 36;
/** How many cards are in sight on a wide phone. */
const IN_SIGHT = 3;

interface TopCoinsListProps {
  data: readonly TCoinListItem[];
  prices: Loaded<TCoinsHistoricalPrices>;
  onPress: (coin: Pressed) => void;
}

/** The largest coins with their week as a line. */
export function TopCoinsList({ data, prices, onPress }: TopCoinsListProps) {
  const reveal = useReveal(prices.data !== undefined);
  const coins = useFirstFew(data, IN_SIGHT);
  return (
    <>
      <ScrolledRow contentContainerStyle={styles.list}>
        {coins.length
          ? coins.map((coin, index) => (
              <TopCoinItem key={index} data={coin} prices={prices} reveal={reveal} onPress={onPress} />
            ))
          : [0, 1, 2, 3].map((index) => <TopCoinSkeleton key={index} />)}
      </ScrolledRow>
      {isMissing(prices) && <NotLoadedLine style={styles.missing} />}
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, gap: 8 },
  missing: { alignSelf: 'center', marginTop: 12 },
});

interface TopCoinItemProps extends Omit<TopCoinsListProps, 'data'> {
  data: TCoinListItem;
  reveal?: SharedValue<number>;
}

function TopCoinItem({ data, prices, reveal, onPress }: TopCoinItemProps) {
  const styles = useThemeStyles(createStyles);
  const { positive, negative } = useColors();
  const writeAmount = useWriteAmount();
  const width = useContentWidth();
  const line = prices.data?.[data.key]?.prices;
  const change = getPercentChange(data, EnumPeriod['24H'], 'USD');
  const color = typeof change === 'number' && formatPercent(change) < 0 ? negative : positive;

  return (
    <TouchableScaleAnimated onPress={() => onPress(data)} style={[styles.card, { width: width + MARGINS }]}>
      <View style={styles.row}>
        <RoundPicture uri={readCoinIcon(data)} size={24} name={data.name} />
        <Typography type={TypographyTypes.SEMIBOLD14} tone="main" numberOfLines={1} style={styles.name}>
          {data.name}
        </Typography>
      </View>
      <View style={styles.chart}>
        {line && line.length > 1 ? (
          <Unrolled reveal={reveal} width={width}>
            <Sparkline values={line} width={width} height={CHART_HEIGHT} color={color} fill={color} />
          </Unrolled>
        ) : (
          !prices.data && !isMissing(prices) && <ActivityIndicatorComponent />
        )}
      </View>
      <View style={[styles.row, styles.figures]}>
        <Typography
          type={TypographyTypes.SEMIBOLD14}
          tone="main"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.price}
        >
          {writeAmount(getPrice(data))}
        </Typography>
        <CoinPercentChange coin={data} period={EnumPeriod['24H']} currency="USD" />
      </View>
    </TouchableScaleAnimated>
  );
}

function TopCoinSkeleton() {
  const styles = useThemeStyles(createStyles);
  const width = useContentWidth();
  return (
    <ContentLoaderContainer containerStyle={[styles.card, { width: width + MARGINS }]} height={96}>
      <Circle cx={12} cy={12} r={12} />
      <Rect x={32} y={5} width={70} height={14} rx={4} />
      <Rect x={0} y={36} width={width} height={28} rx={4} />
      <Rect x={0} y={78} width={60} height={14} rx={4} />
      <Rect x={width - 40} y={80} width={40} height={12} rx={4} />
    </ContentLoaderContainer>
  );
}

const createStyles = ({ border, card }: Colors) =>
  StyleSheet.create({
    card: {
      padding: 12,
      gap: 8,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: border,
      backgroundColor: card,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    name: { flex: 1 },
    chart: { height: CHART_HEIGHT, justifyContent: 'center' },
    figures: { justifyContent: 'space-between' },
    price: { flexShrink: 1 },
  });
