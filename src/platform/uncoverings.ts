import { createListeners } from './listeners';

/** Told whenever something makes way for what lies below: a second tap that was meant for it may still come. */
export const uncoverings = createListeners<void>();
