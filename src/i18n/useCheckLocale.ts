import useSWR from 'swr';

import { CONFIG_BASE_URL } from '@/api';
import { useGetRAppIsBaseURLProd } from '@/core/store';

import { loadLocales } from './loadLocales';

const ONE_DAY = 86_400_000;

/** Where the request cache keeps the languages on offer. Another service has other texts. */
export const localeListKey = (isProd: boolean) =>
  `${CONFIG_BASE_URL[isProd ? 'prod' : 'test']}mobile/v1/locale`;

/** The languages on offer, once they are wanted; `mutate` asks the service for them again at once. */
export function useCheckLocale({ isWanted = true } = {}) {
  const isProd = useGetRAppIsBaseURLProd();
  const { data, error, mutate } = useSWR(isWanted && localeListKey(isProd), loadLocales, {
    dedupingInterval: ONE_DAY,
  });
  return { data, isFailed: error !== undefined, mutate: () => mutate() };
}
