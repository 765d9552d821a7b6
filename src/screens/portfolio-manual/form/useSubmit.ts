import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { Draft } from '@/controllers/Draft';
import { PortfolioManualController } from '@/controllers/PortfolioManualController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { TCoinListItem } from '@/core/records';
import { useGetRPortfolioManualSelected } from '@/core/store';
import { useSending } from '@/hooks/useSending';

import { PORTFOLIO_MANUAL_TRANSACTION_CURRENCY_READABLE as tickers, toQuoteCurrency } from '../currencies';
import type { UnsentTransaction } from './readForm';

/**
 * Saves a new transaction, or the one with that id, and leads back to the tabs. After a failure, of which the person
 * has been told, it can be sent again; after a success it can't.
 */
export function useSubmit(coin: TCoinListItem, data: UnsentTransaction, id?: number) {
  const navigation = useNavigation();
  const controller = useController(PortfolioManualController);
  const selectedId = useGetRPortfolioManualSelected()?.id;
  // When that portfolio is deleted meanwhile, another one is selected: the transaction isn't meant for it.
  const [openedFor] = useState(selectedId);
  const [draft] = useState(() => new Draft());
  const { isSending, send } = useSending();
  const isSent = useRef(false);

  const save = async () => {
    const transaction = { ...data, date: data.date ?? Date.now(), portfolioId: openedFor ?? selectedId };
    if (id !== undefined) return controller.putPortfolioManualTransaction(id, transaction);
    await controller.postPortfolioManualTransaction(transaction, draft);
    analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_MANUAL_TRANSACTION_CREATED, [describe(coin, data)]);
  };

  /** Whoever has opened another screen above meanwhile is led back once that one is left. */
  const leave = () => {
    const screen = navigation.getParent();
    const popToTop = () => screen?.dispatch(StackActions.popToTop());
    if (screen?.isFocused()) popToTop();
    else screen?.addListener('focus', popToTop);
  };

  const submit = async () => {
    if (isSent.current) return;
    isSent.current = await send(save);
    if (isSent.current) leave();
  };

  return { isSending, submit };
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
