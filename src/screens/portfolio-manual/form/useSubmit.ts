import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { Draft } from '@/controllers/Draft';
import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { TCoinListItem } from '@/core/records';
import { useSaveAndLeave } from '@/hooks/useSaveAndLeave';

import { PORTFOLIO_MANUAL_TRANSACTION_CURRENCY_READABLE as tickers, toQuoteCurrency } from '../currencies';
import type { UnsentTransaction } from './readForm';

/**
 * Saves a new transaction, or the one with that id, and leads back to the tabs. After a failure, of which the person
 * has been told, it can be sent again; after a success it can't.
 */
export function useSubmit(coin: TCoinListItem, data: UnsentTransaction, id?: number) {
  const screen = useNavigation().getParent();
  const controller = useController(PortfolioManualController);
  const [draft] = useState(() => new Draft());
  const { isSaving, saveAndLeave } = useSaveAndLeave({
    screen,
    goOut: () => screen?.dispatch(StackActions.popToTop()),
  });

  const save = async () => {
    const transaction = { ...data, date: data.date ?? Date.now() };
    if (id !== undefined) return controller.putPortfolioManualTransaction(id, transaction);
    await controller.postPortfolioManualTransaction(transaction, draft);
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_MANUAL_TRANSACTION_CREATED, [describe(coin, data)]);
  };

  return { isSaving, submit: () => saveAndLeave(save) };
}

/** BTC/USDT/BUY/1/0: with a fee, without a note. */
function describe({ symbol }: TCoinListItem, data: UnsentTransaction) {
  const currency = toQuoteCurrency(data.quoteCurrencyKey);
  const fee = Number(data.feeValue > 0);
  const parts = currency
    ? [tickers[currency], data.type, fee, Number(Boolean(data.note))]
    : ['-', '-', fee, '-'];
  return [symbol, ...parts].join('/');
}
