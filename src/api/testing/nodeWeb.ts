import { runInThisContext } from 'node:vm';

/** The phone environment of the tests brings its own network classes, without a network behind them. */
const node: typeof globalThis = runInThisContext('globalThis');

const { fetch, Headers, Request, Response, URL, URLSearchParams, ReadableStream } = node;
Object.assign(globalThis, { fetch, Headers, Request, Response, URL, URLSearchParams, ReadableStream });
