import type { Endpoint } from './endpoints/endpoint';
import { readList } from './readReply';
import { NoReply } from './RequestError';

type Value = string | number | boolean | null | undefined;

/** A list goes out as one text, its elements joined by commas. */
export type QueryParams = Record<string, Value | readonly (string | number)[]>;

export type Reply<Body> = { status: number; body: Body; headers: Record<string, string> };

/** One call of an endpoint, put together step by step and sent once. */
export class Request {
  readonly headers: Record<string, string> = {};
  private readonly urlParams: Record<string, string | number> = {};
  private readonly query: string[] = [];
  private fields?: object;

  constructor(
    private readonly endpoint: Endpoint,
    private readonly send: <Body>(request: Request) => Promise<Reply<Body>>,
  ) {}

  withUrlParam(name: string, value: string | number) {
    this.urlParams[name] = value;
    return this;
  }

  /** Absent values are left out; an empty text, 0 and false are values. */
  withQueryParams(params: QueryParams = {}) {
    for (const [name, value] of Object.entries(params)) {
      if (value === undefined || value === null) continue;
      this.query.push(`${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
    }
    return this;
  }

  withHeaders(headers: Record<string, string>) {
    Object.assign(this.headers, headers);
    return this;
  }

  withBody(fields: object) {
    this.fields = { ...this.fields, ...fields };
    return this;
  }

  get method() {
    return this.endpoint.method.toUpperCase();
  }

  /** The address below the base URL. */
  get path() {
    const url = this.endpoint.url.replace(/\{(\w+)\}/g, (_, name: string) =>
      toPathSegment(name, this.urlParams[name]),
    );
    return this.query.length ? `${url}?${this.query.join('&')}` : url;
  }

  get body() {
    return this.fields && JSON.stringify(this.fields);
  }

  fetch<Body>() {
    return this.send<Body>(this);
  }

  /** Sends the request and gives the whole body of the reply. */
  async fetchBody<Body>() {
    return (await this.fetch<Body>()).body;
  }

  /** Sends the request and gives the field `data` of the reply, which the service may leave out. */
  async fetchData<Data>() {
    return (await this.fetch<{ data?: Data } | null>()).body?.data;
  }

  /** Sends the request and gives what was saved by it: all of the reply's body, or the field `data`. */
  async fetchSaved<Saved extends { id: number }>() {
    const { body } = await this.fetch<(Saved & { data?: Saved }) | null>();
    const saved = body?.data ?? body;
    if (saved?.id === undefined) throw new NoReply('The reply lacks what was to be saved');
    return saved;
  }

  /** Sends the request and gives the list of the reply: all of its body, or the field `data`. */
  async fetchList<Item>() {
    const { body } = await this.fetch<Item[] | { data?: Item[] } | null>();
    return readList(Array.isArray(body) ? body : body?.data);
  }

  /** Sends the request and gives the whole body of a reply that has its list in the field `data`. */
  async fetchPage<Page extends { data: unknown[] }>() {
    const { body } = await this.fetch<Page>();
    readList(body?.data);
    return body;
  }
}

/** Refuses what would lead the request, and the token it carries, to another endpoint. */
function toPathSegment(name: string, value: string | number | undefined) {
  const text = String(value ?? '');
  if (['', '.', '..'].includes(text)) throw new Error(`"${text}" can't stand for ${name} in an address`);
  return encodeURIComponent(text);
}
