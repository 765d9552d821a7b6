export const EMAIL_MAX_LENGTH = 80;
export const PASSWORD_MAX_LENGTH = 80;
export const PORTFOLIO_NAME_MAX_LENGHT = 24;

/** Page size of the lists of the Earn hub. */
export const LIMIT_GAMIFICATION_ITEMS = 12;

/** How long an answer is good for whoever asks next or comes back, in milliseconds. */
export const DedupingIntervals = {
  /** For prices, and whatever follows them. */
  SHORT: 60 * 1000,
  MEDIUM: 10 * 60 * 1000,
  EXTRA_LONG: 30 * 60 * 1000,
} as const;
