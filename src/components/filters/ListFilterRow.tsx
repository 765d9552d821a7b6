import { RouteNames } from '@/core/routes';
import type { ImageName } from '@/theme';

import { CommonFilterBtnNavigate } from './CommonFilterBtnNavigate';
import { useOpenCommonFilter, type FilterCheckBoxParams, type FilterId } from './commonFilterScreens';
import type { Missing } from './useOpenOnceLoaded';

interface ListFilterRowProps<Id extends FilterId> extends Omit<FilterCheckBoxParams<Id>, 'title'> {
  label: string;
  icon?: ImageName;
  /** Shown in place of the number of chosen items. */
  value?: string;
  /** Given while the list isn't loaded. */
  missing?: Missing;
  /** Called on every press. */
  onPress?: () => void;
}

/** The row of a filter that is a choice from a list; it tells how much is chosen and opens the list. */
export function ListFilterRow<Id extends FilterId>({
  label,
  icon,
  value,
  missing,
  onPress,
  ...list
}: ListFilterRowProps<Id>) {
  const open = useOpenCommonFilter();
  return (
    <CommonFilterBtnNavigate
      label={label}
      icon={icon}
      value={value ?? list.selectedIds?.length}
      missing={missing}
      onPress={() => {
        onPress?.();
        open(RouteNames.COMMON_FILTER__CHECKBOX, { isSearch: true, ...list, title: label });
      }}
    />
  );
}
