/** A browser's other pads may have no decimal point. */
export const signedPad = 'decimal-pad';

export const tellsOnlyMovedCursor = false;
