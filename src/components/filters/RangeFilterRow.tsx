import { RouteNames } from '@/core/routes';
import type { TRange } from '@/core/store';

import { CommonFilterBtnNavigate } from './CommonFilterBtnNavigate';
import { useOpenCommonFilter, type FilterRangeProps } from './commonFilterScreens';
import { getRangeForValue } from './numberTexts';

export type RangeBounds = Omit<FilterRangeProps, 'from' | 'to' | 'onChange' | 'title'>;

interface RangeFilterRowProps {
  label: string;
  range: TRange;
  bounds: RangeBounds;
  onChange: (range: TRange) => void;
}

/** The row of a filter that is a range; it shows the range and opens its screen. */
export function RangeFilterRow({ label, range, bounds, onChange }: RangeFilterRowProps) {
  const open = useOpenCommonFilter();
  const { from, to } = range;
  return (
    <CommonFilterBtnNavigate
      label={label}
      value={getRangeForValue(range, bounds.percentType ? '%' : bounds.inputPreSymbol)}
      onPress={() =>
        open(RouteNames.COMMON_FILTER__RANGE, { title: label, range: { ...bounds, from, to, onChange } })
      }
    />
  );
}
