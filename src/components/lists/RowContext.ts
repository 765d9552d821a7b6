import { createContext } from 'react';

/** The record that a table row shows. Rows are reused for other records: their own state must end with this one. */
export const RowContext = createContext<unknown>(undefined);
