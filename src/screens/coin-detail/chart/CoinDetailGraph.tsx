import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { EnumCoinChartType, type EnumPeriod } from '@/core/enums';
import type { TCoinDetail } from '@/core/records';
import { useGetRDefaultCoinChart } from '@/core/store';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

import { CandleForm } from './CandleForm';
import { CHART_HEIGHT } from './chartBox';
import { ChartButtons } from './ChartButtons';
import { ChartHeader } from './ChartHeader';
import type { ChartMeasure } from './chartSeries';
import { ChartStateContext, NOT_HELD } from './ChartState';
import { writeValues } from './edgeValues';
import { LineForm } from './LineForm';
import { useCoinChart } from './useCoinChart';
import { WaterMark } from './WaterMark';

/** The price of a coin over time, as a line or as candles. Form and period are those of every coin's chart. */
export function CoinDetailGraph({ coin }: { coin: TCoinDetail }) {
  const styles = useThemeStyles(createStyles);
  const { width } = useWindowDimensions();
  const { t } = useLocale();
  const mainController = useController(MainController);
  const { type, period } = useGetRDefaultCoinChart();
  const [measure, setMeasure] = useState<ChartMeasure>('price');
  const { line, candles, isLoading, isSettling, isFailed, retry } = useCoinChart({ coin, type, period });
  const heldPoint = useSharedValue(NOT_HELD);

  const isLine = type === EnumCoinChartType.chart;
  const points = line[measure];
  const ends = isLine
    ? { count: points.length, from: points[0]?.value, to: points.at(-1)?.value }
    : { count: candles.length, from: candles[0]?.open, to: candles.at(-1)?.close };
  const change = ends.count > 2 && !isFailed ? { from: ends.from ?? 0, to: ends.to ?? 0 } : undefined;

  const values = isLine ? points.map(({ value }) => value) : candles.flatMap(({ low, high }) => [low, high]);
  const [lowest, highest] = writeValues([Math.min(...values), Math.max(...values)]);
  const label = values.length
    ? t('COIN_WAGMI_CHART.lowest_and_highest_of_$name', {
        name: coin.name,
        lowest: `$ ${lowest}`,
        highest: `$ ${highest}`,
      })
    : coin.name;

  const choosePeriod = (chosen: EnumPeriod) =>
    chosen === period ? retry() : mainController.setDefaultCoinChartPeriod(chosen);

  return (
    <View>
      <ChartStateContext value={{ change, heldPoint }}>
        <ChartHeader coin={coin} period={period} onPressPeriod={choosePeriod} />
        {isFailed ? (
          <View style={[styles.chart, styles.failed]}>
            <NotLoaded isPart onRetry={retry} />
          </View>
        ) : (
          <View style={styles.chart} accessible role="img" aria-label={label}>
            <WaterMark />
            {isLine ? (
              <LineForm
                points={points}
                period={period}
                width={width}
                isLoading={isLoading}
                isSettling={isSettling}
              />
            ) : (
              <CandleForm candles={candles} period={period} width={width} isLoading={isLoading} t={t} />
            )}
            <ActivityIndicatorComponent
              isVisible={isLoading}
              wrapper={{ type: 'absolute', style: styles.loading }}
            />
          </View>
        )}
      </ChartStateContext>
      <ChartButtons coin={coin} type={type} measure={measure} onMeasure={setMeasure} t={t} />
    </View>
  );
}

const createStyles = ({ isDark }: Colors) =>
  StyleSheet.create({
    // From edge to edge of the screen, with room below for the dates.
    chart: { marginTop: 14, marginHorizontal: -16, marginBottom: 20 },
    failed: { height: CHART_HEIGHT, justifyContent: 'center' },
    loading: {
      pointerEvents: 'none',
      backgroundColor: isDark ? StyleGuide.palette.transparent2 : StyleGuide.palette.white10Custom,
    },
  });
