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

/** Whether there is nothing to show because it couldn't be loaded. While somebody tries again, it is on its way. */
export const isMissing = ({ data, isLoading, isFailed }: Omit<Loaded<unknown>, 'refresh'>) =>
  isFailed && !isLoading && data === undefined;

/**
 * The same data, sorted or filtered. When a filter leaves nothing of it, that is the answer, even if the last refresh
 * failed.
 */
export const arrange = <Data, Part>(loaded: Loaded<Data>, pick: (data: Data) => Part): Loaded<Part> => ({
  ...loaded,
  data: loaded.data && pick(loaded.data),
  isFailed: loaded.isFailed && !loaded.data,
});

/** Rows that are loaded, at once or page by page. `Table` and `EndlessList` draw them. */
export interface LoadedRows<Row> extends Loaded<readonly Row[]> {
  /** The known rows are being loaded anew, because somebody has come back to them. */
  isRenewing?: boolean;
  /** The next page is on its way. */
  isLoadingMore?: boolean;
  /** Asks again for the next page, when it could not be loaded. */
  retryMore?: () => unknown;
  /** For rows that come page by page: the list on the screen reports here when it needs the next page. */
  listProps?: Partial<ListReports>;
}

type ScrollEvent = { nativeEvent: ScrollPosition };

/** The events that a list reports, named like its properties. */
export interface ListReports {
  onEndReached: () => void;
  onScroll: (event: ScrollEvent) => void;
  onLayout: (event: { nativeEvent: { layout: { height: number } } }) => void;
  onContentSizeChange: (width: number, height: number) => void;
}
