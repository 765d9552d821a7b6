import { useOpenNews } from '@/components/news/useOpenNews';
import { useLocale } from '@/i18n';

import { useArticlesFeed } from './feeds';
import { NewsFeed } from './NewsFeed';

export function ContentCenterTabArticles() {
  const { t } = useLocale();
  return (
    <NewsFeed
      of={useArticlesFeed()}
      onPress={useOpenNews('articles')}
      nothing={t('not_found_change_filters')}
    />
  );
}
