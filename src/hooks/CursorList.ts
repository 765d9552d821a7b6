import { createListeners } from '@/platform/listeners';

import { isOld } from './isOld';
import type { ListReports, LoadedRows } from './loaded';
import { isNearEnd } from './readScrollTurn';
import { askTwice, SECOND_TRY_MS } from './secondTry';

/** How long a list rests between two pages, whether the first of them came or not. */
const PAUSE_MS = 250;

/** A page that comes sooner needs no placeholder, which a list in fast motion would have to draw and remove again. */
const PATIENCE_MS = 150;

export type CursorPage<Item, Cursor> = {
  items: Item[];
  /** Where the next page begins; the last page has none. */
  next?: Cursor;
};

/** Loads the page that begins at a cursor, or the first one. */
export type LoadPage<Item, Cursor> = (cursor?: Cursor) => Promise<CursorPage<Item, Cursor>>;

/** All pages that have come, and the time of the oldest. */
export type Pages<Item, Cursor> = CursorPage<Item, Cursor> & { time: number };

/** The items of questions that have been answered, for whoever comes back to them. */
interface KeptPages<Item, Cursor> {
  get: (question: string) => Pages<Item, Cursor> | undefined;
  set: (question: string, pages: Pages<Item, Cursor>) => void;
}

export interface CursorListOptions<Item, Cursor> {
  /** Shows at once what a question has been answered with before. */
  kept?: KeptPages<Item, Cursor>;
  /** How long its pages are good for whoever comes back to them, in milliseconds. */
  keepFor?: number;
}

export interface CursorLoaded<Item> extends LoadedRows<Item> {
  data?: Item[];
  isLoadingMore: boolean;
  listProps: ListReports;
}

type State<Item> = Omit<CursorLoaded<Item>, 'refresh' | 'listProps'> & {
  /** The question that the items answer. */
  question?: string;
};

