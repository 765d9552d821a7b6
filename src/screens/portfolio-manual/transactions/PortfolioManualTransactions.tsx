import { useNavigation } from '@react-navigation/native';
import { useRef, useState, type ReactElement } from 'react';

import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { Table } from '@/components/lists/Table';
import { askBeforeDeleting } from '@/components/portfolio/askBeforeDeleting';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import type { TPortfolioManualCoin, TPortfolioManualTransaction } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioManualSelected } from '@/core/store';
import type { Loaded } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale, useWords } from '@/i18n';

import { quoteCurrencies } from '../currencies';
import { findDayTitle, findSides, listTransactions, type TransactionRow } from './listTransactions';
import { NoTransactions } from './NoTransactions';
import { PortfolioManualTransactionsItem } from './PortfolioManualTransactionsItem';
import { TransactionDetails } from './TransactionDetails';

interface PortfolioManualTransactionsProps {
  transactions: readonly TPortfolioManualTransaction[];
  coins: readonly TPortfolioManualCoin[];
  isHiddenPrice: boolean;
  /** How their coins are loaded. */
  of: Omit<Loaded<never>, 'data'>;
  /** Scrolls away with the rows. */
  header?: ReactElement;
  footer: ReactElement;
}

/** Transactions under their days. A press shows everything about one, a swipe offers to edit or delete it. */
export function PortfolioManualTransactions({
  transactions,
  coins,
  isHiddenPrice,
  of,
  header,
  footer,
}: PortfolioManualTransactionsProps) {
  const navigation = useNavigation();
  const portfolioId = useGetRPortfolioManualSelected()?.id;
  const rows = listTransactions(transactions, coins);
  const quoteIcons = useQuoteIcons();
  const askToDelete = useDeletion(coins);
  const sheet = useRef<SheetHandle>(null);
  const [selected, setSelected] = useState<TransactionRow>();

  const edit = (transaction: TPortfolioManualTransaction) => {
    sheet.current?.dismiss();
    navigation.navigate(RouteNames.PORTFOLIO_MANUAL__TRANSACTION_ACTION, { portfolioId, transaction });
  };
  const remove = (transaction: TPortfolioManualTransaction) =>
    askToDelete(transaction, () => sheet.current?.dismiss());

  return (
    <>
      <Table
        of={{ ...of, data: rows }}
        toolbar={header}
        footer={footer}
        nothing={transactions.length ? undefined : <NoTransactions />}
        renderRow={(row, index) => (
          <PortfolioManualTransactionsItem
            {...row}
            day={findDayTitle(row, rows[index - 1])}
            quoteIcon={quoteIcons[row.transaction.quoteCurrencyKey ?? '']}
            isHiddenPrice={isHiddenPrice}
            onPress={() => {
              setSelected(row);
              sheet.current?.present();
            }}
            onEdit={() => edit(row.transaction)}
            onDelete={() => remove(row.transaction)}
          />
        )}
        keyOf={({ transaction }) => transaction.id}
      />
      <TransactionDetails
        forwardRef={sheet}
        row={selected}
        isHiddenPrice={isHiddenPrice}
        onEdit={edit}
        onDelete={remove}
      />
    </>
  );
}

/** The pictures of what coins are traded for, by their keys; none until they are known. */
function useQuoteIcons(): Partial<Record<string, string>> {
  const controller = useController(PortfolioManualController);
  const { data = [] } = useLoaded('portfolioManualTransactions/quoteCoins', async () =>
    controller.getPortfolioManualQuoteCoins(quoteCurrencies.join(',')),
  );
  return Object.fromEntries(data.map((coin) => [coin.key, readCoinIcon(coin)]));
}

/** Asks before it deletes. While a transaction is being deleted, it can't be deleted again. */
function useDeletion(coins: readonly TPortfolioManualCoin[]) {
  const controller = useController(PortfolioManualController);
  const { t } = useLocale();
  const { bothGo } = useWords();
  const portfolio = useGetRPortfolioManualSelected();
  const leaving = useRef(new Set<number>());

  const warn = (transaction: TPortfolioManualTransaction) => {
    const [one, other] = listTransactions(findSides(transaction, portfolio?.transactions), coins).map(
      ({ transaction: { type }, coin }) =>
        `${t(`LIST_ITEM.transaction_type.${type}`)} ${coin.symbol || coin.name}`,
    );
    return one && other ? `\n\n${bothGo(one, other)}` : '';
  };

  return (transaction: TPortfolioManualTransaction, onYes: () => void) => {
    const { id } = transaction;
    if (!portfolio) return;
    askBeforeDeleting(
      (word) => t(`alert.delete_transaction.${word}`) + (word === 'message' ? warn(transaction) : ''),
      async () => {
        onYes();
        if (leaving.current.has(id)) return;
        leaving.current.add(id);
        // The person has been told of a failure.
        await controller.deletePortfolioManualTransaction(portfolio.id, id).catch(() => {});
        leaving.current.delete(id);
      },
    );
  };
}
