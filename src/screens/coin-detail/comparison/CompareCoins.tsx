import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitcherAnimated } from '@/components/controls/SwitcherAnimated';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import type { TCoinDetail } from '@/core/records';
import type { Translate } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

import { ChartSelectPeriodRow } from '../chart/ChartSelectPeriodRow';
import type { ChartMeasure } from '../chart/chartSeries';
import { CompareCoinsHeader } from './CompareCoinsHeader';
import { CompareCoinsMarketData } from './CompareCoinsMarketData';
import { CompareCoinsSearchCoins } from './CompareCoinsSearchCoins';
import { COMPARISON_HEIGHT, ComparisonChart } from './ComparisonChart';
import { useCoinColors } from './useCoinColors';
import { useComparison, type Side } from './useComparison';

interface CompareCoinsProps {
  coin: TCoinDetail;
  /** A sheet is drawn outside the screen, whose texts it shows. */
  t: Translate;
}

/** Two coins over the same time, and their figures side by side. */
export function CompareCoins({ coin, t }: CompareCoinsProps) {
  const colors = useCoinColors();
  const comparison = useComparison(coin);
  const { sides, period, isLoading, isFailed, retry, choosePeriod, chooseCoin } = comparison;
  const [measure, setMeasure] = useState<ChartMeasure>('price');
  const [replaced, setReplaced] = useState<Side>();
  const [first, second] = sides;

  if (replaced !== undefined) {
    return (
      <CompareCoinsSearchCoins
        selectedCoinKey={sides[replaced].key}
        disabledCoinKey={sides[replaced ? 0 : 1].key}
        onPress={(key) => {
          chooseCoin(replaced, key);
          setReplaced(undefined);
        }}
        onClose={() => setReplaced(undefined)}
        t={t}
      />
    );
  }

  return (
    <View style={styles.column}>
      <CompareCoinsHeader
        coin1={first.coin}
        coin2={second.coin}
        chart1={first.line[measure]}
        chart2={second.line[measure]}
        isFailed={comparison.lacksCoins}
        onPressCoin1={() => setReplaced(0)}
        onPressCoin2={() => setReplaced(1)}
        t={t}
      />
      <ChartSelectPeriodRow period={period} onPress={choosePeriod} t={t} />
      <View style={styles.legend}>
        {sides.map(({ key, coin: shown }, side) =>
          shown ? (
            <View key={key} style={styles.entry}>
              <Typography type={TypographyTypes.SEMIBOLD12} tone="main">
                {shown.symbol}
              </Typography>
              <View style={[styles.dot, { backgroundColor: colors[side] }]} />
            </View>
          ) : null,
        )}
      </View>
      {isFailed ? (
        <View style={styles.failed}>
          <NotLoaded isPart onRetry={retry} />
        </View>
      ) : (
        <ComparisonChart
          lines={[first.line[measure], second.line[measure]]}
          period={period}
          isLoading={isLoading}
        />
      )}
      <SwitcherAnimated
        data={[
          { id: 'price', label: t('BOTTOM_SHEET.COMPARE_COINS.switch.price') },
          { id: 'marketCap', label: t('BOTTOM_SHEET.COMPARE_COINS.switch.market_cap') },
        ]}
        selectedItem={measure}
        onSelect={setMeasure}
        itemStyle={StyleGuide.commonStyles.fl1}
      />
      {first.coin && second.coin ? (
        <CompareCoinsMarketData coin1={first.coin} coin2={second.coin} t={t} />
      ) : (
        // One press above brings back both.
        comparison.lacksCoins && !isFailed && <NotLoaded isPart onRetry={comparison.retryCoins} />
      )}
      <BottomSafeArea />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingTop: 16, gap: 16 },
  legend: { flexDirection: 'row', gap: 16 },
  failed: { height: COMPARISON_HEIGHT, marginBottom: 20, justifyContent: 'center' },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
