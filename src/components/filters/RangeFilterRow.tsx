import { RouteNames } from '@/core/routes';
import type { TRange } from '@/core/store';
import type { ImageName } from '@/theme';

import { CommonFilterBtnNavigate } from './CommonFilterBtnNavigate';
import { useOpenCommonFilter, type FilterRangeProps } from './commonFilterScreens';
import { getRangeForValue } from './numberTexts';
import type { Missing } from './useOpenOnceLoaded';

export type RangeBounds = Omit<FilterRangeProps, 'from' | 'to' | 'onChange' | 'title'>;

interface RangeFilterRowProps {
  label: string;
  icon?: ImageName;
  range: TRange;
  bounds?: RangeBounds;
  /** Given while the bounds aren't loaded. */
  missing?: Missing;
  onChange: (range: TRange) => void;
}

/** The row of a filter that is a range; it shows the range and opens its screen. */
export function RangeFilterRow({ range, bounds, onChange, ...row }: RangeFilterRowProps) {
  const open = useOpenCommonFilter();
  const { from, to } = range;
  return (
    <CommonFilterBtnNavigate
      {...row}
      value={getRangeForValue(range, bounds?.percentType ? '%' : bounds?.inputPreSymbol)}
      onPress={() =>
        open(RouteNames.COMMON_FILTER__RANGE, {
          title: row.label,
          range: { ...bounds, from, to, onChange },
        })
      }
    />
  );
}
