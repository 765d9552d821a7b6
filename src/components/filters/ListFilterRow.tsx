import { RouteNames } from '@/core/routes';

import { CommonFilterBtnNavigate } from './CommonFilterBtnNavigate';
import { useOpenCommonFilter, type FilterCheckBoxParams, type FilterId } from './commonFilterScreens';

interface ListFilterRowProps<Id extends FilterId> extends Omit<FilterCheckBoxParams<Id>, 'title'> {
  label: string;
  /** Shown in place of the number of chosen items. */
  value?: string;
  isLoading?: boolean;
}

/** The row of a filter that is a choice from a list; it tells how much is chosen and opens the list. */
export function ListFilterRow<Id extends FilterId>({
  label,
  value,
  isLoading,
  ...list
}: ListFilterRowProps<Id>) {
  const open = useOpenCommonFilter();
  return (
    <CommonFilterBtnNavigate
      label={label}
      value={value ?? list.selectedIds?.length}
      isLoading={isLoading}
      onPress={() => open(RouteNames.COMMON_FILTER__CHECKBOX, { isSearch: true, ...list, title: label })}
    />
  );
}
