import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { CoinsFilterButtons } from '@/components/coins/CoinsFilterButtons';
import { SwitcherAnimated } from '@/components/controls/SwitcherAnimated';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { CoinListHeaderWrapper } from '@/components/lists/CoinListHeaderWrapper';
import type { SortRecord } from '@/components/lists/sortRecord';
import { Table } from '@/components/lists/Table';
import { EnumPeriod, TListSort, TSortDirection } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

import { sortSummaries } from './summaries';
import { SummaryRow } from './SummaryRow';
import { useSummaries } from './useSummaries';

/** Every category or tag of coins with its size and change. */
export function Categories() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const summaries = useSummaries();
  const [shown, setShown] = useState<'categories' | 'tags'>('categories');
  const [period, setPeriod] = useState<EnumPeriod>(EnumPeriod['24H']);
  const [sort, setSort] = useState<SortRecord<TListSort>>({
    value: TListSort.MARKET_CAP,
    direction: TSortDirection.DESC,
  });
  const { data, ...loading } = summaries[shown];

  const open = (slug: string) =>
    navigation.navigate(RouteNames.COINS_CATEGORIES_STACK, {
      screen: shown === 'tags' ? RouteNames.COINS_CATEGORIES__TAGS : RouteNames.COINS_CATEGORIES__CATEGORIES,
      params: { slug },
    });

  return (
    <Table
      of={{ ...loading, data: data && sortSummaries(data, sort, period) }}
      toolbar={
        <CoinsFilterButtons
          screen={RouteNames.COINS_LIST__TAB_CATEGORIES}
          renderSwitcher={
            <SwitcherAnimated
              data={[
                { id: 'categories', label: t('switcher_categories') },
                { id: 'tags', label: t('switcher_subcategories') },
              ]}
              selectedItem={shown}
              onSelect={setShown}
            />
          }
          period={{ selected: period, set: setPeriod }}
        />
      }
      titles={
        <CoinListHeaderWrapper
          selected={sort}
          onSelect={setSort}
          data={[
            { id: TListSort.NAME, text: t('table_header_name'), selectPosition: 'right' },
            undefined,
            {
              id: [TListSort.MARKET_CAP, TListSort.PRICE_CHANGE],
              text: `${t('table_header_m.cap')} / ${t(`PERIODS.${period}`)} %`,
              selectPosition: 'left|right',
            },
          ]}
        />
      }
      renderRow={(summary) => <SummaryRow summary={summary} period={period} onPress={open} />}
      footer={<TabNavigatorHeight />}
      question={`${shown} ${sort.value} ${sort.direction}`}
    />
  );
}
