import type { TGlobalSearchItem } from '@/core/records';
import { holdsText } from '@/core/search';

/** The names stand in the address of a request, and many servers refuse one of more than 8,000 letters. */
const MOST_NAMES = 200;

/** The names of the funds whose name or symbol holds a text. Blanks alone are no search. */
export function findFundNames(text: string, funds: readonly TGlobalSearchItem[]) {
  if (!text.trim()) return undefined;
  return funds
    .filter(({ name, symbol }) => holdsText(text, name, symbol))
    .slice(0, MOST_NAMES)
    .map(({ name }) => name);
}
