import { useEffect, useState } from 'react';

import { PortfolioTrackerController } from '@/controllers/PortfolioTrackerController';
import { useController } from '@/controllers/useController';
import { EnumNetworks } from '@/core/enums';
import type { TPortfolioTrackerTransaction, TPortfolioTrackerWallet } from '@/core/records';
import { useGetRPortfolioTrackerSelected, useGetRPortfolioTrackerTransaction } from '@/core/store';
import type { LoadedRows } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';
import type { Question } from '@/hooks/useQuestion';

import { useShownNetworks } from '../networks/useNetworkChoice';
import { findCoinOptions } from './findCoinOptions';
import { getModifiedTransactions } from './getModifiedTransactions';
import { selectTransactions, type TransactionFilters } from './selectTransactions';
import { splitPages } from './transactionTimes';
import { useTransactionsSettings } from './useTransactionsSettings';

const PAGE = 50;
/** Whoever has just sent something looks here for it. */
const FRESH_MS = 60_000;
const allNetworks = Object.values(EnumNetworks);

/** The midnight with which a day begins, or what happened on it. */
export type TransactionRow = number | TPortfolioTrackerTransaction;

/** The transfers of the chosen wallet, as the filters let them through. */
export function useTrackerTransactions() {
  const controller = useController(PortfolioTrackerController);
  const portfolio = useGetRPortfolioTrackerSelected();
  const { selectedWallet, selectedNetworks, selectedCoin } = useGetRPortfolioTrackerTransaction();
  const { settings, onChangeSettings } = useTransactionsSettings();
  const [page, setPage] = useState(1);

  const hasWallet = selectedWallet !== undefined;
  useEffect(() => {
    if (!hasWallet) controller.portfolioTrackerTransactionFindInitWallet();
  }, [controller, hasWallet, portfolio?.id]);

  const address = selectedWallet?.address;
  const networks = useShownNetworks(selectedNetworks);
  const isAsked = networks?.length !== 0;
  const question: Question | undefined =
    address && isAsked ? ['portfolio/transactions', address, networks ?? 'all'] : undefined;
  const { data, ...loaded } = useLoaded(
    question,
    async () => {
      const reply = await controller.getPortfolioTrackerTransactions();
      return reply?.data;
    },
    { keepFor: FRESH_MS },
  );

  const readFirst = useTransactionPages(data?.transactions, address, selectedNetworks, {
    coinKey: selectedCoin?.value.key,
    unknownTokens: !settings.isHideUnknownTokens,
    smallValues: !settings.isHideSmallTXs,
  });
  const pages = readFirst(page);
  const rows: LoadedRows<TransactionRow> = {
    ...loaded,
    isLoading: loaded.isLoading || !hasWallet,
    data: data || !isAsked ? pages.flat() : undefined,
    listProps: { onEndReached: () => page === pages.length && setPage(page + 1) },
  };

  return {
    rows,
    isOnSomeNetworks: networks !== undefined,
    /** The coins to choose from; nobody needs them before that. */
    findCoins: () => findCoinOptions(data?.transactions),
    transactionsExplorerUrl: data?.transactionsExplorerUrl,
    settings,
    onChangeSettings,
  };
}

/** What gives the rows of the first pages. All transfers come at once, and to work through them would take too long. */
function useTransactionPages(
  transactions: readonly TPortfolioTrackerTransaction[] | undefined,
  address: string | undefined,
  networks: readonly EnumNetworks[] | undefined,
  filters: TransactionFilters,
) {
  const wallets = useGetRPortfolioTrackerSelected()?.wallets;
  return readPages(transactions, address, wallets, networks, filters);
}

function readPages(
  transactions: readonly TPortfolioTrackerTransaction[] = [],
  address: string | undefined,
  wallets: readonly TPortfolioTrackerWallet[] = [],
  networks: readonly EnumNetworks[] = allNetworks,
  filters: TransactionFilters,
) {
  const pages = splitPages(selectTransactions(transactions, networks, filters), PAGE);
  return readOnDemand(pages, (page) =>
    getModifiedTransactions(
      { transactions: page },
      address,
      wallets,
      networks,
      filters,
      page.length,
    ).flatMap<TransactionRow>(({ title, data }) => [title, ...data]),
  );
}

/** Gives as many entries as it is asked for, each worked out once. */
function readOnDemand<Entry, Value>(entries: Iterator<Entry>, read: (entry: Entry) => Value) {
  const values: Value[] = [];
  return (count: number) => {
    while (values.length < count) {
      const { done, value } = entries.next();
      if (done) break;
      values.push(read(value));
    }
    return values.slice(0, count);
  };
}
