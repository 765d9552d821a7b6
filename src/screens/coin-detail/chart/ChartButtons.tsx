import { StyleSheet, View } from 'react-native';

import { Pill } from '@/components/controls/Pill';
import { SwitcherAnimated } from '@/components/controls/SwitcherAnimated';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { EnumCoinChartType } from '@/core/enums';
import type { TCoinDetail } from '@/core/records';
import type { Translate } from '@/i18n';

import { useCoinDetail } from '../CoinDetailContext';
import { CompareButton } from '../comparison/CompareButton';
import type { ChartMeasure } from './chartSeries';

interface ChartButtonsProps {
  coin: TCoinDetail;
  type: EnumCoinChartType;
  measure: ChartMeasure;
  onMeasure: (measure: ChartMeasure) => void;
  t: Translate;
}

/** What the chart shows, and the ways to other charts. */
export function ChartButtons({ coin, type, measure, onMeasure, t }: ChartButtonsProps) {
  const labelOf = useIconLabel();
  const mainController = useController(MainController);
  const { modalTW } = useCoinDetail();

  const { chart, candle } = EnumCoinChartType;
  const isLine = type === chart;

  return (
    <View style={styles.row}>
      {isLine ? (
        <SwitcherAnimated
          data={[
            { id: 'price', label: t('COIN_WAGMI_CHART.chart_switch_price') },
            { id: 'marketCap', label: t('COIN_WAGMI_CHART.chart_switch_market_cap') },
          ]}
          selectedItem={measure}
          onSelect={onMeasure}
          containerStyle={styles.switch}
        />
      ) : (
        <Pill
          icon="full_size"
          text={t('COIN_WAGMI_CHART.full_chart')}
          disabled={!coin.existsOnTv}
          onPress={modalTW.show}
        />
      )}
      <View style={styles.next}>
        <CompareButton coin={coin} t={t} />
        <SwitcherAnimated
          data={[
            { id: chart, icon: 'chart_line', accessibilityLabel: labelOf('chart_line') },
            { id: candle, icon: 'chart_candle', accessibilityLabel: labelOf('chart_candle') },
          ]}
          selectedItem={type}
          // Two forms: any press asks for the other one.
          onSelect={() => mainController.setDefaultCoinChartType(isLine ? candle : chart)}
          containerStyle={styles.switch}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    marginTop: 12,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
  },
  switch: { height: 34 },
  // Both go to the next row where they find no room.
  next: { flexGrow: 1, flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
});
