import { Fading } from '@/components/layout/Fading';
import type { EnumPeriod } from '@/core/enums';
import { Typography, TypographyTypes } from '@/theme';

import { writeDateLabel, type DateLabel } from './chartLabels';

interface ChartBottomLabelProps {
  date: DateLabel;
  period: EnumPeriod;
}

/** The date under a point of a chart. */
export function ChartBottomLabel({ date, period }: ChartBottomLabelProps) {
  return (
    <Fading>
      <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} textAlign="center" tone="caption">
        {writeDateLabel(date, period)}
      </Typography>
    </Fading>
  );
}
