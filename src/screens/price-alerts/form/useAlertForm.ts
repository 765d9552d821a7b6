import { useState } from 'react';

import { alertTypes } from '@/core/constants';
import { EnumCurrency, type AlertTypesEnum } from '@/core/enums';
import { readKeypad, writeInDigits } from '@/core/format';
import type { TEditedPriceAlert } from '@/core/records';

import { type AlertValues, calculateAlertValues, findErrors } from './alertValues';
import { useCoin, usePriceAlertCreate } from './usePriceAlertCreate';

type Choices = {
  coinKey: string;
  alertType: AlertTypesEnum;
  currency: EnumCurrency;
  /** None for the price over all exchanges. */
  exchangeKey?: string;
  tickerId?: number;
};

/** The coin, source and values of an alert. Whatever is chosen anew brings new proposals for the values. */
export function useAlertForm(coinKey: string, edited?: TEditedPriceAlert) {
  const [choices, setChoices] = useState<Choices>({
    coinKey,
    alertType: edited?.alertType ?? alertTypes[0].type,
    currency: edited?.currency || EnumCurrency.USD,
    exchangeKey: edited?.exchangeKey,
    tickerId: edited?.tickerId,
  });
  const [typed, setTyped] = useState<AlertValues & { tickerId?: number }>();

  // Another coin has other exchanges.
  if (choices.coinKey !== coinKey) {
    setChoices({ ...choices, coinKey, exchangeKey: undefined, tickerId: undefined });
    setTyped(undefined);
  }
  const { alertType, exchangeKey, tickerId } = choices;

  const coin = useCoin(coinKey);
  const { exchanges, tickers } = usePriceAlertCreate({ coinKey, exchangeKey });
  const { data: exchangeOptions } = exchanges;
  const { data: tickerOptions } = tickers;

  const chosenTicker = tickerOptions?.find(({ id }) => id === tickerId);
  const ticker = edited ? chosenTicker : (chosenTicker ?? tickerOptions?.[0]);
  const chosenExchange = exchangeOptions?.find(({ key }) => key === exchangeKey);
  // An alert whose pair is no longer offered is shown on the average; the service keeps the pair.
  const exchange = edited && !ticker ? undefined : chosenExchange;
  // A coin has no price in itself.
  const currency = !edited && choices.currency === coin.data?.symbol ? EnumCurrency.USD : choices.currency;

  const proposed = calculateAlertValues({
    alertType,
    coin: coin.data,
    currency,
    ticker: exchange && ticker,
  });
  const { currentPrice } = proposed;
  // The values of an edited alert are compared with the price of its own pair only.
  const isPairMissing = Boolean(edited?.exchangeKey && !(exchangeOptions && tickerOptions));
  const stored = edited && { value1: write(edited.value1), value2: write(edited.value2) };
  // What was typed for one pair says nothing about another.
  const isTypedForThis = edited || typed?.tickerId === ticker?.id;
  const values = (isTypedForThis && typed) || stored || proposed;

  return {
    coin,
    exchanges,
    tickers,
    exchange,
    ticker: exchange && ticker,
    alertType,
    currency,
    currentPrice,
    values,
    errors: coin.data ? findErrors(alertType, values, isPairMissing ? 0 : currentPrice) : {},
    choose: (changes: Partial<Choices>) => {
      setChoices((now) => ({ ...now, ...changes }));
      setTyped(undefined);
    },
    type: (name: keyof AlertValues, text: string) =>
      setTyped({
        value1: values.value1,
        value2: values.value2,
        tickerId: ticker?.id,
        [name]: readKeypad(text),
      }),
  };
}

const write = (value: number | null) => writeInDigits(value ?? 0);
