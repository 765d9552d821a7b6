export const EMAIL_MAX_LENGTH = 80;
export const PASSWORD_MAX_LENGTH = 80;
export const PORTFOLIO_NAME_MAX_LENGHT = 24;

/** Page size of the lists of the Earn hub. */
export const LIMIT_GAMIFICATION_ITEMS = 12;

/** How long a reply counts as fresh, in milliseconds. */
export const DedupingIntervals = {
  /** For prices, and what depends on them. */
  SHORT: 60 * 1000,
  MEDIUM: 10 * 60 * 1000,
  EXTRA_LONG: 30 * 60 * 1000,
} as const;
