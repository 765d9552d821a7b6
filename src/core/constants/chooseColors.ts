/** The colours of watchlists and portfolios. A list for which nobody chooses one gets the first. */
export const DEFAULT_CHOOSE_COLORS = [
  '#3B6CCE',
  '#35AB7F',
  '#CF9B15',
  '#0F979F',
  '#AF69D0',
  '#C27544',
] as const;
