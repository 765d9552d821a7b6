import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterIcon } from '@/components/filters/FilterIcon';
import { hasActiveFilter } from '@/components/filters/hasActiveFilter';
import { toCoinsListQuery } from '@/controllers/filters/toCoinsListQuery';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { EnumCoinsList } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { initialFilter, type TCoinsListFilter } from '@/core/store';
import { useOpenAbove } from '@/hooks/useOpenAbove';

import { CurrencyTicker } from './CurrencyTicker';
import { PeriodButton, type PeriodChoice } from './PeriodButton';
import { ScrollViewHorizontalAdaptive } from './ScrollViewHorizontalAdaptive';
import { SortButton, type SortChoice } from './SortButton';

interface CoinsFilterButtonsProps {
  /** Shows the switch of the display currency. */
  currency?: boolean;
  /** Stands after the currency switch. */
  renderSwitcher?: ReactNode;
  period?: PeriodChoice;
  sort?: SortChoice;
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
}

/** The controls above a coin table; each is there only when the screen asks for it. */
export function CoinsFilterButtons({
  currency,
  renderSwitcher,
  period,
  sort,
  filter,
  filters,
  isActiveFilter,
  onPressFilters,
  coinListType,
  screen,
  rightRender,
}: CoinsFilterButtonsProps) {
  const openAbove = useOpenAbove();

  const log = (event: EnumAnalyticsEventType, ...values: string[]) => {
    if (screen === RouteNames.TABS_COINS) analyticsLogEvent(event, values);
  };
  const openFilters = () =>
    openAbove(RouteNames.COINS_LIST__FILTERS, RouteNames.COINS_LIST__FILTERS, { filters, coinListType });

  return (
    <View style={styles.toolbar}>
      <ScrollViewHorizontalAdaptive contentStyle={styles.group}>
        {currency && <CurrencyTicker screen={screen} />}
        {renderSwitcher}
        {period && (
          <PeriodButton
            {...period}
            onOpen={() => log(EnumAnalyticsEventType.TAB_COINS_FILTER_PERIOD_OPEN)}
            set={(chosen) => {
              period.set(chosen);
              log(EnumAnalyticsEventType.TAB_COINS_FILTER_PERIOD_SELECT, chosen);
            }}
          />
        )}
        {sort && (
          <SortButton
            {...sort}
            onOpen={() => log(EnumAnalyticsEventType.TAB_COINS_FILTER_SORT_OPEN)}
            set={(chosen) => {
              sort.set(chosen);
              log(EnumAnalyticsEventType.TAB_COINS_FILTER_SORT_SELECT, `${chosen.direction} ${chosen.value}`);
            }}
          />
        )}
      </ScrollViewHorizontalAdaptive>
      {filter && (
        <FilterIcon
          hasFilters={isActiveFilter || hasActiveFilter(toCoinsListQuery(filters ?? initialFilter))}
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
    paddingVertical: 8,
  },
  group: { gap: 8 },
});
