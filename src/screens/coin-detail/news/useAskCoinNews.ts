import { ContentCenterController } from '@/controllers/ContentCenterController';
import { useController } from '@/controllers/useController';
import { EnumLanguage } from '@/core/enums';
import type { TNewsQuery } from '@/core/records';
import { useGetRAppLanguage } from '@/core/store';

/** Asks for a page of the news about a coin. */
export function useAskCoinNews() {
  const contentController = useController(ContentCenterController);
  const language = useGetRAppLanguage();
  // Few sources write about a coin in other languages, so there the news of every language are shown.
  const locale = language === EnumLanguage.EN ? language : undefined;

  return (coinKey: string, page: Pick<TNewsQuery, 'limit' | 'cursorId' | 'cursorDate'>) =>
    contentController.getNews({ ...page, coinKeys: [coinKey], locale });
}
