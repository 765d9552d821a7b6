/*
 * Offers the wallets of the selected portfolio in a sheet, each under its shortened or display
 * name, and passes the one chosen to the controller. Without a selected portfolio the list of
 * choices is empty.
 */
import type { RefObject } from 'react';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceSheet } from '@/components/sheet/ChoiceSheet';
import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { displayWalletName } from '@/core/format';
import { useGetRPortfolioTrackerSelected, useGetRPortfolioTrackerTransaction } from '@/core/store';
import { useLocale } from '@/i18n';

/** The wallet whose transactions are listed. */
export function TabPortfolioTrackerTransactionBottomSheetSelectWallet({
  forwardRef,
}: {
  forwardRef: RefObject<SheetHandle | null>;
}) {
  const { t } = useLocale();
  const controller = useController(PortfolioTrackerController);
  const wallets = useGetRPortfolioTrackerSelected()?.wallets ?? [];
  const { selectedWallet } = useGetRPortfolioTrackerTransaction();

  // The selected wallet is looked up by address, so that chosen is the very object that stands
  // among the choices, even if the store keeps a separate copy. When no address matches, it is
  // undefined and nothing is marked.
  return (
    <ChoiceSheet
      forwardRef={forwardRef}
      title={t('BOTTOM_SHEET.SELECT_WALLET.title')}
      choices={wallets.map((wallet) => ({ value: wallet, text: displayWalletName(wallet.address) }))}
      chosen={wallets.find(({ address }) => address === selectedWallet?.address)}
      onChoose={(wallet) => controller.setPortfolioTrackerTransactionsSelectedWallet(wallet)}
    />
  );
}
