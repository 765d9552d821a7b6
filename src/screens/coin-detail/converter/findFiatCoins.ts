import { EnumFiatCurrency } from '@/core/enums';
import type { TFiatCoin } from '@/core/records';
import { holdsText } from '@/core/search';

const offered: readonly string[] = Object.values(EnumFiatCurrency);

/** The fiat currencies whose name or symbol holds the text: the dollar first, then those worth most. */
export function findFiatCoins(fiatCoins: readonly TFiatCoin[], text = '') {
  const wanted = text.trim();
  const rank = ({ symbol, price }: TFiatCoin) => (symbol === EnumFiatCurrency.USD ? Infinity : price.USD);
  return fiatCoins
    .filter(({ symbol }) => offered.includes(symbol))
    .filter(({ name, symbol }) => holdsText(wanted, name, symbol))
    .sort((one, other) => rank(other) - rank(one));
}
