import { StyleSheet, View } from 'react-native';

import { useWriteAmount } from '@/components/coins/useWriteAmount';
import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import { EnumHomeMarketWidgetType as Widget } from '@/core/enums';
import { formatPrice } from '@/core/format';
import type { TMarketWidgets } from '@/core/records';
import { useGetHomeMarketSecondWidget } from '@/core/store';
import { useLocaleGlobal } from '@/i18n';
import { StyleGuide } from '@/theme';

import { AltCoinIndex } from './AltCoinIndex';
import { ChartWidget } from './ChartWidget';
import { FearGreed } from './FearGreed';
import type { WidgetChoice } from './MarketWidgetItemContainer';

/** The widgets that can stand beside the mood of the market; nothing for those that the service didn't send. */
function useSecondWidgets({ btcDominanceChart, marketCapChart, altcoinIndex }: TMarketWidgets) {
  const { t } = useLocaleGlobal({ screen: 'HOME' });
  const writeAmount = useWriteAmount();

  return {
    [Widget.btc_dominance]: (choice?: WidgetChoice) =>
      btcDominanceChart && (
        <ChartWidget
          {...choice}
          title={t('MARKET_WIDGETS.BTC_DOMINANCE.title')}
          headline={`${formatPrice(btcDominanceChart.btcDominance, { withLetters: true })}%`}
          change={btcDominanceChart.changePercent}
          values={btcDominanceChart.values}
        />
      ),
    [Widget.altcoin_index]: (choice?: WidgetChoice) =>
      altcoinIndex && <AltCoinIndex {...choice} current={altcoinIndex.current} t={t} />,
    [Widget.market_cap]: (choice?: WidgetChoice) =>
      marketCapChart && (
        <ChartWidget
          {...choice}
          title={t('MARKET_WIDGETS.MARKET_CAP.title')}
          headline={writeAmount(marketCapChart.current, { withLetters: true })}
          change={marketCapChart.percentChange}
          values={marketCapChart.values}
        />
      ),
  };
}

/** The mood of the market, and the widget that the person chose to see beside it. */
export function MarketWidgets({ data }: { data: TMarketWidgets }) {
  const { t } = useLocaleGlobal({ screen: 'HOME' });
  const second = useSecondWidgets(data)[useGetHomeMarketSecondWidget()];

  return (
    <View style={styles.row}>
      <FearGreed value={data.fearAndGreedIndex?.today || 0} t={t} />
      <View style={StyleGuide.commonStyles.fl1}>{second?.()}</View>
    </View>
  );
}

interface WidgetChoicesProps {
  data: TMarketWidgets;
  selected: Widget;
  onChange: (widget: Widget) => void;
}

const offered = [Widget.btc_dominance, Widget.altcoin_index, Widget.market_cap];

/** The widgets to choose from. */
export function WidgetChoices({ data, selected, onChange }: WidgetChoicesProps) {
  const widgets = useSecondWidgets(data);
  return (
    <View style={styles.column} accessibilityRole="radiogroup">
      {offered.map((widget) => {
        const isSelected = widget === selected;
        const content = widgets[widget]({ isSelectable: true, isSelected });
        if (!content || (widget === Widget.altcoin_index && !data.altcoinIndex?.current)) return null;
        return (
          <TouchableScaleAnimated
            key={widget}
            onPress={() => onChange(widget)}
            accessibilityRole="radio"
            aria-checked={isSelected}
          >
            {content}
          </TouchableScaleAnimated>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  column: { gap: 8 },
});
