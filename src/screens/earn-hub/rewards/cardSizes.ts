/** A card and the skeleton in its place are of one size. */
export const CARD_HEIGHT = 146;
export const CARD_PADDING = 12;
export const PICTURE_SIZE = CARD_HEIGHT - 2 * CARD_PADDING;
