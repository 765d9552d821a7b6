/*
 * Shows the all-time high and low of the coin, each as a row with its date and the change since
 * then. Both rows share one footer helper, and a row is left out when its price is undefined or 0.
 */
import { formatMarketDataDate, formatPrice, writeDollars } from '@/core/format';
import { useLocale } from '@/i18n';
import { TypographyTypes } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { writeChange } from '../writeChange';
import { BlockFrame } from './BlockFrame';
import { MarketDataBlock, type MarketDataBlockProps } from './MarketDataBlock';

/** The highest and the lowest price ever, in US dollars whatever currency is shown elsewhere. */
export function PriceHistoryBlock({ isPreview }: { isPreview: boolean }) {
  const { t } = useLocale();
  const { priceStatistics = {} } = useCoinDetail();
  const { athPrice, athPriceDate, fromAthPrice, atlPrice, atlPriceDate, fromAtlPrice } = priceStatistics;

  // The two notes are independent: a date without a change, or the reverse, still gives a footer.
  // The typeof test lets a change of 0 be written instead of dropped.
  const footer = (date: string | undefined, change: number | undefined): MarketDataBlockProps['bottom'] => {
    // Undefined leaves the size to the row, which takes REGULAR14 on the full screen.
    const TypographyType = isPreview ? TypographyTypes.SEMIBOLD12 : undefined;
    return {
      left: date ? { text: formatMarketDataDate(date), TypographyType } : undefined,
      right:
        typeof change === 'number'
          ? {
              text: writeChange(change),
              tone: change > 0 ? 'positive' : 'negative',
              TypographyType,
            }
          : undefined,
    };
  };

  // In the preview both rows take index 0, so no line is drawn between them; on the full screen
  // the low has index 1 and gets one.
  return (
    <BlockFrame isPreview={isPreview} title="COIN_DETAIL_MARKET_DATA.price_history" isLast>
      {athPrice ? (
        <MarketDataBlock
          index={0}
          isPreview={isPreview}
          label={t('COIN_DETAIL_MARKET_DATA.all_time_high')}
          value={formatPrice(athPrice, { preSymbol: '$' })}
          bottom={footer(athPriceDate, fromAthPrice)}
        />
      ) : null}
      {atlPrice ? (
        <MarketDataBlock
          index={isPreview ? 0 : 1}
          isPreview={isPreview}
          label={t('COIN_DETAIL_MARKET_DATA.all_time_low')}
          value={writeDollars(atlPrice)}
          bottom={footer(atlPriceDate, fromAtlPrice)}
        />
      ) : null}
    </BlockFrame>
  );
}
