import { createAction } from '@reduxjs/toolkit';

/** Clears what belongs to the signed-in user; settings, filters and market data stay. */
export const reset = createAction('RESET');
