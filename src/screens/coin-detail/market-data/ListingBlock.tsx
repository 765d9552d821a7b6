/*
 * Draws what is known of a coin's sale: one card with the price and the day, another with the
 * return as a ratio and as a percentage. The figures come from the coin detail context, and
 * without them the block gives way to nothing. Past that check the two cards stand or fall
 * independently, so a coin may show one without the other.
 */
import { View } from 'react-native';

import { getCurrencySymbol } from '@/core/constants';
import { convertToFiatCoin, formatPrice, formatUtcDay, numberFormat } from '@/core/format';
import { useGetRAppCurrencyFiat } from '@/core/store';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { BlockFrame } from './BlockFrame';
import { createStyles } from './createStyles';
import { FigureCard } from './FigureCard';

/** What the coin cost at its sale, and what became of the money. */
export function ListingBlock({ isPreview }: { isPreview: boolean }) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  // The empty default keeps the destructuring below from throwing before the statistics arrive;
  // all figures are then undefined and the block returns null.
  const { priceStatistics = {} } = useCoinDetail();
  const currency = useGetRAppCurrencyFiat();
  const { crowdsalePrice, crowdsaleRoiRatio, crowdsaleRoiPercent } = priceStatistics;
  const { crowdsaleType: type, crowdsaleDate } = priceStatistics;
  // Zero counts as unknown here, just as undefined does. The return stays below the hooks, so that
  // they run in the same order on every render.
  if (!crowdsalePrice && !crowdsaleRoiRatio && !crowdsaleRoiPercent) return null;

  // Worked out even when only the return on the sale is known; the text then goes unused, because
  // the price card tests crowdsalePrice itself.
  const price = formatPrice(convertToFiatCoin(currency, crowdsalePrice), { withLetters: true });

  return (
    <BlockFrame isPreview={isPreview} title="COIN_DETAIL_MARKET_DATA.listing_and_retail_roi">
      <View style={styles.cards}>
        {crowdsalePrice ? (
          <FigureCard icon="coins" title={t('COIN_DETAIL_MARKET_DATA.ico_price', { type })}>
            <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
              {`${getCurrencySymbol(currency.symbol)} ${price}`}
            </Typography>
            <Typography type={TypographyTypes.REGULAR12} tone="caption">
              {formatUtcDay(crowdsaleDate)}
            </Typography>
          </FigureCard>
        ) : null}
        {crowdsaleRoiRatio && crowdsaleRoiPercent ? (
          <FigureCard icon="chart_line" title={t('COIN_DETAIL_MARKET_DATA.ico_roi', { type })}>
            <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
              {`${numberFormat(crowdsaleRoiRatio)}x`}
            </Typography>
            {/* The colour alone tells a loss from a gain. */}
            <Typography
              type={TypographyTypes.REGULAR12}
              tone={crowdsaleRoiPercent < 0 ? 'negative' : 'positive'}
            >
              {`${numberFormat(crowdsaleRoiPercent)}%`}
            </Typography>
          </FigureCard>
        ) : null}
      </View>
    </BlockFrame>
  );
}
