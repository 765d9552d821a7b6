/*
 * Shows the trade volume of the day and its ratio to the market cap, each only when it is a
 * number. The volume row also carries a small trend line if the context holds chart values. The
 * line takes its colour from its first and last value alone and is hidden from screen readers, as
 * it only adds to the figure beside it.
 */
import { StyleSheet, View } from 'react-native';

import { ChartLine } from '@/components/chart/ChartLine';
import { placePoints } from '@/components/chart/placePoints';
import { Currency } from '@/components/coins/Currency';
import { formatPrice } from '@/core/format';
import { useGetRAppSchemaIsDark } from '@/core/store';
import { useLocale } from '@/i18n';
import { StyleGuide, TypographyTypes } from '@/theme';

import { useCoinDetail } from '../CoinDetailContext';
import { BlockFrame } from './BlockFrame';
import { MarketDataBlock } from './MarketDataBlock';

export function VolumeBlock({ isPreview }: { isPreview: boolean }) {
  const { t } = useLocale();
  const { priceStatistics, volumeChart } = useCoinDetail();
  const { volume24h, volume24hRatio } = priceStatistics ?? {};

  // A volume of 0 passes the typeof tests and is shown. The second row takes index 1 only on the
  // full screen, so the preview has no line between the rows.
  return (
    <BlockFrame isPreview={isPreview} title="COIN_DETAIL_MARKET_DATA.volume">
      {typeof volume24h === 'number' && (
        <MarketDataBlock
          index={0}
          isPreview={isPreview}
          label={t('COIN_DETAIL_MARKET_DATA.trade_volume')}
          value={
            <Currency
              value={volume24h}
              isShowCurrencySymbol
              options={{ withLetters: true }}
              type={isPreview ? TypographyTypes.SEMIBOLD14 : TypographyTypes.SEMIBOLD16}
              tone="main"
            />
          }
          chart={volumeChart?.values && <TrendLine values={volumeChart.values} />}
        />
      )}
      {typeof volume24hRatio === 'number' && (
        <MarketDataBlock
          index={isPreview ? 0 : 1}
          isPreview={isPreview}
          label={t('COIN_DETAIL_MARKET_DATA.trade_volume/market_cap')}
          value={formatPrice(volume24hRatio, { withLetters: true })}
        />
      )}
    </BlockFrame>
  );
}

/** How the volume went over the day; its colour tells whether it rose. */
function TrendLine({ values }: { values: number[] }) {
  const { palette } = StyleGuide;
  const isDark = useGetRAppSchemaIsDark();
  // Only the ends count, so 5, 9, 5 is rising, as equal ends are. An empty list compares 0 with 0
  // and also counts as rising.
  const isRising = (values.at(-1) ?? 0) >= (values[0] ?? 0);
  const color = isRising ? palette.green : palette.red;
  // On a light background the area takes the line's own colour; the dark scheme has separate
  // shades for it.
  const area = isDark ? (isRising ? palette.blackGreen : palette.blackRed) : color;

  return (
    <View style={trendStyles.box} aria-hidden>
      <ChartLine
        plot={placePoints(values, trendBox)}
        color={color}
        width={1}
        fill={{ start: area, end: area }}
      />
    </View>
  );
}

/**
 * One size for both the plotted points and the box around them; changing it in one place keeps the
 * two in step.
 */
const trendBox = { width: 81, height: 18, top: 1, bottom: 1 };

const trendStyles = StyleSheet.create({ box: { width: trendBox.width, height: trendBox.height } });
