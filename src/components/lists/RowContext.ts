import { createContext } from 'react';

/** What a table row shows. Rows are reused for others: their own state must end with this one. */
export const RowContext = createContext<unknown>(undefined);
