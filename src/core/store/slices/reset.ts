import { createAction } from '@reduxjs/toolkit';

/**
 * Clears what belongs to the signed-in user, also how their portfolios are shown, such as the limits for small balances.
 * All other settings, filters and market data stay.
 */
export const reset = createAction('RESET');