const EMPTY = {
  data: undefined,
  isLoading: false,
  isFailed: false,
  isRefreshing: false,
  isRenewing: false,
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
  private next?: Cursor;
  /** When the oldest of the items were asked for. */
  private time = 0;
  /** What is on its way: the list from its beginning, or its next page. */
  private busyWith?: 'all' | 'next';
  private pause?: ReturnType<typeof setTimeout>;
  private patience?: ReturnType<typeof setTimeout>;
  /** When the next page failed. A service in trouble isn't asked again at once, however a finger moves. */
  private failedAt = 0;

  /** Lists report their end once, so a report that comes too early waits here. */
  private isEndReached = false;
  /** The next page waits until somebody has scrolled, unless the first one leaves room on the screen. */
  private hasScrolled = false;
  private isCovered = false;
  /** 0 while the list is hidden, when its end seems to be reached. */
  private visibleHeight = 0;
  private contentHeight = Infinity;

  constructor(private readonly options: CursorListOptions<Item, Cursor> = {}) {}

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
    const known = question === undefined ? undefined : this.options.kept?.get(question);
    this.next = known?.next;
    this.time = known?.time ?? 0;
    this.update({ ...EMPTY, question, data: known?.items, isLoading: question !== undefined && !known });
    this.renew();
  }

  /** Forgets everything that is under way. */
  close = () => {
    clearTimeout(this.pause);
    clearTimeout(this.patience);
    this.newest += 1;
    this.busyWith = undefined;
    this.failedAt = 0;
  };

  /** Begins anew with the first page. The old items stay until it has come, and remain if it can't be loaded. */
  refresh = () => this.loadFromStart({ isRefreshing: true });

  /** Under another screen a list asks for nothing; what it lacks comes when it is seen again. */
  setCovered(isCovered: boolean) {
    this.isCovered = isCovered;
    this.renew();
  }

  /** For whoever comes back: loads what has grown old, what failed and what had to wait. */
  renew() {
    const isOutdated = this.state.data && isOld(this.time, this.options.keepFor);
    if (!isOutdated || this.busyWith === 'all') return this.askAgain();
    return this.isCovered ? undefined : this.loadFromStart();
  }

  /** Loads what failed or had to wait. */
  askAgain() {
    const { data, isFailed, retryMore } = this.state;
    // It counts also while the list still rests after the failure.
    if (retryMore) {
      this.isEndReached = true;
      this.failedAt = 0;
    }
    if (this.busyWith || this.isCovered) return undefined;
    if (!data || (isFailed && !retryMore)) return this.loadFromStart();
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
      // The list has reported this end already, but the page behind it is still missing.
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

  /** Loads as many items as there are, all at once, so that whoever has scrolled down stays there. */
  private async loadFromStart({ isRefreshing = false } = {}) {
    const { question, data } = this.state;
    if (question === undefined) return;
    const isMoreWanted = this.isEndReached || this.busyWith === 'next';
    this.close();
    const list = this.newest;
    const time = Date.now();
    this.busyWith = 'all';
    const isRenewing = Boolean(data) && !isRefreshing;
    this.update({ isLoading: !data, isRefreshing, isRenewing, isLoadingMore: false });

    const page = await this.findItems(list, { atLeast: isRefreshing ? 1 : data?.length || 1 });
    if (list !== this.newest) return;
    this.busyWith = undefined;
    if (page) {
      this.time = time;
      this.take(page, page.items);
    }
    this.update({ isFailed: !page, isLoading: false, isRefreshing: false, isRenewing: false });
    if (!isRenewing) return;
    this.isEndReached = isMoreWanted;
    this.goOn();
  }

  /** Loads the next page if there is one, somebody wants it, and none is on its way. */
  private async goOn() {
    const isWanted = this.isEndReached && (this.hasScrolled || this.contentHeight <= this.visibleHeight);
    if (!isWanted || !this.visibleHeight || this.isCovered || this.busyWith || this.next === undefined)
      return;
    clearTimeout(this.pause);
    const rest = this.failedAt + SECOND_TRY_MS - Date.now();
    if (rest > 0) {
      this.pause = setTimeout(() => this.goOn(), rest);
      return;
    }

    const list = this.newest;
    this.busyWith = 'next';
    this.isEndReached = false;
    this.patience = setTimeout(() => this.update({ isLoadingMore: true }), PATIENCE_MS);

    const page = await this.findItems(list, { start: this.next });
    if (list !== this.newest) return;
    clearTimeout(this.patience);
    if (page) this.take(page, [...(this.state.data ?? []), ...page.items]);
    else this.failedAt = Date.now();
    const retryMore = page ? undefined : () => this.askAgain();
    this.update({ isFailed: !page, isLoadingMore: false, retryMore });
    this.pause = setTimeout(() => {
      this.busyWith = undefined;
      this.goOn();
    }, PAUSE_MS);
  }

  /** Items from a cursor on, page by page until there are enough or no more; none if a request fails. */
  private async findItems(list: number, { start, atLeast = 1 }: { start?: Cursor; atLeast?: number }) {
    const items: Item[] = [];
    try {
      let cursor = start;
      for (;;) {
        const from = cursor;
        const page = await askTwice(
          () => this.loadPage(from),
          () => list === this.newest,
        );
        items.push(...page.items);
        const isLast = page.next === undefined || JSON.stringify(page.next) === JSON.stringify(cursor);
        if (items.length >= atLeast || isLast || list !== this.newest)
          return { items, next: isLast ? undefined : page.next };
        cursor = page.next;
      }
    } catch {
      return undefined;
    }
  }

  /** Items and cursor change together, so that the next page always follows what is on the screen. */
  private take({ next }: CursorPage<Item, Cursor>, data: Item[]) {
    const { question } = this.state;
    this.next = next;
    // The list will report its new end.
    this.isEndReached = false;
    this.state = { ...this.state, data, retryMore: undefined };
    if (question !== undefined) this.options.kept?.set(question, { items: data, next, time: this.time });
  }

  private update(change: Partial<State<Item>>) {
    this.state = { ...this.state, ...change };
    this.listeners.notify();
  }
}
