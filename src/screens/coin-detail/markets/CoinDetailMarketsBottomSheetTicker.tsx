import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { CoinPercentChange } from '@/components/coins/CoinPercentChange';
import { Touchable } from '@/components/controls/Touchable';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { SolidView } from '@/components/layout/SolidView';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { NOT_AVAILABLE } from '@/core/format';
import type { TCoinTicker } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useColors } from '@/theme';

import { readTicker, writeSpread } from './readTicker';
import { useTickerTexts } from './useTickerTexts';

interface CoinDetailMarketsBottomSheetTickerProps {
  ticker: TCoinTicker;
  /** Shows the prices in the other coin of the pair. */
  isShowTicker: boolean;
  /** Of the coin whose markets are listed. */
  symbol?: string;
}

/** All that is known of a market, with the way to trade there. */
export function CoinDetailMarketsBottomSheetTicker({
  ticker,
  isShowTicker,
  symbol,
}: CoinDetailMarketsBottomSheetTickerProps) {
  const { t } = useLocale();
  const { accent } = useColors();
  const mainController = useController(MainController);
  const { writePrice, writeExtreme, writeVolume } = useTickerTexts(isShowTicker);
  const figures = readTicker(ticker, symbol);
  const { url } = ticker;

  const openExchange = (address: string) =>
    mainController.openSite({
      url: address,
      isInAppBrowser: true,
      screen: RouteNames.COIN_DETAIL__TAB_MARKETS,
    });

  return (
    <View style={styles.lines}>
      <View style={styles.line}>
        <Cell label={t('BOTTOM_SHEET.TICKER_DETAIL.pair')}>
          {url ? (
            <Touchable onPress={() => openExchange(url)} accessibilityRole="link" touchMargin={12}>
              <Value text={figures.pair} color={accent} />
            </Touchable>
          ) : (
            <Value text={figures.pair} />
          )}
        </Cell>
        <Cell label={t('BOTTOM_SHEET.TICKER_DETAIL.last_price')}>
          <Value text={writePrice(figures)} />
        </Cell>
        <Cell label={t('BOTTOM_SHEET.TICKER_DETAIL.change_24h')}>
          <CoinPercentChange
            value={figures.changePercent}
            typographyType={TypographyTypes.SEMIBOLD14}
            containerStyle={styles.change}
          />
        </Cell>
      </View>
      <View style={styles.line}>
        <Cell label={t('BOTTOM_SHEET.TICKER_DETAIL.high_24h')}>
          <Value text={writeExtreme(figures.high, figures)} />
        </Cell>
        <Cell label={t('BOTTOM_SHEET.TICKER_DETAIL.low_24h')}>
          <Value text={writeExtreme(figures.low, figures)} />
        </Cell>
        <Cell label={t('BOTTOM_SHEET.TICKER_DETAIL.spread')}>
          <Value text={figures.spread === undefined ? NOT_AVAILABLE : writeSpread(figures.spread)} />
        </Cell>
      </View>
      <Cell label={t('BOTTOM_SHEET.TICKER_DETAIL.volume_24h')}>
        <Value text={writeVolume(figures.volumeUSD, false)} />
      </Cell>
      <BottomSafeArea />
    </View>
  );
}

function Cell({ label, children }: PropsWithChildren<{ label: string }>) {
  return (
    <SolidView style={styles.cell}>
      <Typography type={TypographyTypes.REGULAR12} tone="quiet" numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Typography>
      {children}
    </SolidView>
  );
}

function Value({ text, color }: { text: string; color?: string }) {
  return (
    <Typography
      type={TypographyTypes.SEMIBOLD14}
      tone="main"
      color={color}
      numberOfLines={1}
      adjustsFontSizeToFit
    >
      {text}
    </Typography>
  );
}

const styles = StyleSheet.create({
  lines: { paddingTop: 16, gap: 20 },
  line: { flexDirection: 'row', gap: 12 },
  cell: { flex: 1, gap: 6 },
  change: { justifyContent: 'flex-start' },
});
