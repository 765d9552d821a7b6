import { RouteNames } from '@/core/routes';
import { useWords } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { CommonFilterBtnNavigate } from './CommonFilterBtnNavigate';
import { useOpenCommonFilter } from './commonFilterScreens';

interface DaysFilterRowProps {
  label: string;
  /** Some filters keep the number as text. */
  days?: number | string;
  /** The usual numbers, in rising order. */
  stops: readonly number[];
  /** Stands behind the number. */
  unit: string;
  /** For any number of days. */
  allText: string;
  /** Called when the number's screen is left; undefined stands for any number of days. */
  onChange: (days: number | undefined) => void;
}

/** The row of a filter for what happened in the last days, with the number of days. */
export function DaysFilterRow({ label, days, stops, unit, allText, onChange }: DaysFilterRowProps) {
  const open = useOpenCommonFilter();
  const words = useWords();
  const anyDay = { value: (stops.at(-1) ?? 0) + 1, label: allText };

  return (
    <CommonFilterBtnNavigate
      label={label}
      value={days}
      onPress={() =>
        open(RouteNames.COMMON_FILTER__SINGLE_RANGE, {
          title: label,
          data: {
            input: {
              value: days,
              placeholder: '0',
              rightElement: () => (
                <Typography type={TypographyTypes.Label_12_R} tone="quiet">
                  {unit}
                </Typography>
              ),
            },
            marks: [...stops.map((value) => ({ value, label: words.countDays(value) })), anyDay],
            minValue: 0,
            isHighInfinity: true,
            onSubmit: onChange,
          },
        })
      }
    />
  );
}
