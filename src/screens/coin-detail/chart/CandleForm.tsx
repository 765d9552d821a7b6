import { StyleSheet, View } from 'react-native';
import { useDerivedValue, type SharedValue } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { LiveText } from '@/components/layout/LiveText';
import { EnumCoinChartType, type EnumPeriod } from '@/core/enums';
import type { Translate } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useTextScale, useThemeStyles } from '@/theme';

import { chartBox } from './chartBox';
import { ChartCursor } from './ChartCursor';
import { ChartDates } from './ChartDates';
import { useGetChartLabels, type Candle } from './chartLabels';
import { useChartState } from './ChartState';
import { ChartValues } from './ChartValues';
import { CursorTooltip } from './CursorTooltip';
import { useWidthOfValues } from './edgeValues';
import { placeCandles } from './placeCandles';
import { chartWorkletFormatPrice, useChartWorklet, widthOfPrices } from './useChartWorklet';

interface CandleFormProps {
  candles: Candle[];
  period: EnumPeriod;
  width: number;
  isLoading: boolean;
  t: Translate;
}

const PRICES = ['open', 'high', 'low', 'close'] as const;

/** A coin's prices as candles. */
export function CandleForm({ candles, period, width, isLoading, t }: CandleFormProps) {
  const styles = useThemeStyles(createStyles);
  const { heldPoint } = useChartState();
  const labels = useGetChartLabels({
    chartType: EnumCoinChartType.candle,
    chartLineData: [],
    chartCandleData: candles,
  });
  // The dates on the candles decide whether a year is needed, not those of a line loaded before.
  const { lineChartWorkletFormatDate } = useChartWorklet({ period, lineChartData: candles });
  const sides = { right: useWidthOfValues(labels.value) };
  const { plot, rising, falling } = placeCandles(candles, chartBox(width, sides));
  const prices = PRICES.flatMap((price) => candles.map((candle) => candle[price]));
  const namesWidth = 42 * useTextScale();

  const date = useDerivedValue(() => {
    const candle = candles[heldPoint.get()];
    return candle ? lineChartWorkletFormatDate({ value: candle.timestamp }) : '';
  });

  return (
    <ChartCursor
      plot={plot}
      heldPoint={heldPoint}
      tooltip={
        <>
          <CursorTooltip plot={plot} heldPoint={heldPoint} width={100} top={-32}>
            <LiveText text={date} type={TypographyTypes.REGULAR12} style={styles.date} />
          </CursorTooltip>
          <CursorTooltip
            plot={plot}
            heldPoint={heldPoint}
            width={Math.max(130, 16 + namesWidth + widthOfPrices(prices, 8))}
            top={8}
            isBeside
          >
            {PRICES.map((price) => (
              <View key={price} style={styles.row}>
                <Typography type={TypographyTypes.REGULAR12} tone="quiet">
                  {`${t(`COIN_WAGMI_CHART.candle_tooltip.${price}`)}: `}
                </Typography>
                <CandlePrice candles={candles} price={price} heldPoint={heldPoint} />
              </View>
            ))}
          </CursorTooltip>
        </>
      }
    >
      <ChartValues isLoading={isLoading} labels={labels} sides={sides} />
      {/* A view of its own keeps the candles above the lines of the values in a browser too. */}
      <View>
        <Svg width={width} height={plot.height}>
          <Path d={rising} fill={StyleGuide.palette.Lightmood_Basic_green} />
          <Path d={falling} fill={StyleGuide.palette.Lightmood_Basic_red} />
        </Svg>
      </View>
      {!isLoading && <ChartDates plot={plot} period={period} labels={labels} />}
    </ChartCursor>
  );
}

interface CandlePriceProps {
  candles: Candle[];
  price: (typeof PRICES)[number];
  heldPoint: SharedValue<number>;
}

function CandlePrice({ candles, price, heldPoint }: CandlePriceProps) {
  const styles = useThemeStyles(createStyles);
  const text = useDerivedValue(() => {
    const candle = candles[heldPoint.get()];
    return candle ? chartWorkletFormatPrice({ value: candle[price] }) : '';
  });
  return <LiveText text={text} type={TypographyTypes.SEMIBOLD12} style={styles.price} />;
}

const createStyles = ({ text, quietText }: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    // iPhones would give it the width of the figure before.
    price: { flex: 1, textAlign: 'right', color: text },
    date: { textAlign: 'center', color: quietText },
  });
