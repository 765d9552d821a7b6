import { PieChartComponent } from '@/components/pie/PieChartComponent';
import type { TPortfolioManual } from '@/core/records';
import { useGetRPortfolioManualCoins, useGetRPortfolioManualIsHiddenPrice } from '@/core/store';
import { useOpenCoin } from '@/hooks/useOpenCoin';
import { useLocale } from '@/i18n';

import { NoChart } from './NoChart';
import { Slide } from './Slide';

/** How the portfolio is spread over its coins. */
export function AllocationSlide({ portfolio }: { portfolio: TPortfolioManual }) {
  const openCoin = useOpenCoin();
  const { t } = useLocale();
  const coins = useGetRPortfolioManualCoins() ?? [];
  const isHidden = useGetRPortfolioManualIsHiddenPrice();

  const holdings = portfolio.holdings ?? {};
  // Coins that were sold whole are still listed.
  const isEmpty = !Object.values(holdings).some(({ quantity }) => quantity);

  const coinOf = new Map(coins.map((coin) => [coin.key, coin]));
  const parts = Object.entries(holdings).flatMap(([key, { quantity, coinPrice }]) => {
    const coin = coinOf.get(key);
    if (!coin) return [];
    const { name, symbol, image } = coin;
    return [{ key, name, symbol, icon: image?.x60, price: coinPrice?.usd, quantity }];
  });

  return (
    <Slide title={t('CAROUSEL.allocation')} icon="allocation_icon">
      {isEmpty ? (
        <NoChart />
      ) : (
        <PieChartComponent
          data={parts}
          maxMainAssets={5}
          isShowPrice={!isHidden}
          // The ring is half as wide as its view.
          stylePieChartView={{ marginVertical: -48 }}
          styleItemsContainer={{ marginTop: 10 }}
          pie={{ innerRadius: 55, outerRadius: 65, padAngle: 0.07 }}
          onPressCoin={openCoin}
        />
      )}
    </Slide>
  );
}
