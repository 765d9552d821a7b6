import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CoinsListItem } from '@/components/CoinsListItem';
import { CoinsListSkeleton } from '@/components/CoinsListSkeleton';
import { CoinsListStickyHeader } from '@/components/CoinsListStickyHeader';
import { RefreshControlComponent } from '@/components/RefreshControlComponent';
import { TabNavigatorHeight } from '@/components/TabNavigatorHeight';
import type { SortRecord } from '@/components/filters/sortRecord';
import type { COINS_LIST_MODE, EnumPeriod, EnumTypePrice, TListSort } from '@/core/enums';
import type { TCoinListItem } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLocale, useLocaleGlobal } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { CoinListSkeletons } from './CoinListSkeletons';
import { useCoinPages } from './useCoinPages';
import { useTableScroll } from './useTableScroll';

interface CoinsListProps {
  coinsListMode: COINS_LIST_MODE;
  sort?: SortRecord<TListSort>;
  period: EnumPeriod;
  /** Request fields; a filter with nothing set has none. */
  filters?: Record<string, string | number | undefined>;
  typePrice?: EnumTypePrice;
  /** Scrolls away with the rows. */
  tableFilter: ReactElement;
  /** Stays at the top. */
  tableHeader: ReactElement;
}

export function CoinsList({
  coinsListMode,
  sort,
  period,
  filters,
  typePrice,
  tableFilter,
  tableHeader,
}: CoinsListProps) {
  const navigation = useNavigation();
  const { scrollOffset, onScroll } = useTableScroll();
  const { coins, isLoading, isFailed, isRefreshing, isLoadingMore, refresh, loadMore } = useCoinPages({
    mode: coinsListMode,
    orderBy: sort?.value,
    orderDirection: sort?.direction,
    period,
    ...filters,
  });

  const openCoin = (coinKey: string) =>
    navigation.navigate(RouteNames.COIN_DETAIL_STACK, {
      screen: RouteNames.COIN_DETAIL__MAIN,
      params: { coinKey },
    });

  return (
    <CoinsListStickyHeader<TCoinListItem>
      HeaderComponent={tableFilter}
      ListHeaderComponent={tableHeader}
      scrollOffset={scrollOffset}
      listProps={{
        data: coins,
        renderItem: ({ item }) => (
          <View style={styles.row}>
            <CoinsListItem data={item} typePrice={typePrice} onPress={openCoin} />
          </View>
        ),
        ListEmptyComponent: isLoading ? <CoinListSkeletons /> : <NoCoins isFailed={isFailed} />,
        ListFooterComponent: (
          <View style={styles.row}>
            {isLoadingMore && <CoinsListSkeleton />}
            <TabNavigatorHeight />
          </View>
        ),
        refreshControl: <RefreshControlComponent refreshing={isRefreshing} onRefresh={refresh} />,
        onEndReached: loadMore,
        onScroll,
      }}
    />
  );
}

function NoCoins({ isFailed }: { isFailed: boolean }) {
  const textStyles = useThemeStyles(createTextStyles);
  const { height } = useWindowDimensions();
  const { t } = useLocale();
  const { t: tError } = useLocaleGlobal({ screen: 'ERROR_SCREEN' });

  return (
    <Typography
      type={TypographyTypes.REGULAR15}
      style={[textStyles.notFound, { marginTop: height / 4 }]}
      role="status"
    >
      {isFailed ? tError('something_went_wrong') : t('not_found_change_filters')}
    </Typography>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 16 } });

const createTextStyles = (isDark: boolean) =>
  StyleSheet.create({
    notFound: {
      textAlign: 'center',
      color: isDark ? StyleGuide.palette.blackGrey : StyleGuide.palette.grey,
    },
  });
