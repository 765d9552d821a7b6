import { CommonFilterBtnNavigate } from '@/components/filters/CommonFilterBtnNavigate';
import { useOpenCommonFilter } from '@/components/filters/commonFilterScreens';
import { FilterHeading } from '@/components/filters/FilterHeading';
import { FilterFormScreen } from '@/components/filters/FilterScreen';
import { ListFilterRow } from '@/components/filters/ListFilterRow';
import { getRangeForValue } from '@/components/filters/numberTexts';
import { RangeFilterRow } from '@/components/filters/RangeFilterRow';
import { percentMarks } from '@/components/filters/rangeStops';
import { SortButtons } from '@/components/filters/SortButtons';
import { upTo } from '@/components/filters/upTo';
import { useFilterCopy } from '@/components/filters/useFilterCopy';
import { useFilterForm } from '@/components/filters/useFilterForm';
import { TokenUnlockListController } from '@/controllers/TokenUnlockListController';
import { useController } from '@/controllers/useController';
import { Periods, TokenUnlockListSortValue } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import {
  TokenUnlockListFilterDefault,
  useRTokenUnlockListFilter,
  useRTokenUnlockListSort,
} from '@/core/store';
import { useLocale } from '@/i18n';

import { changePrice } from './unlockFilters';
import { useFilterOptions } from './useFilterOptions';

/** The order and the filter of the unlocks. The list follows when the form is left. */
export function VestingListFilters() {
  const { t } = useLocale();
  const open = useOpenCommonFilter();
  const controller = useController(TokenUnlockListController);
  const options = useFilterOptions();
  const { filter: sort, update: updateSort } = useFilterCopy(useRTokenUnlockListSort(), (copy) =>
    controller.setSort(copy),
  );
  const { filter, update, set, reset, rangeOf, listOf } = useFilterForm(
    useRTokenUnlockListFilter(),
    options,
    (copy) => controller.setFilter(copy),
  );

  const { circulatingSupply, circulatingSupplyPercent } = filter;
  const { bounds } = rangeOf('circulatingSupply');
  const supply = t('circulating_supply.label');
  const openSupply = () =>
    open(RouteNames.COMMON_FILTER__CIRCULATING_SUPPLY, {
      title: supply,
      range1: {
        ...circulatingSupply,
        onChange: set('circulatingSupply'),
        inputPreSymbol: '',
        ...bounds,
        marks: [100_000_000, 10_000_000_000, 100_000_000_000],
      },
      range2: {
        ...percentRange,
        ...circulatingSupplyPercent,
        title: t('circulating_supply.range.%_of_max_supply_in_circulation'),
        onChange: set('circulatingSupplyPercent'),
      },
    });

  const change = t('price_change_usd.label');
  const changeOver = (period: Periods, title: string) => ({
    ...percentRange,
    ...filter.priceChange?.find((one) => one.period === period)?.range,
    title,
    onChange: (changed: { from?: number; to?: number }) =>
      update((latest) => ({ ...latest, priceChange: changePrice(latest.priceChange, period, changed) })),
  });
  const openPriceChange = () =>
    open(RouteNames.COMMON_FILTER__PRICE_CHANGE_USD, {
      title: change,
      range1: changeOver(Periods.H24, t('price_change_usd.range.24h')),
      range2: changeOver(Periods.D7, t('price_change_usd.range.7d')),
      range3: changeOver(Periods.D30, t('price_change_usd.range.30d')),
    });

  return (
    <FilterFormScreen title={t('header.title')} onReset={() => reset(TokenUnlockListFilterDefault)}>
      <FilterHeading text={t('sort.label')} />
      <SortButtons
        choices={sorts.map(({ text, value }) => ({ value, label: t(`sort.value.${text}`) }))}
        selected={sort}
        onPress={(next) => updateSort(() => next)}
      />

      <FilterHeading text={t('filter.label')} />
      <RangeFilterRow label={t('market_cap')} {...rangeOf('marketCap')} />
      <RangeFilterRow label={t('fully_diluted_valuation')} {...rangeOf('fdv')} />
      <CommonFilterBtnNavigate
        label={supply}
        value={getRangeForValue(circulatingSupply, '') || getRangeForValue(circulatingSupplyPercent, '%')}
        missing={bounds ? undefined : options}
        onPress={openSupply}
      />
      <CommonFilterBtnNavigate label={change} value={filter.priceChange?.length} onPress={openPriceChange} />
      <RangeFilterRow label={t('volume_24h')} {...rangeOf('volume24h')} />
      <ListFilterRow label={t('trading_on')} {...listOf('tradingOn')} />
      <ListFilterRow label={t('blockchain')} {...listOf('blockchains')} />
      <ListFilterRow label={t('categories')} {...listOf('categories')} />
      <ListFilterRow label={t('tags')} {...listOf('tags')} />
      <ListFilterRow label={t('ecosystems')} {...listOf('ecosystems')} />
    </FilterFormScreen>
  );
}

const sorts = [
  { text: 'date', value: TokenUnlockListSortValue.date },
  { text: 'next_unlock', value: TokenUnlockListSortValue.nextUnlockPercent },
  { text: 'unlocked', value: TokenUnlockListSortValue.unlockedTokensPercent },
  { text: 'locked', value: TokenUnlockListSortValue.lockedTokensPercent },
] as const;

const percentRange = upTo(percentMarks, { percentType: true });
