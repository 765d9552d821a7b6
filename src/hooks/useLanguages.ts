import { useCheckLocale } from '@/i18n';

import { useAskAgain } from './useAskAgain';

/** The languages on offer. If they couldn't be loaded, they are asked for again when somebody comes to choose one. */
export function useLanguages() {
  const { data: reply, isFailed: isUnanswered, mutate } = useCheckLocale();
  const data = reply?.data;
  // A list without any language isn't the service's own.
  const isFailed = isUnanswered || data?.length === 0;
  useAskAgain(isFailed, mutate);
  return { data, isLoading: !data && !isFailed, isFailed, refresh: mutate };
}
