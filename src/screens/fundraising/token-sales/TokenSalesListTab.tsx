/*
 * Shows the search field and the endless list of token sales for the status of the surrounding
 * tab. `useTokenSales` supplies both the rows and the search handler, so typing changes the very
 * list drawn below. From here one gets to the settings of this status or to the project of a sale.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { FilterSettingsSearch } from '@/components/filters/FilterSettingsSearch';
import { ProjectCardPlaceholder } from '@/components/fundraising/ProjectCard';
import { EndlessList } from '@/components/lists/EndlessList';
import { NothingFound } from '@/components/loaded/NothingFound';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { Pressed } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';

import { useSaleStatus } from '../SaleTabs';
import { TokenSalesListItem } from './TokenSalesListItem';
import { useTokenSales } from './useTokenSales';

/** The sales of one status. */
export function TokenSalesListTab() {
  const status = useSaleStatus();
  const { t } = useLocale();
  const navigation = useNavigation();
  const openCoin = useOpenCoin();
  const { sales, hasFilters } = useTokenSales(status);

  // The status travels with the route, since the settings screen reads there which list it is to
  // change.
  const openSettings = () => {
    analyticsLogEvent(EnumAnalyticsEventType.IDO_LIST_FILTER_OPEN, [status]);
    navigation.navigate(RouteNames.TOKEN_SALES__LIST_SETTINGS, { status });
  };
  // Opens the project on its token sale tab and not on its usual first one.
  const openSale = (coin: Pressed) => {
    analyticsLogEvent(EnumAnalyticsEventType.IDO_CLICK_OPEN_COIN, [coin.key]);
    openCoin(coin, RouteNames.COIN_DETAIL__TAB_TOKEN_SALE);
  };

  // The place in the list is part of the key because a project may appear with more than one sale:
  // two sales of a become 'a 0' and 'a 1', where a bare key would clash.
  return (
    <>
      <FilterSettingsSearch
        onChangeText={sales.handleSearch}
        onNavigateToSetting={openSettings}
        isFilterIconFilled={hasFilters}
        containerStyle={styles.search}
      />
      <EndlessList
        of={sales}
        keyOf={({ key }, index) => `${key} ${index}`}
        renderItem={(sale) => <TokenSalesListItem item={sale} status={status} onPress={openSale} />}
        placeholder={<ProjectCardPlaceholder />}
        nothing={<NothingFound text={t('not_found_change_filters')} />}
      />
    </>
  );
}

const styles = StyleSheet.create({ search: { paddingHorizontal: 16, paddingVertical: 10 } });
