import { RouteNames } from '@/core/routes';

import { CommonFilterBtnNavigate } from './CommonFilterBtnNavigate';
import { useOpenCommonFilter, type FilterCheckBoxParams, type FilterId } from './commonFilterScreens';

interface ListFilterRowProps<Id extends FilterId> extends Omit<FilterCheckBoxParams<Id>, 'title'> {
  label: string;
  /** Shown in place of the number of chosen items. */
  value?: string;
  isLoading?: boolean;
  /** Loads the list again. A press does that when there is none to open. */
  refresh?: () => unknown;
  /** Hears of every press. */
  onPress?: () => void;
}

/** The row of a filter that is a choice from a list; it tells how much is chosen and opens the list. */
export function ListFilterRow<Id extends FilterId>({
  label,
  value,
  isLoading,
  refresh,
  onPress,
  ...list
}: ListFilterRowProps<Id>) {
  const open = useOpenCommonFilter();
  const openList = () => open(RouteNames.COMMON_FILTER__CHECKBOX, { isSearch: true, ...list, title: label });

  return (
    <CommonFilterBtnNavigate
      label={label}
      value={value ?? list.selectedIds?.length}
      isLoading={isLoading}
      onPress={() => {
        onPress?.();
        if (refresh && !list.data?.length) refresh();
        else openList();
      }}
    />
  );
}
