import { useNavigation } from '@react-navigation/native';

import {
  PortfolioTrackerController,
  transactionsSupportedNetworks,
} from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioTrackerSelected } from '@/core/store';

import { tickOnly } from '../networks/chooseNetworks';
import type { TPortfolioTrackerMergedHolding } from './mergeHoldings';

/** Opens the transactions of a wallet with a coin, on all networks where it holds the coin. */
export function useOpenTransactions() {
  const navigation = useNavigation();
  const controller = useController(PortfolioTrackerController);
  const portfolio = useGetRPortfolioTrackerSelected();

  return (walletAddress: string, { coin, wallets }: TPortfolioTrackerMergedHolding) => {
    const { key, name, symbol = '' } = coin;
    const networks = (wallets[walletAddress] ?? []).map(({ network }) => network);

    const wallet = portfolio?.wallets.find(({ address }) => address === walletAddress);
    if (wallet) controller.setPortfolioTrackerTransactionsSelectedWallet(wallet);
    controller.setPortfolioTrackerTransactionsSelectedNetworks(
      tickOnly(
        networks.filter((network) => transactionsSupportedNetworks.includes(network)),
        portfolio?.wallets,
      ),
    );
    controller.setPortfolioTrackerTransactionsSelectCoin({
      text: `${name} (${symbol})`,
      value: { key, name, symbol, icon: coin.image?.x60 },
    });
    navigation.navigate(RouteNames.PORTFOLIO_TRACKER__TAB_TRANSACTIONS);
  };
}
