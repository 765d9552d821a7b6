import Constants from 'expo-constants';

import { defaultHost } from '@/platform/defaultHost';
import { osName } from '@/platform/device';

import { endpoints } from './endpoints';

const extra = Constants.expoConfig?.extra;

const toBaseUrl = (configured: unknown, path: string) => {
  const url = typeof configured === 'string' && configured ? configured : `${defaultHost}/${path}`;
  return url.endsWith('/') ? url : `${url}/`;
};

/** Links to the web site lead to the test site when the base URL contains "tstapi". */
export const CONFIG_BASE_URL = {
  prod: toBaseUrl(extra?.apiUrl, 'api'),
  test: toBaseUrl(extra?.testApiUrl, 'tstapi'),
};

const statusDescription: Record<number, string | undefined> = {
  200: 'OK',
  201: 'OK',
  401: 'Invalid API token',
};

/** Read anew for every request, so a changed base URL holds from the next one on. */
export const config = {
  baseURL: CONFIG_BASE_URL.prod,
  headers: { 'content-type': 'application/json', 'X-Mobile-Platform': osName },
  successStatus: [200, 201, 202, 203, 204],
  statusDescription,
  request: endpoints,
};
