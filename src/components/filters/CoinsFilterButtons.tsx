import { StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { EnumCoinsList, EnumPeriod } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { initialFilter, type TCoinsListFilter } from '@/core/store';

import { CurrencyTicker } from './CurrencyTicker';
import { FilterIcon } from './FilterIcon';
import { hasActiveFilter } from './hasActiveFilter';
import { ScrollViewHorizontalAdaptive } from './ScrollViewHorizontalAdaptive';
type PeriodChoice = { selected: EnumPeriod; set: (period: EnumPeriod) => void };

interface CoinsFilterButtonsProps {
  /** Shows the switch of the display currency. */
  currency?: boolean;
  /** Stands after the currency switch. */
  renderSwitcher?: ReactNode;
  period?: PeriodChoice;
  /** Shows the filter icon. */
  filter?: boolean;
  filters?: TCoinsListFilter;
  /** Lights the icon's dot whatever `filters` holds. */
  isActiveFilter?: boolean;
  /** Takes the place of the coin-list filter. */
  onPressFilters?: () => void;
  /** The list that the filter belongs to. */
  coinListType?: EnumCoinsList;
  /** The host's route; only the coins tab logs what is pressed. */
  screen?: string;
  rightRender?: () => ReactNode;
  filterStyle?: {
    filterContainer?: StyleProp<ViewStyle>;
    filterWrapper?: StyleProp<ViewStyle>;
    filterItemBtn?: StyleProp<ViewStyle>;
    filterItemText?: StyleProp<TextStyle>;
  };
}

/** The controls above a coin table; each is there only when the screen asks for it. */
export function CoinsFilterButtons({
  currency,
  renderSwitcher,
  filter,
  filters,
  isActiveFilter,
  onPressFilters,
  coinListType,
  screen,
  rightRender,
  filterStyle,
}: CoinsFilterButtonsProps) {
  const navigation = useNavigation();

  const openFilters = () =>
    navigation.dispatch(
      StackActions.push(RouteNames.COINS_LIST__FILTERS, {
        screen: RouteNames.COINS_LIST__FILTERS,
        params: { filters, coinListType },
      }),
    );

  return (
    <View style={[styles.toolbar, filterStyle?.filterContainer]}>
      <ScrollViewHorizontalAdaptive contentStyle={[styles.group, filterStyle?.filterWrapper]}>
        {currency && <CurrencyTicker screen={screen} />}
        {renderSwitcher}
      </ScrollViewHorizontalAdaptive>
      {filter && (
        <FilterIcon
          hasFilters={isActiveFilter || hasActiveFilter(filters ?? initialFilter)}
          onPress={onPressFilters ?? openFilters}
        />
      )}
      {rightRender?.()}
    </View>
  );
}

const styles = StyleSheet.create({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 16,
  },
  group: { gap: 8 },
});
