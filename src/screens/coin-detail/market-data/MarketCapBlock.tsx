/*
 * Draws the market cap and the fully diluted one as two cards, with the highest market cap as a
 * row below them where the data allow it. The cards stand even when nothing is known and then read
 * N/A, so this block is never without content. Preview and full screen differ in type sizes and in
 * whether the day of the record is told.
 */
import { View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import { formatMarketDataDate, NOT_AVAILABLE } from '@/core/format';
import { useLocale } from '@/i18n';
import { TypographyTypes, useThemeStyles } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { BlockFrame } from './BlockFrame';
import { createStyles } from './createStyles';
import { FigureCard } from './FigureCard';
import { MarketDataBlock } from './MarketDataBlock';

export function MarketCapBlock({ isPreview }: { isPreview: boolean }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const { data, priceStatistics } = useCoinDetail();
  const labelType = isPreview ? TypographyTypes.REGULAR14 : TypographyTypes.REGULAR16;

  // The || sends 0 as well as undefined to the N/A mark, so a cap of zero is never written as an
  // amount.
  const amount = (value: number | undefined) => (
    <Currency
      value={value || NOT_AVAILABLE}
      isShowCurrencySymbol
      options={{ withLetters: true }}
      type={isPreview ? TypographyTypes.SEMIBOLD14 : TypographyTypes.SEMIBOLD16}
      tone="main"
    />
  );
  // An empty text stands for no day. It leaves the row below without a footer, which is what the
  // preview needs and what a missing date comes to if it is formatted as an empty text.
  const highDay = isPreview ? '' : formatMarketDataDate(data?.athMarketCap?.dateUSD);

  return (
    <BlockFrame isPreview={isPreview} title="COIN_DETAIL_MARKET_DATA.market_cap">
      <View style={styles.cards}>
        <FigureCard icon="chart" title={t('COIN_DETAIL_MARKET_DATA.market_cap')} titleType={labelType}>
          {amount(priceStatistics?.marketCap)}
        </FigureCard>
        <FigureCard icon="chart_arrow" title={t('COIN_DETAIL_MARKET_DATA.fdv')} titleType={labelType}>
          {amount(priceStatistics?.fullyDilutedMarketCap)}
        </FigureCard>
      </View>
      {data?.athPrice?.USD && data.availableSupply ? (
        <MarketDataBlock
          index={0}
          isPreview={isPreview}
          label={t('COIN_DETAIL_MARKET_DATA.ath_market_cap')}
          value={amount(priceStatistics?.athMarketCap)}
          bottom={highDay ? { right: { text: highDay } } : undefined}
        />
      ) : null}
    </BlockFrame>
  );
}
