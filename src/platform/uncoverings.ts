import { createListeners } from './listeners';

/**
 * Fires when a screen, a dialog or another overlay closes. The second tap of a double tap would hit what lies below, so
 * `DoubleTapShield` catches it.
 */
export const uncoverings = createListeners<void>();
