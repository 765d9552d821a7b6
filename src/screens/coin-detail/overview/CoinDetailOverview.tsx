import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { TrendingList } from '@/components/coins/TrendingList';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { HomeBlock } from '@/components/layout/HomeBlock';
import { LatePart, LongPage } from '@/components/layout/LongPage';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { Faces } from '@/components/loaded/Faces';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { enumAdBannerType } from '@/core/enums';
import { RouteNames } from '@/core/routes';
import { useGetRAdBannerByType } from '@/core/store';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useTrendingCoins } from '@/hooks/useTrendingCoins';
import { useLocale } from '@/i18n';

import { CoinDetailInfo } from '../about/CoinDetailInfo';
import { AdBannerCoinDetailButton, AdBannerCoinDetailHeader } from '../AdBanners';
import { CoinDetailGraph } from '../chart/CoinDetailGraph';
import { useCoinDetail } from '../CoinDetailContext';
import { Converter } from '../converter/Converter';
import { isPriced } from '../isPriced';
import { useTeam } from '../team/useTeam';
import { CoinDetailMarketData } from './CoinDetailMarketData';
import { NewsSection } from './NewsSection';
import { TeamSection } from './TeamSection';
import { useBannerImpressions } from './useBannerImpressions';

/** The first page of a coin: its price, its market, what it is, who makes it and what is new about it. */
export function CoinDetailOverview() {
  const navigation = useNavigation();
  const openCoin = useOpenCoin();
  const { t } = useLocale();
  const { data, updateCoinInfo } = useCoinDetail();
  const headerBanner = useGetRAdBannerByType(enumAdBannerType['header app']);
  const buttonBanner = useGetRAdBannerByType(enumAdBannerType['button app']);
  const trending = useTrendingCoins();
  const { refresh: refreshTeam } = useTeam();
  const { onLayoutButton, onMove } = useBannerImpressions({ hasHeader: Boolean(headerBanner) });

  if (!data) return null;

  const openMarketData = () => {
    analyticsLogEvent(EnumAnalyticsEventType.COIN_DETAIL_OVERVIEW_MARKET_DATA_SEE_ALL_CLICK);
    navigation.navigate(RouteNames.COIN_DETAIL__MARKET_DATA);
  };
  const refresh = () => {
    updateCoinInfo();
    refreshTeam();
  };
  const title = t('about', { name: data.name });
  const html = data.description;
  const openDescription = () => navigation.navigate(RouteNames.COIN_DETAIL__DESCRIPTION, { title, html });

  return (
    <LongPage
      refreshControl={<RefreshControlComponent refreshing={false} onRefresh={refresh} />}
      contentContainerStyle={styles.page}
      onMove={onMove}
      keyboardShouldPersistTaps="handled"
    >
      {headerBanner && <AdBannerCoinDetailHeader data={headerBanner} containerStyle={styles.margins} />}
      {isPriced(data) && (
        <>
          <View style={[styles.margins, styles.market]}>
            <CoinDetailGraph coin={data} />
            <Converter coin={data} />
          </View>
          <LatePart style={styles.margins}>
            <CoinDetailMarketData coin={data} onNavigateToMarketData={openMarketData} />
          </LatePart>
        </>
      )}
      <LatePart style={styles.margins}>
        <CoinDetailInfo
          data={data}
          title={title}
          shortDescription={data.shortDescription}
          onPressDescription={html ? openDescription : undefined}
          fields={['smartContracts', 'tags', 'socials', 'funds']}
        />
      </LatePart>
      {buttonBanner && (
        <View onLayout={onLayoutButton} style={styles.margins}>
          <AdBannerCoinDetailButton data={buttonBanner} />
        </View>
      )}
      <LatePart style={styles.rest}>
        <TeamSection />
        <NewsSection />
        <HomeBlock title={t('TRENDING.header_label')} withButton={false} titleContainerStyle={styles.margins}>
          <Faces of={trending} skeleton={<TrendingList data={[]} onPress={openCoin} />} isPart>
            {(coins) => <TrendingList data={coins} onPress={openCoin} />}
          </Faces>
        </HomeBlock>
      </LatePart>
      <BottomSafeArea />
    </LongPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 16, gap: 32 },
  margins: { marginHorizontal: 16 },
  market: { gap: 32 },
  rest: { gap: 32 },
});
