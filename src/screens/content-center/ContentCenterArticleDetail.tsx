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

export function ContentCenterArticleDetail() {
  const { t } = useLocale();
  const { slug } = useRoute<RouteProp<RouteParams, 'CONTENT_CENTER__ARTICLE_DETAIL'>>().params;
  const contentController = useController(ContentCenterController);
  const mainController = useController(MainController);
  const article = useLoaded(['articles', slug], async () => {
    const { data } = await contentController.getNewsArticleDetail({ slug });
    if (!data) throw new Error('The reply holds no article');
    return data;
  });

  return (
    <Reading
      of={article}
      onShare={({ category, subcategory }) =>
        mainController.shareOvalixSite({
          slug: [category, subcategory?.slug, slug].filter(Boolean).join('/'),
          screen: RouteNames.CONTENT_CENTER__ARTICLE_DETAIL,
        })
      }
      read={({ title, tags, leadImage, date, readingTimeMinutes, author, mainText }) => ({
        title,
        tags,
        picture: leadImage ? <NewsImage imageUrl={leadImage} zoom style={styles.picture} /> : null,
        notes: [
          writePublicationDay(date),
          `${timeForRead(readingTimeMinutes)} ${t('min_to_read')}`,
          author?.name && t('by_$name', { name: author.name }),
        ],
        html: mainText,
      })}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 12 } });
