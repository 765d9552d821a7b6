import type { RefObject } from 'react';

import { SmallBalanceSheet } from '@/components/portfolio/SmallBalanceSheet';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import { useGetRPortfolioManualHiddeSmallBalance } from '@/core/store';
import { useLocale } from '@/i18n';

export function TabPortfolioBottomSheetSettings({
  forwardRef,
}: {
  forwardRef: RefObject<SheetHandle | null>;
}) {
  const { t } = useLocale();
  const controller = useController(PortfolioManualController);

  return (
    <SmallBalanceSheet
      forwardRef={forwardRef}
      title={t('BOTTOM_SHEET.SETTINGS.title')}
      label={t('BOTTOM_SHEET.SETTINGS.hide_small_balance')}
      textOf={(key) => t(`BOTTOM_SHEET.SETTINGS.${key}`)}
      saved={useGetRPortfolioManualHiddeSmallBalance()}
      onSave={(dollars) => controller.setPortfolioManualHideSmallBalance(dollars)}
    />
  );
}
