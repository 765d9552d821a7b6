import { useEffect, useState } from 'react';

import { ContentCenterController } from '@/controllers/ContentCenterController';
import { useController } from '@/controllers/useController';
import { EnumLanguage } from '@/core/enums';
import type { TNewsItem } from '@/core/records';
import { useGetRAppLanguage } from '@/core/store';

/** The latest three news about the coin; none while they aren't known. */
export function useCoinNews(coinKey: string | undefined) {
  const contentController = useController(ContentCenterController);
  const language = useGetRAppLanguage();
  const [news, setNews] = useState<TNewsItem[]>([]);

  useEffect(() => {
    if (!coinKey) return;
    let isWanted = true;
    // Few sources write about a coin in other languages, so there the news of every language are shown.
    const locale = language === EnumLanguage.EN ? language : undefined;
    contentController
      .getNews({ limit: 3, coinKeys: [coinKey], locale })
      .then(({ data }) => {
        if (isWanted && Array.isArray(data)) setNews(data);
      })
      .catch(() => {});
    return () => {
      isWanted = false;
    };
  }, [contentController, coinKey, language]);

  return news;
}
