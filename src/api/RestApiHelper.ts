import { readJson } from '@/platform/readJson';

import { config } from './config';
import type { EndpointKey } from './endpoints';
import { leaveOutNulls } from './readReply';
import { Request, type Reply } from './Request';
import { NoReply, RequestError, SessionOverError } from './RequestError';
import { trafficRecorder } from './trafficRecorder';
import { isTrustedAddress } from './trustedAddress';

/** Builds the requests to the service's endpoints and sends them. */
export const RestApiHelper = {
  build(key: EndpointKey): Request {
    return new Request(config.request[key], RestApiHelper.fetch);
  },

  async fetch<Body>(request: Request): Promise<Reply<Body>> {
    const { baseURL } = config;
    if (!isTrustedAddress(baseURL)) throw new Error(`Refused to send a request unencrypted to ${baseURL}`);

    const { method, body: sent } = request;
    const url = baseURL + request.path;
    const sentHeaders = { ...config.headers, ...request.headers };
    const recordReply = trafficRecorder.record(method, url, sentHeaders, sent);

    const token =
      request.path === config.request.auth.url
        ? undefined
        : request.headers.authorization?.replace('Bearer ', '');
    // Whatever came: what would follow it would be done, and told, to whoever is signed in by now.
    const endWithSession = () => {
      if (token && !RestApiHelper.isSignedIn(token)) throw new SessionOverError(401, '', {}, {});
    };
    const { response, body } = await receive(url, { method, headers: sentHeaders, body: sent }).finally(
      endWithSession,
    );
    const { status } = response;
    const headers = Object.fromEntries(response.headers.entries());
    recordReply(status, body);

    if (isSuccess(response)) {
      // In a hotel or a train the network's log-in page may answer in the service's place: nothing was saved then.
      if (headers['content-type']?.startsWith('text/html')) throw new NoReply('The reply is a web page');
      return { status, body, headers };
    }
    const isSessionOver = status === 401 && token && (await RestApiHelper.isSessionOver(token));
    const Failure = isSessionOver ? SessionOverError : RequestError;
    throw new Failure(status, config.statusDescription[status] ?? response.statusText, body, headers);
  },

  /** Whether this is the token of whoever uses the app now. `UserController` puts its answer in here. */
  isSignedIn: (_token: string): boolean => true,

  /** Whether the whole session has ended, or only this call was refused. `UserController` puts its answer in here. */
  isSessionOver: async (_token: string): Promise<boolean> => false,
};

/** The header of a signed-in user's calls; none when nobody is signed in. */
export function tryToken(token: string | undefined): Record<string, string> {
  return token ? { authorization: `Bearer ${token}` } : {};
}

/** The timeout of a request. Phones have none of their own, and would show a skeleton for ever. */
const PATIENCE_MS = 30_000;

async function receive(url: string, request: RequestInit) {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), PATIENCE_MS);
  try {
    const response = await fetch(url, { ...request, signal: patience.signal });
    const body = await readBody(response, request.method).catch((error: unknown) => {
      if (isSuccess(response)) throw error;
      // The status of a refused call says enough.
      return {};
    });
    // On Android, a reply that is given up ends as if it were complete.
    if (isSuccess(response) && patience.signal.aborted) throw new Error('The reply took too long');
    return { response, body };
  } catch (error) {
    throw new NoReply('No reply came, or not all of it', { cause: error });
  } finally {
    clearTimeout(timer);
  }
}

const isSuccess = ({ status }: Response) => config.successStatus.includes(status);

async function readBody(response: Response, method?: string) {
  const contentType = response.headers.get('content-type')?.split(';')[0]?.trim().toLowerCase();
  if (contentType === 'application/json') return readJson(response, leaveOutNulls, method);
  const text = await response.text();
  return contentType === 'text/plain' ? text : Object.fromEntries(new URLSearchParams(text));
}
