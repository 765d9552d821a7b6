import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { useGetRPortfolioTrackerSelected } from '@/core/store';

import { AddWalletForm } from './AddWalletForm';

/** Adds a wallet for whoever has no portfolio yet. If it is refused, the new portfolio is kept for the next try. */
export default function PortfolioTrackerAddFirstWallet() {
  const controller = useController(PortfolioTrackerController);
  const portfolio = useGetRPortfolioTrackerSelected();

  const add = (address: string, form: string) =>
    portfolio
      ? controller.addPortfolioWallet(address, portfolio.id, form)
      : controller.createPortfolioAndAddWallet(address, form);
  return <AddWalletForm onAdd={add} />;
}
