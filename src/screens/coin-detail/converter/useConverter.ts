import { useState } from 'react';

import { getPrice } from '@/core/format';
import type { TCoinDetail, TCompactCoin, TFiatCoin } from '@/core/records';
import { useGetRAppCurrencyFiat } from '@/core/store';
import { isMissing } from '@/hooks/loaded';
import { useCompactCoins } from '@/hooks/useCompactCoins';
import { useFiatCoins } from '@/hooks/useFiatCoins';

import { convertAmounts, readTyping, writeTyped, type Amounts } from './convertAmounts';

/** The upper or the lower field. */
export type Field = 0 | 1;
/** What a field is counted in; `type` tells in which list the currency stands. */
type Counted = { key: string; type: string };

/** Two amounts of equal worth, each in a currency of its own. */
export function useConverter(coin: TCoinDetail) {
  const { symbol } = useGetRAppCurrencyFiat();
  const lists = [useCompactCoins(), useFiatCoins()] as const;
  const [{ data: coins = [] }, { data: fiatCoins = [] }] = lists;

  const [sides, setSides] = useState<[Counted, Counted | undefined]>([
    { key: coin.key, type: 'coin' },
    undefined,
  ]);
  // The display currency is only where the lower field starts; it doesn't follow later changes.
  const displayed = sides[1] ? undefined : fiatCoins.find((fiat) => fiat.symbol === symbol);
  if (displayed) setSides([sides[0], displayed]);

  const currencies = sides.map((side) => side && findCurrency(side, coins, fiatCoins));
  // The list of all coins may be half an hour old: the open coin is worth what its page says above.
  const rateOf = (field: Field) => {
    const currency = currencies[field];
    return getPrice(currency?.key === coin.key ? coin : currency);
  };
  const rates = [rateOf(0), rateOf(1)] as const;

  const [entered, setEntered] = useState<Amounts>({ texts: ['1', ''], typed: 0 });
  const amounts = convertAmounts(entered, rates);

  const change = (next: typeof sides) => {
    // The upper amount stays and the lower one follows, whichever was typed.
    setEntered({ ...amounts, typed: 0 });
    setSides(next);
  };

  const fieldOf = (field: Field) => ({
    side: sides[field],
    currency: currencies[field],
    text: amounts.texts[field],
  });

  return {
    /** The currencies of a field are out of reach. */
    isFailed: lists.some(isMissing),
    refresh: () => Promise.all(lists.map(({ data, refresh }) => !data && refresh())),
    fields: [fieldOf(0), fieldOf(1)] as const,
    type: (field: Field, text: string) => {
      if (!rates[0] || !rates[1]) return;
      // Several keys come at once when the app was busy.
      setEntered((last) => {
        const { texts } = convertAmounts(last, rates);
        const typed = readTyping(text, writeTyped(texts[field]));
        return { texts: field ? [texts[0], typed] : [typed, texts[1]], typed: field };
      });
    },
    choose: (field: Field, side: Counted) => change(field ? [sides[0], side] : [side, sides[1]]),
    swap: () => {
      if (sides[1]) change([sides[1], sides[0]]);
    },
  };
}

function findCurrency({ key, type }: Counted, coins: TCompactCoin[], fiatCoins: TFiatCoin[]) {
  if (type === 'fiat') return fiatCoins.find((fiat) => fiat.key === key);
  const coin = coins.find((candidate) => candidate.key === key);
  return coin && prepareToFiatCoins(coin);
}

/** A coin of the compact list in the form of the fiat currencies. */
const prepareToFiatCoins = ({ key, name, price, symbol = '', icon = '' }: TCompactCoin) => ({
  key,
  name,
  price: { USD: price },
  symbol,
  image: { x60: icon },
});
