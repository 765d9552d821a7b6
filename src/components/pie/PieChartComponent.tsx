import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useGetRAppSchemaIsDark } from '@/core/store';
import { useWords } from '@/i18n';
import { TypographyTypes } from '@/theme';

import { AllocationLegend } from './AllocationLegend';
import { calcCoinsAllocation, type AllocationPart, type Holding } from './calcCoinsAllocation';
import { chartColor } from './chartColors';
import { Donut } from './Donut';
import type { Ring } from './drawSlices';
import { OtherAssetsSheet } from './OtherAssetsSheet';
import { SelectedPart } from './SelectedPart';

interface PieChartComponentProps {
  data?: readonly Holding[];
  maxMainAssets?: number;
  /** Selects that part whenever the number changes; presses select others in between. */
  selectedIndex?: number;
  /** Whether amounts are shown or hidden. Undefined when the parts are mere shares, which always show. */
  isShowPrice?: boolean;
  onPressCoin?: (part: AllocationPart) => void;
  /** Takes the place of the texts in the middle of the ring. */
  renderSelectedItem?: (part: AllocationPart) => ReactNode;
  typographyTypePercent?: TypographyTypes;
  typographyTypeSymbol?: TypographyTypes;
  typographyTypeAssetListItemPercent?: TypographyTypes;
  typographyTypeAssetListItem?: TypographyTypes;
  pie?: Ring;
  /** The side of the square around a ring that isn't of the usual size. */
  pieSize?: number;
  stylePieChartView?: StyleProp<ViewStyle>;
  isHideAssetsList?: boolean;
  styleItemsContainer?: StyleProp<ViewStyle>;
}

/** How a whole splits into parts: a ring of slices around the selected one, with a legend below. */
export function PieChartComponent({
  data = [],
  maxMainAssets,
  selectedIndex,
  isShowPrice,
  onPressCoin,
  renderSelectedItem,
  typographyTypePercent,
  typographyTypeSymbol,
  typographyTypeAssetListItemPercent,
  typographyTypeAssetListItem,
  pie,
  pieSize,
  stylePieChartView,
  isHideAssetsList = false,
  styleItemsContainer,
}: PieChartComponentProps) {
  const isDark = useGetRAppSchemaIsDark();
  const words = useWords();
  const sheet = useRef<SheetHandle>(null);
  const [choice, setChoice] = useState<{ key?: string; asked?: number }>();

  const allocation = calcCoinsAllocation({ data, maxMainAssets });
  if (!allocation?.chartData.length) return null;
  const { mainAssets, otherAssets, chartData } = allocation;
  const mainCount = mainAssets.data.length;

  const others = {
    key: 'Others',
    name: words.others,
    symbol: words.others,
    percent: otherAssets.totalPercent,
    quantityUSD: otherAssets.totalUSD,
  };
  // Parts change places while amounts arrive, and the one that was pressed goes along.
  const chosen = choice?.asked === selectedIndex ? chartData.findIndex(({ key }) => key === choice?.key) : -1;
  const selected = chosen < 0 ? Math.min(selectedIndex ?? 0, chartData.length - 1) : chosen;
  const selectedPart = mainAssets.data[selected] ?? others;
  const select = (index: number) => setChoice({ key: chartData[index]?.key, asked: selectedIndex });

  return (
    <View style={styles.container}>
      <Donut
        slices={chartData.map(({ percent }, index) => ({ percent, color: chartColor(index, isDark) }))}
        selected={selected}
        onSelect={select}
        ring={pie}
        size={pieSize}
        style={stylePieChartView}
      >
        {renderSelectedItem ? (
          renderSelectedItem(selectedPart)
        ) : (
          <SelectedPart
            part={selectedPart}
            isShowPrice={isShowPrice}
            typographyTypePercent={typographyTypePercent}
            typographyTypeSymbol={typographyTypeSymbol}
          />
        )}
      </Donut>

      {!isHideAssetsList && (
        <AllocationLegend
          parts={mainAssets.data}
          hasOthers={otherAssets.data.length > 0}
          selected={selected}
          onSelect={select}
          onPressOthers={() => {
            select(mainCount);
            sheet.current?.present();
          }}
          typographyTypePercent={typographyTypeAssetListItemPercent}
          typographyTypeSymbol={typographyTypeAssetListItem}
          style={styleItemsContainer}
        />
      )}

      <OtherAssetsSheet
        forwardRef={sheet}
        parts={otherAssets.data}
        totalPercent={otherAssets.totalPercent}
        color={chartColor(mainCount, isDark)}
        isShowPrice={isShowPrice}
        onPressCoin={onPressCoin}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
});
