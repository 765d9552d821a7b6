import { useState } from 'react';
import { View } from 'react-native';

import { useReveal } from '@/components/chart/Unrolled';
import { findPercentChange } from '@/components/coins/findPercentChange';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { ListComponentsHeader } from '@/components/lists/ListComponentsHeader';
import { nextCoinSort, type SortRecord } from '@/components/lists/sortRecord';
import { Table } from '@/components/lists/Table';
import { useController } from '@/controllers/useController';
import { WatchListController } from '@/controllers/WatchListController';
import { EnumPeriod, EnumWatchListDisplayMethods, TListSort, TSortDirection } from '@/core/enums';
import { quietly } from '@/core/quietly';
import type { TCoinListItem, TWatchList } from '@/core/records';
import { RouteNames } from '@/core/routes';
import {
  useGetRAppCurrencySymbol,
  useGetRSelectedWatchListCoins,
  useGetRSelectedWatchListCoinsIsFailed,
  useGetRSelectedWatchListCoinsIsLoading,
} from '@/core/store';
import { arrange, type Loaded } from '@/hooks/loaded';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { findShownCoins } from './shownCoins';
import { useAddCoins } from './useAddCoins';
import { usePriceHistory } from './usePriceHistory';
import { WatchListCoinsEmpty } from './WatchListCoinsEmpty';
import { WatchListCoinTableItem } from './WatchListCoinTableItem';
import { CARD_GAP, CardSkeleton, WatchListCoinWithChart } from './WatchListCoinWithChart';
import { WatchListToolbar } from './WatchListToolbar';

interface WatchedCoinsProps {
  watchList: TWatchList;
  method: EnumWatchListDisplayMethods;
}

/** The coins of a watchlist as a table or as cards with their charts, sorted and searched. */
export function WatchedCoins({ watchList, method }: WatchedCoinsProps) {
  const openCoin = useOpenCoin();
  const { t } = useLocale();
  const watchListController = useController(WatchListController);
  const addCoins = useAddCoins();
  const loaded = useCoins(watchList);
  const [period, setPeriod] = useState<EnumPeriod>(EnumPeriod['24H']);
  const [sort, setSort] = useState<SortRecord<TListSort>>({
    value: TListSort.PRICE_CHANGE,
    direction: TSortDirection.DESC,
  });
  const currency = useGetRAppCurrencySymbol();
  const [query, setQuery] = useState('');

  const isTable = method === EnumWatchListDisplayMethods.table;
  const history = usePriceHistory(loaded.data, period);
  const reveal = useReveal(history !== undefined);
  const coins = findShownCoins({
    coins: loaded.data ?? [],
    query,
    sort,
    period,
    currency,
    history: isTable ? undefined : history,
  });

  const removeCoin = (coinKey: string) =>
    quietly(() =>
      watchListController.setCoinsToWatchList(
        { add: [], remove: [coinKey] },
        watchList.id,
        RouteNames.WATCHLIST_COINS__MAIN,
      ),
    );

  const sortByColumn = (key: string) => setSort(nextCoinSort(sort, key) ?? sort);
  const column = (id: TListSort, text: string, selectPosition: 'left' | 'right') => ({
    id,
    text,
    selectPosition,
    onPress: sortByColumn,
  });
  const frame = {
    question: `${watchList.id} ${query} ${sort.value} ${sort.direction}`,
    footer: <TabNavigatorHeight />,
    nothing: (
      <WatchListCoinsEmpty isSearched={Boolean(loaded.data?.length)} onAdd={() => addCoins(watchList)} />
    ),
  };
  const card = (coin: TCoinListItem) => (
    <WatchListCoinWithChart
      key={coin.key}
      data={coin}
      displayMethod={method}
      period={period}
      historicalPrices={history}
      reveal={reveal}
      onPress={openCoin}
    />
  );
  const isCompact = method === EnumWatchListDisplayMethods.chartCompact;

  return (
    <View style={StyleGuide.commonStyles.fl1}>
      <WatchListToolbar
        period={{ selected: period, set: setPeriod }}
        sort={isTable ? undefined : { selected: sort, set: setSort }}
        query={query}
        onSearch={setQuery}
      />
      {isTable ? (
        <Table
          {...frame}
          of={arrange(loaded, () => coins)}
          titles={
            <ListComponentsHeader
              selected={sort}
              data={[
                column(TListSort.RANK, t('table.header.rank'), 'right'),
                column(
                  TListSort.PRICE_CHANGE,
                  t('table.header.price/$period', { period: t(`PERIODS.${period}`) }),
                  'right',
                ),
                column(TListSort.MARKET_CAP, t('table.header.m_cap/volume'), 'left'),
              ]}
            />
          }
          renderRow={(coin) => (
            <WatchListCoinTableItem
              data={coin}
              change={findPercentChange({ coin, period, currency })}
              onPress={openCoin}
              onDelete={removeCoin}
            />
          )}
          keyOf={({ key }) => key}
        />
      ) : (
        <Table
          key={method}
          {...frame}
          of={arrange(loaded, () => inRows(coins, isCompact ? 2 : 1))}
          placeholder={<CardSkeleton />}
          renderRow={(row) => (
            <View style={cardsStyle}>
              {row.map(card)}
              {isCompact && row.length === 1 && <View style={StyleGuide.commonStyles.fl1} />}
            </View>
          )}
        />
      )}
    </View>
  );
}

const cardsStyle = { flexDirection: 'row', gap: CARD_GAP, paddingBottom: CARD_GAP } as const;

function inRows(coins: TCoinListItem[], size: number) {
  return Array.from({ length: Math.ceil(coins.length / size) }, (_, row) =>
    coins.slice(row * size, (row + 1) * size),
  );
}

/** The coins of the selected list. */
function useCoins(watchList: TWatchList): Loaded<TCoinListItem[]> {
  const watchListController = useController(WatchListController);
  const data = useGetRSelectedWatchListCoins();
  const isLoading = useGetRSelectedWatchListCoinsIsLoading();
  const isFailed = useGetRSelectedWatchListCoinsIsFailed();
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refresh = async () => {
    setIsRefreshing(true);
    await watchListController.renewWatchLists();
    setIsRefreshing(false);
  };
  // A first coin may have been added a moment ago.
  const isMissing = !data || (!data.length && watchList.coins.length > 0);
  return { data, isLoading: isLoading && isMissing, isFailed, isRefreshing, refresh };
}
