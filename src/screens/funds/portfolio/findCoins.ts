import type { TCoinListItem } from '@/core/records';
import { holdsText } from '@/core/search';

/** The coins whose symbol or name has the text in it, just as it was typed; blanks alone look for nothing. */
export const findCoins = (coins: readonly TCoinListItem[], text: string) =>
  text.trim() ? coins.filter(({ symbol, name }) => holdsText(text, symbol, name)) : coins;
