import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSheetModalCustom } from '@/components/BottomSheetModalCustom';
import { Icon } from '@/components/Icon';
import { SwitcherAnimated } from '@/components/SwitcherAnimated';
import { Touchable, type TouchableProps } from '@/components/Touchable';
import { useIconLabel } from '@/components/useIconLabel';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { EnumCoinChartType } from '@/core/enums';
import type { TCoinDetail } from '@/core/records';
import type { Translate } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type ImageName } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { CompareCoins } from '../comparison/CompareCoins';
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
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  const mainController = useController(MainController);
  const { modalTW } = useCoinDetail();
  const comparison = useRef<BottomSheetModal>(null);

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
          containerStyle={styles.pill}
        />
      ) : (
        <PillButton
          icon="full_size"
          label={t('COIN_WAGMI_CHART.full_chart')}
          disabled={!coin.existsOnTv}
          onPress={modalTW.show}
        />
      )}
      <PillButton label={t('COIN_WAGMI_CHART.compare')} onPress={() => comparison.current?.present()} />
      <SwitcherAnimated
        data={[
          { id: chart, icon: 'chart_line', accessibilityLabel: labelOf('chart_line') },
          { id: candle, icon: 'chart_candle', accessibilityLabel: labelOf('chart_candle') },
        ]}
        selectedItem={type}
        // Two forms: any press asks for the other one.
        onSelect={() => mainController.setDefaultCoinChartType(isLine ? candle : chart)}
        containerStyle={styles.pill}
      />
      <BottomSheetModalCustom
        forwardRef={comparison}
        title={t('BOTTOM_SHEET.COMPARE_COINS.title')}
        renderContent={() => <CompareCoins coin={coin} t={t} />}
      />
    </View>
  );
}

interface PillButtonProps extends TouchableProps {
  label: string;
  icon?: ImageName;
}

function PillButton({ label, icon, ...touchableProps }: PillButtonProps) {
  const styles = useThemeStyles(createStyles);
  const color = touchableProps.disabled ? styles.disabled : styles.enabled;

  return (
    <Touchable {...touchableProps} touchMargin={5} style={[styles.pill, styles.button]}>
      {icon && <Icon name={icon} size={14} {...color} />}
      <Typography type={TypographyTypes.SEMIBOLD12} {...color}>
        {label}
      </Typography>
    </Touchable>
  );
}

const createStyles = (isDark: boolean) => {
  const { palette } = StyleGuide;
  return {
    ...StyleSheet.create({
      row: {
        marginTop: 12,
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems: 'center',
        justifyContent: 'space-between',
        gap: 8,
      },
      pill: { height: 34, borderRadius: 20 },
      button: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: 6,
        paddingHorizontal: 14,
        backgroundColor: isDark
          ? palette['DM_Color/Controls/Sgmtd/Backgound']
          : palette['LM_Color/Controls/Sgmtd/Backgound'],
      },
    }),
    enabled: { color: isDark ? palette['DM_Color/Line/Primary'] : palette['LM_Color/Line/Primary'] },
    disabled: { color: isDark ? palette.Darkmood_Content_tretiary : palette.Lightmood_Content_Tretiary },
  };
};
