/** What a screen knows of something that it loads. `Faces` and the tables draw it. */
export interface Loaded<Data> {
  /** What came last; it stays while a newer reply is on its way, and when that one fails. */
  data?: Data;
  /** The first reply is on its way. */
  isLoading: boolean;
  /** The last request failed. */
  isFailed: boolean;
  /** Somebody pulled to refresh, and the reply is on its way. */
  isRefreshing: boolean;
  refresh: () => Promise<void>;
}
