import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CoinsListItem } from '@/components/coins/CoinsListItem';
import { sortCoins } from '@/components/coins/sortCoins';
import { FilterSettingsSearch } from '@/components/filters/FilterSettingsSearch';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { CoinListHeaderWrapper } from '@/components/lists/CoinListHeaderWrapper';
import type { SortRecord } from '@/components/lists/sortRecord';
import { Table } from '@/components/lists/Table';
import { WidgetList } from '@/components/market-widgets/WidgetList';
import { EnumPeriod, EnumWidgetsPeriod, TListSort, TSortDirection } from '@/core/enums';
import { arrange } from '@/hooks/loaded';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';

import { findCoins } from './findCoins';
import { toRow } from './toRow';
import { useFundPortfolio } from './useFundPortfolio';

/** What a fund has invested in, and how these coins do together. */
export function FundDetailPortfolio() {
  const { t } = useLocale();
  const openCoin = useOpenCoin();
  const [text, setText] = useState('');
  const [period, setPeriod] = useState<EnumWidgetsPeriod>(EnumWidgetsPeriod['30D']);
  const [sort, setSort] = useState<SortRecord<TListSort>>({
    value: TListSort.MARKET_CAP,
    direction: TSortDirection.DESC,
  });
  const { coins, movers, series } = useFundPortfolio(period);

  return (
    <Table
      of={arrange(coins, (known) => sortCoins(findCoins(known, text), sort, DAY))}
      toolbar={
        <>
          <WidgetList
            marketCapAndVolumeData={series}
            gainersLosersData={movers}
            period={period}
            setPeriod={setPeriod}
          />
          <FilterSettingsSearch onChangeText={setText} isHiddenFilterIcon containerStyle={styles.search} />
        </>
      }
      titles={
        <CoinListHeaderWrapper
          selected={sort}
          onSelect={setSort}
          data={[
            { id: TListSort.NAME, text: t('table_header_name'), selectPosition: 'right' },
            { id: TListSort.PRICE_CHANGE, text: t('table_header_price/24h'), selectPosition: 'right' },
            { id: TListSort.MARKET_CAP, text: t('table_header_m.cap/volume'), selectPosition: 'left' },
          ]}
        />
      }
      renderRow={(coin) => <CoinsListItem data={toRow(coin)} onPress={openCoin} />}
      nothing={<EmptyResultComponent text={text.trim()} />}
      footer={<BottomSafeArea />}
      question={`${sort.value} ${sort.direction}`}
    />
  );
}

const DAY = EnumPeriod['24H'];

const styles = StyleSheet.create({ search: { paddingHorizontal: 16, paddingVertical: 10 } });
