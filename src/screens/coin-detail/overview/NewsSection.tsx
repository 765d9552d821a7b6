import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { NewsPreview } from '@/components/news/NewsPreview';
import { SectionTitle } from '@/components/layout/SectionTitle';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import type { TNewsItem } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

import { useCoinDetail } from '../CoinDetailContext';
import { useOpenTab } from '../useOpenTab';

import { useCoinNews } from './useCoinNews';

export function NewsSection() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const mainController = useController(MainController);
  const { key, data } = useCoinDetail();
  const news = useCoinNews(key);
  const openNews = useOpenTab(RouteNames.COIN_DETAIL__TAB_NEWS);
  if (!data?.tabs?.includes('news') || news.length === 0) return null;

  const open = (item: TNewsItem) => {
    // The service may mix in its own articles, which have no page among the news.
    if ('author' in item) return;
    if (item.readingTimeMinutes !== null) {
      navigation.navigate(RouteNames.CONTENT_CENTER_STACK, {
        screen: RouteNames.CONTENT_CENTER__NEWS_DETAIL,
        params: { urlId: item.urlId },
      });
    } else if (item.url) {
      const screen = RouteNames.CONTENT_CENTER__MAIN_TAB_NEWS;
      mainController.openSite({ url: item.url, isInAppBrowser: true, screen });
    }
  };

  return (
    <View style={styles.section}>
      <SectionTitle
        text={`${data.name} ${t('NEWS.header_label')}`}
        all={openNews && { text: t('NEWS.view_all'), onPress: openNews }}
      />
      <View style={styles.cards}>
        {news.map((item) => (
          <NewsPreview key={item.urlId} data={item} onPress={open} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginHorizontal: 16 }, cards: { gap: 8 } });
