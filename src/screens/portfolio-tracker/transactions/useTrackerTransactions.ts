import { useEffect, useState } from 'react';

import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { EnumNetworks } from '@/core/enums';
import type { TPortfolioTrackerTransaction } from '@/core/records';
import { useGetRPortfolioTrackerSelected, useGetRPortfolioTrackerTransaction } from '@/core/store';
import type { Loaded } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';
import type { Question } from '@/hooks/useQuestion';

import { findCoinOptions } from './findCoinOptions';
import { getModifiedTransactions } from './getModifiedTransactions';
import { useTransactionsSettings } from './useTransactionsSettings';

const PAGE = 100;
const allNetworks = Object.values(EnumNetworks);

/** The midnight with which a day begins, or what happened on it. */
export type TransactionRow = number | TPortfolioTrackerTransaction;

/** The transfers of the chosen wallet, as the filters let them through. */
export function useTrackerTransactions() {
  const controller = useController(PortfolioController);
  const portfolio = useGetRPortfolioTrackerSelected();
  const { selectedWallet, selectedNetworks, selectedCoin } = useGetRPortfolioTrackerTransaction();
  const { settings, onChangeSettings } = useTransactionsSettings();
  const [page, setPage] = useState(1);

  const hasWallet = selectedWallet !== undefined;
  useEffect(() => {
    if (!hasWallet) controller.portfolioTrackerTransactionFindInitWallet();
  }, [controller, hasWallet, portfolio?.id]);

  const address = selectedWallet?.address;
  // A coin is asked for wherever it is, whatever networks are shown of that.
  const filter = selectedCoin ? selectedCoin.value : (selectedNetworks ?? 'all');
  const question: Question | undefined =
    address && selectedNetworks?.length !== 0 ? ['portfolio/transactions', address, filter] : undefined;
  const { data, ...loaded } = useLoaded(question, async () => {
    const reply = await controller.getPortfolioTrackerTransactions();
    return reply?.data;
  });

  const days = getModifiedTransactions(
    data,
    address,
    portfolio?.wallets ?? [],
    selectedNetworks ?? allNetworks,
    { unknownTokens: !settings.isHideUnknownTokens, smallValues: !settings.isHideSmallTXs },
    page * PAGE,
  );

  const rows: Loaded<TransactionRow[]> = {
    ...loaded,
    isLoading: loaded.isLoading || !hasWallet,
    data: data && days.flatMap<TransactionRow>(({ title, data: ofDay }) => [title, ...ofDay]),
  };

  return {
    rows,
    onNextPage: () => setPage(page + 1),
    coins: findCoinOptions(data?.transactions),
    transactionsExplorerUrl: data?.transactionsExplorerUrl,
    settings,
    onChangeSettings,
  };
}
