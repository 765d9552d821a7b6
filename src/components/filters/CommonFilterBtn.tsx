import { RouteNames } from '@/core/routes';
import type { TRange } from '@/core/store';
import type { ImageName } from '@/theme';

import { useOpenCommonFilter, type FilterCheckBoxParams, type FilterRangeProps } from './commonFilterScreens';
import { FilterRow } from './FilterRow';
import { getRangeForValue } from './numberTexts';

type FilterValue = string | number | readonly unknown[] | TRange;

interface CommonFilterBtnProps {
  label: string;
  value?: FilterValue;
  icon?: ImageName;
  isLoading?: boolean;
  navigateParams: { checkbox: FilterCheckBoxParams } | { range: { title?: string; data: FilterRangeProps } };
}

/** A filter row that opens its check-box list or range by itself and always tells the value, also a zero. */
export function CommonFilterBtn({ value, navigateParams, ...row }: CommonFilterBtnProps) {
  const open = useOpenCommonFilter();

  const edit = () => {
    if ('checkbox' in navigateParams) {
      return open(RouteNames.COMMON_FILTER__CHECKBOX, navigateParams.checkbox);
    }
    const { title = '', data } = navigateParams.range;
    open(RouteNames.COMMON_FILTER__RANGE, { title, range: data });
  };

  return <FilterRow {...row} value={summarize(value)} onPress={edit} />;
}

function summarize(value: FilterValue | undefined) {
  if (value === undefined) return '';
  if (typeof value !== 'object') return String(value);
  return 'length' in value ? String(value.length) : getRangeForValue(value, '');
}
