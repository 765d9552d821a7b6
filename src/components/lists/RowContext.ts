import { createContext } from 'react';

/** What a row of a table shows. Rows are used again for others: what one of them keeps by itself ends with this. */
export const RowContext = createContext<unknown>(undefined);
