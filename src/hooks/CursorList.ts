import { createListeners } from '@/platform/listeners';

import type { Loaded } from './loaded';
import type { ScrollPosition } from './readScrollTurn';

/** How long a list rests between two pages, whether the first of them came or not. */
const PAUSE_MS = 250;

export type CursorPage<Item, Cursor> = {
  items: Item[];
  /** Where the next page begins; the last page has none. */
  next?: Cursor | null;
};

/** Loads the page that begins at a cursor, or the first one. */
export type LoadPage<Item, Cursor> = (cursor?: Cursor) => Promise<CursorPage<Item, Cursor>>;

type ScrollEvent = { nativeEvent: ScrollPosition };

export interface CursorLoaded<Item> extends Loaded<Item[]> {
  /** The next page is on its way, or came a moment ago. */
  isLoadingMore: boolean;
  /** For the list on the screen, whose reports bring the next pages. */
  listProps: {
    onEndReached: () => void;
    onScroll: (event: ScrollEvent) => void;
    onScrollBeginDrag: (event: ScrollEvent) => void;
    onLayout: (event: { nativeEvent: { layout: { height: number } } }) => void;
    onContentSizeChange: (width: number, height: number) => void;
  };
}

type State<Item> = Omit<CursorLoaded<Item>, 'refresh' | 'listProps'> & {
  /** What the items answer. */
  question?: string;
};

const EMPTY = {
  data: undefined,
  isLoading: false,
  isFailed: false,
  isRefreshing: false,
  isLoadingMore: false,
};

/** A list that the service delivers page by page, each telling where the next one begins. */
export class CursorList<Item, Cursor> {
  private state: State<Item> = EMPTY;
  private loadPage: LoadPage<Item, Cursor> = async () => ({ items: [] });
  private readonly listeners = createListeners<void>();

  /** Counts the first pages asked for: what arrives for an older one is dropped. */
  private newest = 0;
  private next?: Cursor | null;
  private isBusy = false;
  private pause?: ReturnType<typeof setTimeout>;

  /** Lists report their end once, so a report that comes too early waits here. */
  private isEndReached = false;
  /** The end was reached, and the page behind it could not be loaded. */
  private isPageMissing = false;
  /** Nobody wants a second page before having moved the first one, unless it leaves room on the screen. */
  private hasScrolled = false;
  private visibleHeight = 0;
  /** Another screen lies over the list. In a browser it is then as high as nothing, and seems to end at once. */
  private isHidden = false;
  private contentHeight = Infinity;

  subscribe = this.listeners.add;

  getState = () => this.state;

  setLoadPage(loadPage: LoadPage<Item, Cursor>) {
    this.loadPage = loadPage;
  }

  /** Forgets the items and loads those that answer another question. */
  open(question?: string) {
    this.close();
    this.hasScrolled = false;
    this.next = undefined;
    this.update({ ...EMPTY, question });
    this.loadFirstPage();
  }

  /** Forgets everything that is under way. */
  close = () => {
    clearTimeout(this.pause);
    this.newest += 1;
    this.isBusy = false;
  };

  /** Loads the first page anew. The old items stay, and go on from where they ended, until it has come. */
  refresh = () => this.loadFirstPage({ isRefreshing: true });

  /** Repeats what failed, unless that would take the items away under somebody's eyes. */
  askAgain() {
    if (this.isBusy) return undefined;
    if (!this.state.data) return this.loadFirstPage();
    if (this.isPageMissing) this.isEndReached = true;
    return this.goOn();
  }

  readonly listProps: CursorLoaded<Item>['listProps'] = {
    onEndReached: () => {
      this.isEndReached = true;
      this.goOn();
    },
    onScroll: (event) => this.follow(event),
    // Says the same where the scrolling itself is followed beside the drawing.
    onScrollBeginDrag: (event) => this.follow(event),
    onLayout: ({ nativeEvent }) => {
      this.visibleHeight = nativeEvent.layout.height;
      this.isHidden = !this.visibleHeight;
      this.goOn();
    },
    onContentSizeChange: (_width, height) => {
      this.contentHeight = height;
      this.goOn();
    },
  };

  private follow({ nativeEvent }: ScrollEvent) {
    this.hasScrolled = true;
    // The list has told of this end already, but the page behind it is still missing.
    if (this.isPageMissing && isNearEnd(nativeEvent)) this.isEndReached = true;
    this.goOn();
  }

  private async loadFirstPage({ isRefreshing = false } = {}) {
    if (this.state.question === undefined) return;
    this.close();
    const list = this.newest;
    this.isBusy = true;
    this.update({ isLoading: !this.state.data, isRefreshing, isLoadingMore: false });

    const page = await this.findPage(list);
    if (list !== this.newest) return;
    this.isBusy = false;
    if (page) this.take(page, page.items);
    this.update({ isFailed: !page, isLoading: false, isRefreshing: false });
  }

  /** Loads the next page if there is one, somebody wants it, and none is on its way. */
  private async goOn() {
    const isWanted = this.isEndReached && (this.hasScrolled || this.contentHeight <= this.visibleHeight);
    if (!isWanted || this.isHidden || this.isBusy || isNone(this.next)) return;

    const list = this.newest;
    this.isBusy = true;
    this.isEndReached = false;
    this.update({ isLoadingMore: true });

    const page = await this.findPage(list, this.next);
    if (list !== this.newest) return;
    this.isPageMissing = !page;
    if (page) this.take(page, [...(this.state.data ?? []), ...page.items]);
    this.update({ isFailed: !page });
    this.pause = setTimeout(() => {
      this.isBusy = false;
      this.update({ isLoadingMore: false });
      this.goOn();
    }, PAUSE_MS);
  }

  /** The next page with something on it, or the last one; none if a request fails. */
  private async findPage(list: number, start?: Cursor | null) {
    try {
      let cursor = start;
      for (;;) {
        const page = await this.loadPage(cursor ?? undefined);
        const isLast = isNone(page.next) || JSON.stringify(page.next) === JSON.stringify(cursor);
        if (page.items.length || isLast || list !== this.newest)
          return { items: page.items, next: isLast ? undefined : page.next };
        cursor = page.next;
      }
    } catch {
      return undefined;
    }
  }

  /** Items and cursor change together, so that the next page always follows what is on the screen. */
  private take({ next }: CursorPage<Item, Cursor>, data: Item[]) {
    this.next = next;
    // The list will report its new end.
    this.isEndReached = false;
    this.isPageMissing = false;
    this.state = { ...this.state, data };
  }

  private update(change: Partial<State<Item>>) {
    this.state = { ...this.state, ...change };
    this.listeners.notify();
  }
}

const isNone = (cursor: unknown) => cursor === undefined || cursor === null;

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: ScrollPosition) =>
  contentSize.height - contentOffset.y < layoutMeasurement.height * 2;
