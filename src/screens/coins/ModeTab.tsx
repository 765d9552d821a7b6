import { useState } from 'react';

import { CoinsFilterButtons } from '@/components/coins/CoinsFilterButtons';
import { CoinListHeaderWrapper } from '@/components/lists/CoinListHeaderWrapper';
import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { TListSort, type EnumPeriod } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import type { TCoinsListFilter } from '@/core/store';
import { useLocale } from '@/i18n';

import { CoinsList } from './CoinsList';
import { FIRST_PERIOD, type Mode } from './modes';

/** The market in one of its modes, with a period, a sort and a filter of its own. */
export function ModeTab({
  listType,
  mode,
  defaultSort,
  firstColumn,
  thirdColumn,
  typePrice,
  filter,
}: Mode & { filter: TCoinsListFilter }) {
  const { t } = useLocale();
  const coinsController = useController(CoinsController);
  const [period, setPeriod] = useState<EnumPeriod>(FIRST_PERIOD);
  const [sort, setSort] = useState(defaultSort);

  return (
    <CoinsList
      coinsListMode={mode}
      sort={sort}
      period={period}
      filters={coinsController.getCoinsListFilters(filter)}
      typePrice={typePrice}
      tableFilter={
        <CoinsFilterButtons
          currency
          filter
          filters={filter}
          coinListType={listType}
          period={{ selected: period, set: setPeriod }}
          screen={RouteNames.TABS_COINS}
        />
      }
      tableHeader={
        <CoinListHeaderWrapper
          selected={sort}
          onSelect={setSort}
          data={[
            { id: firstColumn.id, text: t(firstColumn.title), selectPosition: 'right' },
            {
              id: TListSort.PRICE_CHANGE,
              text: `${t('table_header_price')} / ${t(`PERIODS.${period}`)} %`,
              selectPosition: 'right',
            },
            { id: thirdColumn.id, text: t(thirdColumn.title), selectPosition: thirdColumn.selectPosition },
          ]}
        />
      }
    />
  );
}
