import { useRef } from 'react';

import { Pill } from '@/components/controls/Pill';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceSheet } from '@/components/sheet/ChoiceSheet';
import { EnumPeriod } from '@/core/enums';
import { useLocale } from '@/i18n';

export interface PeriodChoice {
  selected: EnumPeriod;
  set: (period: EnumPeriod) => void;
  /** The periods on offer. */
  data?: readonly EnumPeriod[];
}

/** Shows the period and opens the sheet that changes it. */
export function PeriodButton({
  selected,
  set,
  data = DEFAULT_PERIODS,
  onOpen,
}: PeriodChoice & { onOpen?: () => void }) {
  const { t } = useLocale();
  const sheet = useRef<SheetHandle>(null);

  const open = () => {
    sheet.current?.present();
    onOpen?.();
  };

  return (
    <>
      <Pill text={t(`PERIODS.${selected}`)} onPress={open} />
      <ChoiceSheet
        forwardRef={sheet}
        title={t('period_change')}
        choices={data.map((period) => ({ value: period, text: t(`PERIODS.${period}`) }))}
        chosen={selected}
        onChoose={set}
      />
    </>
  );
}

const DEFAULT_PERIODS = [
  EnumPeriod['24H'],
  EnumPeriod['7D'],
  EnumPeriod['14D'],
  EnumPeriod['30D'],
  EnumPeriod['3M'],
  EnumPeriod['6M'],
  EnumPeriod['1Y'],
];
