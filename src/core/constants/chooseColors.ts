/** The colours of watchlists and portfolios. The first one is that of every list made without asking. */
export const DEFAULT_CHOOSE_COLORS = [
  '#3B6CCE',
  '#35AB7F',
  '#CF9B15',
  '#0F979F',
  '#AF69D0',
  '#C27544',
] as const;
