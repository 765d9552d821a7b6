export type TWatchList = {
  id: number;
  name: string;
  color?: string;
  coins: { key: string }[];
  /** The list behind the watchlist filter of the token unlocks. */
  is_for_consolidated_vesting?: boolean;
};

/** A renamed watchlist comes back without its coins at times. */
export type TRenamedWatchList = Omit<TWatchList, 'coins'> & { coins?: { key: string }[] };
