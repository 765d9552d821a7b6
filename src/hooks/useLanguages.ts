import { useCheckLocale } from '@/i18n';

import { useAskAgain } from './useAskAgain';

/** The languages on offer. If they couldn't be loaded, they are asked for again when somebody comes to choose one. */
export function useLanguages() {
  const { data, isFailed, mutate } = useCheckLocale();
  useAskAgain(isFailed, mutate);
  return data?.data;
}
