import type { ReactElement } from 'react';

import { CoinsListItem } from '@/components/coins/CoinsListItem';
import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import type { SortRecord } from '@/components/lists/sortRecord';
import { Table } from '@/components/lists/Table';
import { NothingFound } from '@/components/loaded/NothingFound';
import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import type { COINS_LIST_MODE, EnumPeriod, EnumTypePrice, TListSort } from '@/core/enums';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { usePages } from '@/hooks/usePages';
import { useLocale } from '@/i18n';

import { coinPages, questionOf, toQuery } from './coinPages';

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
  const openCoin = useOpenCoin();
  const coinsController = useController(CoinsController);
  const query = toQuery(coinsListMode, sort, period, filters);
  const coins = usePages(questionOf(query), coinPages(coinsController, query));
  const { t } = useLocale();

  return (
    <Table
      of={coins}
      toolbar={tableFilter}
      titles={tableHeader}
      renderRow={(coin) => <CoinsListItem data={coin} typePrice={typePrice} onPress={openCoin} />}
      nothing={<NothingFound text={t('not_found_change_filters')} />}
      footer={<TabNavigatorHeight />}
      question={JSON.stringify(query)}
    />
  );
}
