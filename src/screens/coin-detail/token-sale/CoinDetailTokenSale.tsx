import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { CoinDetailController } from '@/controllers/CoinDetailController';
import { useController } from '@/controllers/useController';
import { RouteNames } from '@/core/routes';
import { isMissing } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';

import { CoinDetailInfo } from '../about/CoinDetailInfo';
import { useCoinDetail } from '../CoinDetailContext';
import { CoinDetailTokenomics } from './CoinDetailTokenomics';
import { CoinIcoRoundsCards } from './CoinIcoRoundsCards';
import { FreeTokenDistribution, HeaderRaised } from './HeaderRaised';

/** How the coin raised money, and what became of its first tokens. */
export default function CoinDetailTokenSale() {
  const navigation = useNavigation();
  const { t } = useLocale();
  const controller = useController(CoinDetailController);
  const { key = '', data: coin, updateCoinInfo } = useCoinDetail();
  const allocation = useLoaded(['allocation-chart', key], () => controller.getCoinAllocationChart(key));
  if (!coin) return null;

  const title = t('about', { name: coin.name });
  const html = coin.icoData?.description;

  return (
    <ScreenContainer>
      <ScrollView
        contentContainerStyle={styles.page}
        refreshControl={
          <RefreshControlComponent
            refreshing={false}
            onRefresh={() => {
              allocation.refresh();
              updateCoinInfo();
            }}
          />
        }
      >
        <HeaderRaised />
        <FreeTokenDistribution />
        <CoinIcoRoundsCards />
        <CoinDetailTokenomics
          coin={coin}
          allocationChart={isMissing(allocation) ? undefined : (allocation.data ?? [])}
        />
        <CoinDetailInfo
          data={coin}
          title={title}
          shortDescriptionHtml={html}
          onPressDescription={
            html ? () => navigation.navigate(RouteNames.COIN_DETAIL__DESCRIPTION, { title, html }) : undefined
          }
          fields={['funds', 'smartContracts', 'tags', 'additionalLinks', 'socials']}
        />
        <BottomSafeArea />
      </ScrollView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 24 } });
