import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { CoinsListItem } from '@/components/coins/CoinsListItem';
import { CoinsListSkeleton } from '@/components/lists/CoinsListSkeleton';
import type { SortRecord } from '@/components/filters/sortRecord';
import { row } from '@/components/lists/listStyles';
import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import type { COINS_LIST_MODE, EnumPeriod, EnumTypePrice, TListSort } from '@/core/enums';
import { RouteNames } from '@/core/routes';

import { toQuestion } from './coinPages';
import { Table } from './Table';
import { TableMessage } from './TableMessage';
import { TableSkeleton } from './TableSkeleton';
import { useCoinPages } from './useCoinPages';

interface CoinsListProps {
  coinsListMode: COINS_LIST_MODE;
  sort?: SortRecord<TListSort>;
  period: EnumPeriod;
  /** Request fields; a filter with nothing set has none. */
  filters?: Record<string, string | number | undefined>;
  typePrice?: EnumTypePrice;
  tableFilter: ReactElement;
  tableHeader: ReactElement;
}

/** The coins that the service finds for a mode, a sort, a period and a filter; more of them at its end. */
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
  const question = toQuestion(coinsListMode, sort, period, filters);
  const { coins, isLoading, isFailed, isRefreshing, isLoadingMore, refresh, loadMore } =
    useCoinPages(question);

  const openCoin = (coinKey: string) =>
    navigation.navigate(RouteNames.COIN_DETAIL_STACK, {
      screen: RouteNames.COIN_DETAIL__MAIN,
      params: { coinKey },
    });

  return (
    <Table
      toolbar={tableFilter}
      titles={tableHeader}
      rows={coins}
      renderRow={(coin) => <CoinsListItem data={coin} typePrice={typePrice} onPress={openCoin} />}
      pictureOf={readCoinIcon}
      empty={isLoading ? <TableSkeleton /> : <TableMessage isFailed={isFailed} />}
      footer={
        <View style={styles.footer}>
          {isLoadingMore && <CoinsListSkeleton />}
          <TabNavigatorHeight />
        </View>
      }
      isRefreshing={isRefreshing}
      onRefresh={refresh}
      onEndReached={loadMore}
      question={JSON.stringify(question)}
    />
  );
}

const styles = StyleSheet.create({ footer: { paddingHorizontal: row.inset } });
