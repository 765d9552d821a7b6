export type TWatchList = {
  id: number;
  name: string;
  color?: string;
  coins: { key: string }[];
  /** The list behind the watchlist filter of the token unlocks. */
  is_for_consolidated_vesting?: boolean;
};

/** As the service sends it: at times without its coins. */
export type TSentWatchList = Omit<TWatchList, 'coins'> & { coins?: { key: string }[] };
