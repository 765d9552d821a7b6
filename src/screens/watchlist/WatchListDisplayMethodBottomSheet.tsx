import type { RefObject } from 'react';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceSheet } from '@/components/sheet/ChoiceSheet';
import { EnumWatchListDisplayMethods as Method } from '@/core/enums';
import { useLocale } from '@/i18n';

const methods = [
  { value: Method.table, icon: 'method_table', text: 'BOTTOM_SHEET.DISPLAY_METHOD.table' },
  { value: Method.chartCompact, icon: 'method_small_chart', text: 'BOTTOM_SHEET.DISPLAY_METHOD.small_chart' },
  { value: Method.chartStandard, icon: 'method_big_chart', text: 'BOTTOM_SHEET.DISPLAY_METHOD.big_chart' },
] as const;

interface WatchListDisplayMethodBottomSheetProps {
  forwardRef: RefObject<SheetHandle | null>;
  activeDisplayMethod: Method;
  onSetActiveDisplayMethod: (method: Method) => void;
}

/** Chooses how the watched coins are drawn. */
export function WatchListDisplayMethodBottomSheet({
  forwardRef,
  activeDisplayMethod,
  onSetActiveDisplayMethod,
}: WatchListDisplayMethodBottomSheetProps) {
  const { t } = useLocale();
  return (
    <ChoiceSheet
      forwardRef={forwardRef}
      title={t('BOTTOM_SHEET.DISPLAY_METHOD.title')}
      choices={methods.map((method) => ({ ...method, text: t(method.text) }))}
      chosen={activeDisplayMethod}
      onChoose={onSetActiveDisplayMethod}
    />
  );
}
