import { StyleSheet, View } from 'react-native';

import { SectionTitle } from '@/components/layout/SectionTitle';
import { NewsPreview } from '@/components/news/NewsPreview';
import { useOpenNews } from '@/components/news/useOpenNews';
import { EnumCoinDetailRestApiTabs } from '@/core/enums';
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
  const hasNews = data?.tabs?.includes(EnumCoinDetailRestApiTabs.news);
  const { data: page } = useLoaded(key && hasNews ? ['latest-coin-news', key] : undefined, () =>
    ask(key, { limit: 3 }),
  );
  const openTab = useOpenTab(RouteNames.COIN_DETAIL__TAB_NEWS);
  const open = useOpenNews('news');
  if (!data || !page?.data.length) return null;

  return (
    <View style={styles.section}>
      <SectionTitle
        text={`${data.name} ${t('NEWS.header_label')}`}
        all={openTab && { text: t('NEWS.view_all'), onPress: openTab }}
      />
      <View style={styles.cards}>
        {page.data.map((item) => (
          <NewsPreview key={item.urlId} data={item} onPress={open} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginHorizontal: 16 }, cards: { gap: 8 } });
