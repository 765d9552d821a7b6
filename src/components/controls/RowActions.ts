import { createContext } from 'react';

export interface RowAction {
  text: string;
  onPress: () => void;
}

/**
 * What else can be done with a row. To a phone's screen reader a row is one thing, whatever stands within it or appears
 * beside it after a swipe, so it offers these where the row is pressed. A row without any hands over an empty list: in
 * its place Android would go on offering those of the row before.
 */
export const RowActions = createContext<readonly RowAction[] | undefined>(undefined);
