import { CommonActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SectionTitle } from '@/components/layout/SectionTitle';
import { Faces } from '@/components/loaded/Faces';
import { NewsPreview } from '@/components/news/NewsPreview';
import { NewsPreviewPlaceholder } from '@/components/news/NewsPreviewPlaceholder';
import { useOpenNews } from '@/components/news/useOpenNews';
import { ContentCenterController } from '@/controllers/ContentCenterController';
import { useController } from '@/controllers/useController';
import { RouteNames, type RouteName } from '@/core/routes';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';

import { useNewsFeed } from './feeds';
import { NewsArticlePreviewBig, NewsArticlePreviewBigPlaceholder } from './NewsArticlePreviewBig';
import { NewsFeed } from './NewsFeed';
import { INSIGHTS_SHOWN, pickInsights } from './pickInsights';

/** The article of the day, the latest insights, and below them the news. */
export function ContentCenterTabAll() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const open = useOpenNews();
  const contentController = useController(ContentCenterController);
  const featured = useLoaded('articles/featured', () => contentController.getNewsArticlesFeatured());
  const articles = useLoaded('articles/latest', () => contentController.getNewsArticles({ limit: 5 }));
  const news = useNewsFeed();

  const all = (tab: RouteName) => ({
    text: t('see_all'),
    onPress: () => navigation.dispatch(CommonActions.navigate(tab)),
  });
  const isLoading = featured.isLoading || articles.isLoading;
  const insights = {
    ...articles,
    isLoading,
    isFailed: featured.isFailed || articles.isFailed,
    data: isLoading ? undefined : pickInsights(featured.data ?? [], articles.data?.data ?? []),
    refresh: async () => {
      await Promise.all([featured.refresh(), articles.refresh()]);
    },
  };
  const refresh = async () => {
    await Promise.all([insights.refresh(), news.refresh()]);
  };

  return (
    <NewsFeed
      of={{ ...news, refresh }}
      onPress={open}
      nothing={t('not_found_change_filters')}
      header={
        <View style={styles.header}>
          {featured.isLoading ? (
            <NewsArticlePreviewBigPlaceholder />
          ) : (
            <NewsArticlePreviewBig data={featured.data?.[0]} onPress={open} />
          )}
          <SectionTitle
            text={t('insights')}
            all={all(RouteNames.CONTENT_CENTER__MAIN_TAB_ARTICLES)}
            style={styles.title}
          />
          <Faces of={insights} skeleton={<InsightsSkeleton />} isPart>
            {(picked) =>
              picked.map((article) => <NewsPreview key={article.slug} data={article} onPress={open} />)
            }
          </Faces>
          <SectionTitle
            text={t('news')}
            all={all(RouteNames.CONTENT_CENTER__MAIN_TAB_NEWS)}
            style={styles.title}
          />
        </View>
      }
    />
  );
}

const InsightsSkeleton = () =>
  Array.from({ length: INSIGHTS_SHOWN }, (_, index) => <NewsPreviewPlaceholder key={index} />);

const styles = StyleSheet.create({
  header: { gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  title: { marginTop: 12, marginBottom: 0 },
});
