import { tellFailure } from '@/controllers/failures';

const SEARCH_DELAY_MS = 1500;
const NEXT_PAGE_DELAY_MS = 150;
const MOST_SEARCH_KEYS = 20;

export type PagedListRequests<Row> = {
  /** One page of rows, and how many rows there are on all pages. */
  mainRequest: (page: { searchKeys?: string[]; skip: number }) => Promise<{ data: Row[]; total: number }>;
  /** The keys of the rows that a text finds. */
  searchRequest: (search: { query: string }) => Promise<string[]>;
  itemsPerPage?: number;
};

type State<Row> = {
  data: Row[];
  total: number;
  isLoading: boolean;
  /** The last request failed. */
  isFailed: boolean;
  isRefreshing: boolean;
  /** The search text that the rows belong to. */
  query?: string;
};

/** A list that the service delivers page by page, narrowed by its search. */
export class PagedList<Row> {
  private state: State<Row> = { data: [], total: 0, isLoading: true, isFailed: false, isRefreshing: false };
  private requests?: PagedListRequests<Row>;
  private readonly listeners = new Set<() => void>();

  /** Counts the lists asked for: what arrives for an older one is dropped. */
  private newest = 0;
  private text?: string;
  private pagesLoaded = 0;
  private isPaging = false;
  private searchTimer?: ReturnType<typeof setTimeout>;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  getState = () => this.state;

  setRequests(requests: PagedListRequests<Row>) {
    this.requests = requests;
  }

  /** Empties the list at once and searches when the typing pauses. */
  handleSearch = (text: string) => {
    this.startAnew();
    this.text = text;
    this.update({ data: [], isLoading: true });
    this.searchTimer = setTimeout(() => this.reload(), SEARCH_DELAY_MS);
  };

  onRefresh = async () => {
    this.update({ isRefreshing: true });
    await this.reload();
    this.update({ isRefreshing: false });
  };

  onEndReached = async () => {
    const { data, total, query } = this.state;
    if (this.isPaging || !data.length || data.length >= total || query) return;
    // The rows on show are of an older list whose successor could not be loaded.
    if (!this.pagesLoaded) return this.reload();

    const list = this.newest;
    this.isPaging = true;
    const isLoaded = await this.load(list, this.pagesLoaded * (this.requests?.itemsPerPage ?? 50));
    setTimeout(() => {
      if (list !== this.newest) return;
      if (isLoaded) this.pagesLoaded += 1;
      this.isPaging = false;
    }, NEXT_PAGE_DELAY_MS);
  };

  /** Loads the first page, of the text typed last when there is one. Completes once a search has its keys. */
  reload = async () => {
    const list = this.startAnew();
    const query = this.text;
    this.update({ query, isLoading: true });
    if (!query) return this.loadFirstPage(list);

    const searchKeys = await this.findKeys(query);
    if (list !== this.newest) return;
    if (searchKeys) void this.loadFirstPage(list, searchKeys);
    else this.update({ data: [], isLoading: false, isFailed: true });
  };

  /** Forgets everything that is under way. */
  close = () => {
    this.startAnew();
  };

  private startAnew() {
    clearTimeout(this.searchTimer);
    this.isPaging = false;
    this.pagesLoaded = 0;
    this.newest += 1;
    return this.newest;
  }

  private async findKeys(query: string) {
    try {
      const keys = await this.requests?.searchRequest({ query });
      return keys?.slice(0, MOST_SEARCH_KEYS);
    } catch {
      return undefined;
    }
  }

  private async loadFirstPage(list: number, searchKeys?: string[]) {
    this.isPaging = true;
    const isLoaded = await this.load(list, 0, searchKeys);
    if (list !== this.newest) return;
    this.isPaging = false;
    if (isLoaded) this.pagesLoaded = 1;
  }

  private async load(list: number, skip: number, searchKeys?: string[]): Promise<boolean> {
    if (!this.requests) return false;
    this.update({ isLoading: true });
    try {
      const { data, total } = await this.requests.mainRequest({ searchKeys, skip });
      if (list !== this.newest) return false;
      this.update({
        data: skip ? [...this.state.data, ...data] : data,
        total,
        isLoading: false,
        isFailed: false,
      });
      return true;
    } catch (error) {
      if (list !== this.newest) return false;
      this.update({ isLoading: false, isFailed: true });
      tellFailure(error);
      return false;
    }
  }

  private update(change: Partial<State<Row>>) {
    this.state = { ...this.state, ...change };
    this.listeners.forEach((listener) => listener());
  }
}
