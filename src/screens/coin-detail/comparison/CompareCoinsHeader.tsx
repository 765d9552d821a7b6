import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { calcPercentChange } from '@/core/format';
import type { TCoinDetail } from '@/core/records';
import { type Translate, useWords } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import type { LinePoint } from '../chart/chartLabels';
import { writeChange } from '../writeChange';

interface CompareCoinsHeaderProps {
  coin1?: TCoinDetail;
  coin2?: TCoinDetail;
  chart1: LinePoint[];
  chart2: LinePoint[];
  /** A coin that isn't there could not be loaded. */
  isFailed: boolean;
  onPressCoin1: () => void;
  onPressCoin2: () => void;
  t: Translate;
}

/** Both coins with their prices; a press on one replaces it. */
export function CompareCoinsHeader({
  coin1,
  coin2,
  chart1,
  chart2,
  isFailed,
  onPressCoin1,
  onPressCoin2,
  t,
}: CompareCoinsHeaderProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.row}>
      <Half coin={coin1} chart={chart1} isFailed={isFailed} onPress={onPressCoin1} />
      <Typography type={TypographyTypes.SEMIBOLD14} style={styles.vs}>
        {t('BOTTOM_SHEET.COMPARE_COINS.vs')}
      </Typography>
      <Half coin={coin2} chart={chart2} isFailed={isFailed} onPress={onPressCoin2} isRight />
    </View>
  );
}

interface HalfProps {
  coin?: TCoinDetail;
  chart: LinePoint[];
  isFailed: boolean;
  onPress: () => void;
  isRight?: boolean;
}

function Half({ coin, chart, isFailed, onPress, isRight }: HalfProps) {
  const styles = useThemeStyles(createStyles);
  const { notLoaded } = useWords();
  const change = changeOf(chart);

  return (
    <Touchable onPress={onPress} style={[styles.half, isRight && styles.right]}>
      {coin ? (
        <>
          <View style={styles.coin}>
            <RoundPicture uri={coin.image?.x60} size={24} name={coin.symbol} />
            <Typography type={TypographyTypes.SEMIBOLD16} numberOfLines={1} style={styles.symbol}>
              {coin.symbol}
            </Typography>
          </View>
          <Typography type={TypographyTypes.SEMIBOLD14} textAlign={isRight ? 'right' : 'left'} tone="main">
            <Currency
              value={coin.price?.USD}
              isShowCurrencySymbol
              options={{ limitValueForLetters: 1_000_000 }}
              type={TypographyTypes.SEMIBOLD14}
              tone="main"
            />
            {change === undefined ? null : (
              <Typography type={TypographyTypes.SEMIBOLD14} tone={change < 0 ? 'negative' : 'positive'}>
                {` (${writeChange(change)})`}
              </Typography>
            )}
          </Typography>
        </>
      ) : isFailed ? (
        <Typography type={TypographyTypes.REGULAR12} textAlign={isRight ? 'right' : 'left'} tone="quiet">
          {notLoaded}
        </Typography>
      ) : (
        <ActivityIndicatorComponent />
      )}
    </Touchable>
  );
}

/** The change since the coin's first price in the chart. */
function changeOf(chart: LinePoint[]) {
  if (chart.length <= 2) return undefined;
  const first = chart.find(({ value }) => value > 0)?.value ?? 0;
  const change = calcPercentChange(first, chart.at(-1)?.value ?? 0);
  return Number.isFinite(change) ? change : undefined;
}

const createStyles = ({ text, quietText }: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
    half: { flex: 1, minHeight: 48, gap: 4, alignItems: 'flex-start' },
    right: { alignItems: 'flex-end' },
    coin: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    symbol: { flexShrink: 1, color: text },
    vs: {
      lineHeight: 48,
      color: quietText,
    },
  });
