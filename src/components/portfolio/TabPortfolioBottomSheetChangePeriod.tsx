import type { RefObject } from 'react';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceSheet } from '@/components/sheet/ChoiceSheet';
import type { EnumPeriod } from '@/core/enums';

const periods = ['24H', '7D', '30D', '3M', '6M', 'YTD', '1Y'] as const satisfies EnumPeriod[];

interface TabPortfolioBottomSheetChangePeriodProps {
  forwardRef: RefObject<SheetHandle | null>;
  title: string;
  textOf: (period: (typeof periods)[number]) => string;
  chosen: EnumPeriod;
  onChoose: (period: (typeof periods)[number]) => void;
}

/** Over which time a table of holdings tells how prices changed. */
export const TabPortfolioBottomSheetChangePeriod = ({
  textOf,
  ...sheet
}: TabPortfolioBottomSheetChangePeriodProps) => (
  <ChoiceSheet {...sheet} choices={periods.map((period) => ({ value: period, text: textOf(period) }))} />
);
