import { useCheckLocale } from '@/i18n';

import { useAskAgain } from './useAskAgain';

/** The languages on offer. If they couldn't be loaded, whoever comes to choose one has them asked for again. */
export function useLanguages() {
  const { data, isFailed, mutate } = useCheckLocale();
  useAskAgain(isFailed, mutate);
  return data?.data;
}
