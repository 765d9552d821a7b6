import { EnumFiatCurrency } from '@/core/enums';
import type { TFiatCoin } from '@/core/records';

const offered: readonly string[] = Object.values(EnumFiatCurrency);

/** The fiat currencies whose name or symbol holds the text: the dollar first, then those worth most. */
export function findFiatCoins(fiatCoins: readonly TFiatCoin[], text = '') {
  const wanted = text.trim().toLowerCase();
  const rank = ({ symbol, price }: TFiatCoin) => (symbol === EnumFiatCurrency.USD ? Infinity : price.USD);
  return fiatCoins
    .filter(({ symbol }) => offered.includes(symbol))
    .filter(({ name, symbol }) => [name, symbol].some((word) => word.toLowerCase().includes(wanted)))
    .sort((one, other) => rank(other) - rank(one));
}
