import useSWR from 'swr';
import { config } from '@/api';
import { useGetRAppIsBaseURLProd } from '@/core/store';
import { loadLocales } from './loadLocales';

const ONE_DAY = 86_400_000;

/** Where the request cache keeps the languages on offer. */
export const localeListKey = () => `${config.baseURL}mobile/v1/locale`;

/** The languages on offer, once they are wanted; `mutate` asks the service for them again at once. */
export function useCheckLocale({ isWanted = true } = {}) {
  // Another service has other texts.
  useGetRAppIsBaseURLProd();
  const { data, mutate } = useSWR(isWanted && localeListKey(), loadLocales, { dedupingInterval: ONE_DAY });
  return { data, mutate: () => mutate() };
}
