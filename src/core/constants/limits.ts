export const EMAIL_MAX_LENGTH = 80;
export const PASSWORD_MAX_LENGTH = 80;
export const PORTFOLIO_NAME_MAX_LENGHT = 24;

/** Page size of the lists of the Earn hub. */
export const LIMIT_GAMIFICATION_ITEMS = 12;

/** How long the request cache answers a repeated load by itself, in milliseconds. */
export const DedupingIntervals = {
  MEDIUM: 10 * 60 * 1000,
  EXTRA_LONG: 30 * 60 * 1000,
} as const;
