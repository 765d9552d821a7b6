import { createListeners } from '@/platform/listeners';

import type { ListReports, LoadedRows } from './loaded';
import { isNearEnd } from './readScrollTurn';

/** How long a list rests between two pages, whether the first of them came or not. */
const PAUSE_MS = 250;

/** A page that comes sooner needs no placeholder, which a flying list would have to draw and to take away again. */
const PATIENCE_MS = 150;

export type CursorPage<Item, Cursor> = {
  items: Item[];
  /** Where the next page begins; the last page has none. */
  next?: Cursor | null;
};

/** Loads the page that begins at a cursor, or the first one. */
export type LoadPage<Item, Cursor> = (cursor?: Cursor) => Promise<CursorPage<Item, Cursor>>;

/** The items of questions that have been answered, for whoever comes back to them. */
export interface KeptPages<Item, Cursor> {
  get: (question: string) => CursorPage<Item, Cursor> | undefined;
  set: (question: string, pages: CursorPage<Item, Cursor>) => void;
}

export interface CursorLoaded<Item> extends LoadedRows<Item> {
  data?: Item[];
  isLoadingMore: boolean;
  listProps: ListReports;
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
  retryMore: undefined,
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
  private patience?: ReturnType<typeof setTimeout>;

  /** Lists report their end once, so a report that comes too early waits here. */
  private isEndReached = false;
  /** Nobody wants a second page before having moved the first one, unless it leaves room on the screen. */
  private hasScrolled = false;
  private isCovered = false;
  /** None while the list is hidden, when it seems to end at once. */
  private visibleHeight = 0;
  private contentHeight = Infinity;

  constructor(private readonly kept?: KeptPages<Item, Cursor>) {}

  subscribe = this.listeners.add;

  getState = () => this.state;

  setLoadPage(loadPage: LoadPage<Item, Cursor>) {
    this.loadPage = loadPage;
  }

  /** Forgets the items and loads those that answer another question, unless they are known. */
  open(question?: string) {
    this.close();
    this.hasScrolled = false;
    this.isEndReached = false;
    const known = question === undefined ? undefined : this.kept?.get(question);
    this.next = known?.next;
    this.update({ ...EMPTY, question, data: known?.items, isLoading: question !== undefined && !known });
    this.askAgain();
  }

  /** Forgets everything that is under way. */
  close = () => {
    clearTimeout(this.pause);
    clearTimeout(this.patience);
    this.newest += 1;
    this.isBusy = false;
  };

  /** Loads the first page anew. The old items stay, and go on from where they ended, until it has come. */
  refresh = () => this.loadFirstPage({ isRefreshing: true });

  /** Under another screen a list asks for nothing; what it lacks comes when it is seen again. */
  setCovered(isCovered: boolean) {
    this.isCovered = isCovered;
    this.askAgain();
  }

  /** Loads what failed or had to wait, unless that would take items away under somebody's eyes. */
  askAgain() {
    if (this.isBusy || this.isCovered) return undefined;
    if (!this.state.data) return this.loadFirstPage();
    if (this.state.retryMore) this.isEndReached = true;
    return this.goOn();
  }

  readonly listProps: ListReports = {
    onEndReached: () => {
      this.isEndReached = true;
      this.goOn();
    },
    onScroll: ({ nativeEvent }) => {
      this.visibleHeight = nativeEvent.layoutMeasurement.height;
      this.contentHeight = nativeEvent.contentSize.height;
      this.hasScrolled ||= nativeEvent.contentOffset.y > 0;
      // The list has told of this end already, but the page behind it is still missing.
      if (this.state.retryMore && isNearEnd(nativeEvent)) this.isEndReached = true;
      this.goOn();
    },
    onLayout: ({ nativeEvent }) => {
      this.visibleHeight = nativeEvent.layout.height;
      this.goOn();
    },
    onContentSizeChange: (_width, height) => {
      this.contentHeight = height;
      this.goOn();
    },
  };

  private async loadFirstPage({ isRefreshing = false } = {}) {
    const { question } = this.state;
    if (question === undefined) return;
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
    if (!isWanted || !this.visibleHeight || this.isCovered || this.isBusy || isNone(this.next)) return;

    const list = this.newest;
    this.isBusy = true;
    this.isEndReached = false;
    this.patience = setTimeout(() => this.update({ isLoadingMore: true }), PATIENCE_MS);

    const page = await this.findPage(list, this.next);
    if (list !== this.newest) return;
    clearTimeout(this.patience);
    if (page) this.take(page, [...(this.state.data ?? []), ...page.items]);
    const retryMore = page ? undefined : () => this.askAgain();
    this.update({ isFailed: !page, isLoadingMore: false, retryMore });
    this.pause = setTimeout(() => {
      this.isBusy = false;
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
    this.state = { ...this.state, data, retryMore: undefined };
    if (this.state.question !== undefined) this.kept?.set(this.state.question, { items: data, next });
  }

  private update(change: Partial<State<Item>>) {
    this.state = { ...this.state, ...change };
    this.listeners.notify();
  }
}

const isNone = (cursor: unknown) => cursor === undefined || cursor === null;
