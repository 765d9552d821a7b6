import type { ScrollPosition } from './readScrollTurn';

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

/**
 * The same in the order, or with the part, that somebody wants of it. Where a search or a filter leaves nothing of what
 * is known, that is the answer, whether or not the last refresh failed.
 */
export const arrange = <Data, Part>(loaded: Loaded<Data>, pick: (data: Data) => Part): Loaded<Part> => ({
  ...loaded,
  data: loaded.data && pick(loaded.data),
  isFailed: loaded.isFailed && !loaded.data,
});

/** Rows that are loaded, at once or page by page. `Table` and `EndlessList` draw them. */
export interface LoadedRows<Row> extends Loaded<readonly Row[]> {
  /** Those that were there are brought up to date, because somebody has come back to them. */
  isRenewing?: boolean;
  /** The next page is on its way. */
  isLoadingMore?: boolean;
  /** Asks again for the next page, when it could not be loaded. */
  retryMore?: () => unknown;
  /** Of rows that come page by page: what the list on the screen reports brings the next ones. */
  listProps?: Partial<ListReports>;
}

type ScrollEvent = { nativeEvent: ScrollPosition };

/** What a list tells, by the names of the properties that hear it. */
export interface ListReports {
  onEndReached: () => void;
  onScroll: (event: ScrollEvent) => void;
  onLayout: (event: { nativeEvent: { layout: { height: number } } }) => void;
  onContentSizeChange: (width: number, height: number) => void;
}
