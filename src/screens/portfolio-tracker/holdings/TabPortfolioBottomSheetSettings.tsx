import { useState, type RefObject } from 'react';

import { SmallBalanceSheet } from '@/components/portfolio/SmallBalanceSheet';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { useGetRPortfolioTrackerHiddeSmallBalance, useGetRPortfolioTrackerSettings } from '@/core/store';
import { useLocale } from '@/i18n';

import { WalletSwitches } from '../WalletSwitches';

/** What the table leaves out: small balances and wallets. */
export function TabPortfolioBottomSheetSettings({
  forwardRef,
}: {
  forwardRef: RefObject<SheetHandle | null>;
}) {
  const { t } = useLocale();
  const controller = useController(PortfolioTrackerController);
  const { selectedWallets = [] } = useGetRPortfolioTrackerSettings();
  const [hidden, setHidden] = useState(selectedWallets);

  const save = (dollars: number) => {
    controller.setPortfolioHideSmallBalance(dollars);
    controller.setPortfolioTrackerSettingsWallets(hidden);
  };

  return (
    <SmallBalanceSheet
      forwardRef={forwardRef}
      title={t('BOTTOM_SHEET.SETTINGS.title')}
      label={t('BOTTOM_SHEET.SETTINGS.hide_small_balance.label')}
      textOf={(key) => t(`BOTTOM_SHEET.SETTINGS.hide_small_balance.value.${key}`)}
      saved={useGetRPortfolioTrackerHiddeSmallBalance()}
      onSave={save}
    >
      <WalletSwitches title={t('BOTTOM_SHEET.SETTINGS.select_wallet')} hidden={hidden} onChange={setHidden} />
    </SmallBalanceSheet>
  );
}
