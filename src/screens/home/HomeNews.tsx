import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DrawnLater } from '@/components/layout/DrawnLater';
import { HomeBlock } from '@/components/layout/HomeBlock';
import { Faces } from '@/components/loaded/Faces';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { NewsPreviewPlaceholder } from '@/components/news/NewsPreviewPlaceholder';
import { useOpenNews } from '@/components/news/useOpenNews';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { TArticle, TNewsItem } from '@/core/records';
import { RouteNames } from '@/core/routes';
import type { Loaded } from '@/hooks/loaded';
import { useLocale } from '@/i18n';

import { Switcher } from './coins/Switcher';

const NewsPreview = lazyScreen(async () => ({
  default: (await import('@/components/news/NewsPreview')).NewsPreview,
}));

interface HomeNewsProps {
  news: Loaded<TNewsItem[]>;
  insights: Loaded<TArticle[]>;
}

/** The latest of the content centre. */
export function HomeNews({ news, insights }: HomeNewsProps) {
  const navigation = useNavigation();
  const { t } = useLocale();
  const openNews = useOpenNews('news');
  const openArticle = useOpenNews('articles');
  const [isInsights, setIsInsights] = useState(false);

  const openAll = () => {
    analyticsLogEvent(EnumAnalyticsEventType.HOME_CONTENT_CENTER_SEE_ALL, [isInsights ? 'Insights' : 'News']);
    navigation.navigate(RouteNames.CONTENT_CENTER_STACK, {
      screen: RouteNames.CONTENT_CENTER__MAIN,
      params: {
        screen: isInsights
          ? RouteNames.CONTENT_CENTER__MAIN_TAB_ARTICLES
          : RouteNames.CONTENT_CENTER__MAIN_TAB_NEWS,
      },
    });
  };

  return (
    <HomeBlock title={t('insights&news')} onViewAll={openAll} titleContainerStyle={styles.title}>
      <Switcher
        data={[
          {
            label: t('news'),
            onSelect: () => {
              analyticsLogEvent(EnumAnalyticsEventType.HOME_CONTENT_CENTER_SWITCH_NEWS);
              setIsInsights(false);
            },
            renderContent: () => <Cards of={news} onPress={openNews} />,
          },
          {
            label: t('insights'),
            onSelect: () => {
              analyticsLogEvent(EnumAnalyticsEventType.HOME_CONTENT_CENTER_SWITCH_INSIGHTS);
              setIsInsights(true);
            },
            renderContent: () => <Cards of={insights} onPress={openArticle} />,
          },
        ]}
      />
    </HomeBlock>
  );
}

interface CardsProps<Item> {
  of: Loaded<Item[]>;
  onPress: (item: Item) => void;
}

function Cards<Item extends TNewsItem | TArticle>({ of, onPress }: CardsProps<Item>) {
  const skeleton = (
    <>
      {[0, 1, 2].map((place) => (
        <NewsPreviewPlaceholder key={place} />
      ))}
    </>
  );
  return (
    <View style={styles.cards}>
      <Faces of={of} skeleton={skeleton} isPart>
        {(items) => (
          <DrawnLater before={skeleton}>
            {items.map((item, index) => (
              <NewsPreview key={index} data={item} onPress={() => onPress(item)} />
            ))}
          </DrawnLater>
        )}
      </Faces>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, marginBottom: 8 },
  cards: { paddingHorizontal: 16, gap: 8 },
});
