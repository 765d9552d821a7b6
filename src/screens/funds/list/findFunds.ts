import type { TGlobalSearchItem } from '@/core/records';
import { holdsText } from '@/core/search';

/** The names of the funds whose name or symbol holds a text. Blanks alone are no search. */
export function findFundNames(text: string, funds: readonly TGlobalSearchItem[]) {
  if (!text.trim()) return undefined;
  return funds.filter(({ name, symbol }) => holdsText(text, name, symbol)).map(({ name }) => name);
}
