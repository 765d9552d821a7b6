import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { NewsImage } from '@/components/news/NewsImage';
import { timeForRead } from '@/components/news/timeForRead';
import { ContentCenterController } from '@/controllers/ContentCenterController';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';

import { Reading } from './Reading';
import { writePublicationDay } from './writePublicationDay';

export function ContentCenterNewsDetail() {
  const { t } = useLocale();
  const { urlId } = useRoute<RouteProp<RouteParams, 'CONTENT_CENTER__NEWS_DETAIL'>>().params;
  const contentController = useController(ContentCenterController);
  const mainController = useController(MainController);
  const news = useLoaded(['news', urlId], async () => {
    const item = await contentController.getNewsDetail({ urlId });
    if (!item) throw new Error('The reply holds no news');
    return item;
  });

  return (
    <Reading
      of={news}
      onShare={({ url }) => {
        const screen = RouteNames.CONTENT_CENTER__NEWS_DETAIL;
        if (url) mainController.shareOvalixSite({ slug: `news/feed/${urlId}`, screen });
      }}
      read={({ imageUrl, fallbackImageUrl, fullContent, readingTimeMinutes: minutes, ...item }) => ({
        title: item.title,
        tags: item.tags,
        description: fullContent ? undefined : item.description,
        picture:
          imageUrl && fullContent?.includes(imageUrl) ? null : (
            <NewsImage imageUrl={imageUrl} fallbackImageUrl={fallbackImageUrl} zoom style={styles.picture} />
          ),
        notes: [
          writePublicationDay(item.date),
          typeof minutes === 'string' && `${timeForRead(minutes)} ${t('min_to_read')}`,
          item.source?.name && t('by_$name', { name: item.source.name }),
        ],
        html: fullContent,
      })}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 12 } });
