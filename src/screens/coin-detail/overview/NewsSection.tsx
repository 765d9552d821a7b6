import { StyleSheet, View } from 'react-native';

import { SectionTitle } from '@/components/layout/SectionTitle';
import { Faces } from '@/components/loaded/Faces';
import { NewsPreview } from '@/components/news/NewsPreview';
import { NewsPreviewPlaceholder } from '@/components/news/NewsPreviewPlaceholder';
import { useOpenNews } from '@/components/news/useOpenNews';
import { RouteNames } from '@/core/routes';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';

import { useCoinDetail } from '../CoinDetailContext';
import { useAskCoinNews } from '../news/useAskCoinNews';
import { useOpenTab } from '../useOpenTab';

/** The latest three news about the coin. */
export function NewsSection() {
  const { t } = useLocale();
  const { key = '', data } = useCoinDetail();
  const ask = useAskCoinNews();
  const openTab = useOpenTab(RouteNames.COIN_DETAIL__TAB_NEWS);
  const news = useLoaded(
    key && openTab ? ['latest-coin-news', key] : undefined,
    async () => (await ask(key, { limit: 3 })).data,
  );
  const open = useOpenNews('news');
  if (!data || !openTab || news.data?.length === 0) return null;

  return (
    <View style={styles.section}>
      <SectionTitle
        text={`${data.name} ${t('NEWS.header_label')}`}
        all={{ text: t('NEWS.view_all'), onPress: openTab }}
      />
      <View style={styles.cards}>
        <Faces of={news} skeleton={skeleton} isPart>
          {(items) => items.map((item) => <NewsPreview key={item.urlId} data={item} onPress={open} />)}
        </Faces>
      </View>
    </View>
  );
}

const skeleton = (
  <>
    {[0, 1, 2].map((place) => (
      <NewsPreviewPlaceholder key={place} />
    ))}
  </>
);

const styles = StyleSheet.create({ section: { marginHorizontal: 16 }, cards: { gap: 8 } });
