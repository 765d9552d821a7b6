import { useEffect, useState } from 'react';

import type { LoadedRows } from '@/components/lists/Table';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { EnumNetworks } from '@/core/enums';
import type { TPortfolioTrackerTransaction, TPortfolioTrackerTransactionsData } from '@/core/records';
import { useGetRPortfolioTrackerSelected, useGetRPortfolioTrackerTransaction } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';
import type { Question } from '@/hooks/useQuestion';

import { findCoinOptions } from './findCoinOptions';
import { getModifiedTransactions } from './getModifiedTransactions';
import { selectTransactions } from './selectTransactions';
import { splitPages } from './transactionTimes';
import {
  useTransactionsSettings,
  type TPortfolioTrackerTransactionsSettings,
} from './useTransactionsSettings';

const PAGE = 50;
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

  const pages = useTransactionPages(data, address, selectedNetworks, settings);
  const rows: LoadedRows<TransactionRow> = {
    ...loaded,
    isLoading: loaded.isLoading || !hasWallet,
    data: data && pages.slice(0, page).flatMap((readRows) => readRows()),
    loadMore: page < pages.length ? () => setPage(page + 1) : undefined,
  };

  return {
    rows,
    /** The coins to choose from; nobody needs them before that. */
    findCoins: () => findCoinOptions(data?.transactions),
    transactionsExplorerUrl: data?.transactionsExplorerUrl,
    settings,
    onChangeSettings,
  };
}

/** What reads the rows of each page. All transfers come at once, and working through them would hold up the screen. */
function useTransactionPages(
  data: TPortfolioTrackerTransactionsData | undefined,
  address: string | undefined,
  networks: EnumNetworks[] = allNetworks,
  { isHideUnknownTokens, isHideSmallTXs }: TPortfolioTrackerTransactionsSettings,
) {
  const wallets = useGetRPortfolioTrackerSelected()?.wallets ?? [];
  const filters = { unknownTokens: !isHideUnknownTokens, smallValues: !isHideSmallTXs };

  return splitPages(selectTransactions(data?.transactions ?? [], networks, filters), PAGE).map(
    (transactions) =>
      once(() =>
        getModifiedTransactions(
          { transactions },
          address,
          wallets,
          networks,
          filters,
          transactions.length,
        ).flatMap<TransactionRow>(({ title, data: ofDay }) => [title, ...ofDay]),
      ),
  );
}

function once<Value>(read: () => Value) {
  let known: { value: Value } | undefined;
  return () => (known ??= { value: read() }).value;
}
