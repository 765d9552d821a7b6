import { createListeners } from './listeners';

/**
 * Fires when a screen, a dialog or another overlay closes. The second tap of a double one on it would hit what lies
 * below, so `DoubleTapShield` takes that one.
 */
export const uncoverings = createListeners<void>();
