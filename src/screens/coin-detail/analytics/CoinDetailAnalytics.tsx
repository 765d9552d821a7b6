import { ScrollView, StyleSheet } from 'react-native';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { Faces } from '@/components/loaded/Faces';
import { CoinsController } from '@/controllers/CoinsController';
import { useController } from '@/controllers/useController';
import { enumAdBannerType } from '@/core/enums';
import { useGetRAdBannerByType } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';

import { AdBannerCoinDetailButton } from '../AdBanners';
import { useCoinDetail } from '../CoinDetailContext';
import { CoinDetailAnalyticsAnnualPrice } from './CoinDetailAnalyticsAnnualPrice';
import { CoinDetailMonthly } from './CoinDetailMonthly';
import { CoinDetailPriceChange } from './CoinDetailPriceChange';
import { CoinDetailQuarterly } from './CoinDetailQuarterly';
import { CoinDetailQuarterlyClosingPrice } from './CoinDetailQuarterlyClosingPrice';

/** How the coin did in every quarter, month and year of its life. */
export default function CoinDetailAnalytics() {
  const { key = '', data: coin } = useCoinDetail();
  const coinsController = useController(CoinsController);
  const banner = useGetRAdBannerByType(enumAdBannerType['button app']);
  const history = useLoaded(key ? ['coin-analytics', key] : undefined, () =>
    coinsController.getCoinDetailAnalytics(key),
  );
  if (!coin) return null;

  return (
    <ScreenContainer>
      {history.isLoading && !history.isFailed ? (
        <ActivityIndicatorComponent wrapper={{ type: 'absolute' }} />
      ) : (
        <ScrollView
          contentContainerStyle={styles.content}
          refreshControl={
            <RefreshControlComponent refreshing={history.isRefreshing} onRefresh={history.refresh} />
          }
        >
          <Faces
            of={history}
            skeleton={<ActivityIndicatorComponent wrapper={{ style: styles.retry }} />}
            isPart
          >
            {({ quarterlyHistory, monthlyHistory, yearlyHistory }) => (
              <>
                {quarterlyHistory && <CoinDetailQuarterly coin={coin} quarterHistory={quarterlyHistory} />}
                {quarterlyHistory && banner && (
                  <AdBannerCoinDetailButton data={banner} containerStyle={styles.banner} />
                )}
                {monthlyHistory && <CoinDetailMonthly coin={coin} monthlyHistory={monthlyHistory} />}
                {quarterlyHistory && (
                  <CoinDetailQuarterlyClosingPrice coin={coin} quarterHistory={quarterlyHistory} />
                )}
                {yearlyHistory && (
                  <CoinDetailAnalyticsAnnualPrice coin={coin} yearlyHistory={yearlyHistory} />
                )}
              </>
            )}
          </Faces>
          <CoinDetailPriceChange coin={coin} />
          <BottomSafeArea />
        </ScrollView>
      )}
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  banner: { marginBottom: 34 },
  retry: { height: 120 },
});
