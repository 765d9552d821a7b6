import { readLongReply } from '@/platform/longReply';

import { config } from './config';
import type { EndpointKey } from './endpoints';
import { Request, type OnBeginning, type Reply } from './Request';
import { RequestError, SessionOverError } from './RequestError';
import { trafficRecorder } from './trafficRecorder';
import { isTrustedAddress } from './trustedAddress';

/** Builds the requests to the service's endpoints and sends them. */
export const RestApiHelper = {
  build(key: EndpointKey): Request {
    return new Request(config.request[key], RestApiHelper.fetch);
  },

  async fetch<Body>(request: Request, onBeginning?: OnBeginning<Body>): Promise<Reply<Body>> {
    const { baseURL } = config;
    if (!isTrustedAddress(baseURL)) throw new Error(`Refused to send a request unencrypted to ${baseURL}`);

    const { method, body: sent } = request;
    const url = baseURL + request.path;
    const sentHeaders = { ...config.headers, ...request.headers };
    const recordReply = trafficRecorder.record(method, url, sentHeaders, sent);

    const response = await fetch(url, { method, headers: sentHeaders, body: sent });
    const { status } = response;
    const headers = Object.fromEntries(response.headers.entries());
    const body = await readBody(response, request.hasLongReply, onBeginning);
    recordReply(status, body);

    if (config.successStatus.includes(status)) return { status, body, headers };
    const token = request.headers.authorization?.replace('Bearer ', '');
    const isSessionOver =
      status === 401 && token && request.path !== config.request.auth.url
        ? await RestApiHelper.isSessionOver(token)
        : false;
    const Failure = isSessionOver ? SessionOverError : RequestError;
    throw new Failure(status, config.statusDescription[status] ?? response.statusText, body, headers);
  },

  /** Asked when a call is refused, which needn't mean the whole session. Whoever keeps the session answers. */
  isSessionOver: async (_token: string): Promise<boolean> => false,
};

/** The header of a signed-in user's calls; none when nobody is signed in. */
export function tryToken(token: string | undefined): Record<string, string> {
  return token ? { authorization: `Bearer ${token}` } : {};
}

/** A body that can't be read, such as an empty one, counts as an empty record. */
async function readBody<Body>(response: Response, hasLongReply: boolean, onBeginning?: OnBeginning<Body>) {
  const contentType = response.headers.get('content-type')?.split(';')[0]?.trim().toLowerCase();
  try {
    if (hasLongReply && contentType === 'application/json') return await readLongReply(response, onBeginning);
    const text = await response.text();
    if (contentType === 'application/json') return JSON.parse(text);
    return contentType === 'text/plain' ? text : Object.fromEntries(new URLSearchParams(text));
  } catch {
    return {};
  }
}
