import { useRef, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Rect } from 'react-native-svg';

import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { Faces } from '@/components/loaded/Faces';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceSheet } from '@/components/sheet/ChoiceSheet';
import { EnumWidgetsPeriod } from '@/core/enums';
import type { TGainersLosersData, TMarketCapAndVolumePoint } from '@/core/records';
import { arrange, type Loaded } from '@/hooks/loaded';
import { useLocale } from '@/i18n';

import { getFormattedData, getPercentChange, getVolume, intervals, type Point } from './marketFigures';
import { WidgetGainersOrLosers } from './WidgetGainersOrLosers';
import { WidgetMarketCapOrVolume } from './WidgetMarketCapOrVolume';

interface WidgetListProps {
  /** Of the chosen period, the oldest point first: what `useMarketSeries` gives. */
  marketCapAndVolumeData: Loaded<TMarketCapAndVolumePoint[]>;
  /** The coins that rose or fell most in the period, where the screen shows them. */
  gainersLosersData?: Loaded<TGainersLosersData>;
  period: EnumWidgetsPeriod;
  setPeriod: (period: EnumWidgetsPeriod) => void;
  /** In place of the screen's own words for the market cap and the volume. */
  widgetMarketCapOrVolumeLabel1?: string;
  widgetMarketCapOrVolumeLabel2?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** How the coins of a fund or a launchpad do together, over a period that a press on any of the cards changes. */
export function WidgetList({
  marketCapAndVolumeData: series,
  gainersLosersData: movers,
  period,
  setPeriod,
  widgetMarketCapOrVolumeLabel1,
  widgetMarketCapOrVolumeLabel2,
  containerStyle,
}: WidgetListProps) {
  const { t } = useLocale();
  const sheet = useRef<SheetHandle>(null);
  const data = series.data ?? [];

  // Once there were cards, they stay: they are the only way from a period without data to another one.
  const [hadCards, setHadCards] = useState(false);
  if (!hadCards && data.length) setHadCards(true);

  const marketCaps = data.map(({ time, marketCap }) => ({ time, value: marketCap }));
  const volumes = data.map(({ time, volume24h }) => ({ time, value: volume24h }));
  const card = { period, onPress: () => sheet.current?.present() };
  const isLoading = series.isLoading;

  return (
    <>
      {(hadCards || series.isLoading) && (
        <ScrolledRow contentContainerStyle={[styles.row, containerStyle]}>
          {hadCards ? (
            <>
              <WidgetMarketCapOrVolume
                {...card}
                {...{ isLoading, ...lineOf(marketCaps, period) }}
                label={widgetMarketCapOrVolumeLabel1 ?? t('WIDGETS.watchlist_market_cap')}
                value={marketCaps.at(-1)?.value ?? 0}
              />
              <WidgetMarketCapOrVolume
                {...card}
                {...{ isLoading, ...lineOf(volumes, period) }}
                label={widgetMarketCapOrVolumeLabel2 ?? t('WIDGETS.watchlist_volume')}
                value={getVolume(period, volumes)}
              />
              {movers && (
                <>
                  <WidgetGainersOrLosers
                    {...card}
                    label={t('WIDGETS.top_gainers')}
                    of={arrange(movers, ({ gainers }) => gainers)}
                  />
                  <WidgetGainersOrLosers
                    {...card}
                    label={t('WIDGETS.top_losers')}
                    of={arrange(movers, ({ losers }) => losers)}
                  />
                </>
              )}
            </>
          ) : (
            <CardsSkeleton />
          )}
        </ScrolledRow>
      )}
      {!series.isLoading && (
        <Faces of={series} skeleton={<></>} isPart>
          {drawNothing}
        </Faces>
      )}
      <ChoiceSheet
        forwardRef={sheet}
        title={t('WIDGETS.BOTTOM_SHEET.title')}
        choices={Object.values(EnumWidgetsPeriod).map((value) => ({
          value,
          text: t(`WIDGETS.BOTTOM_SHEET.periods.${value}`),
        }))}
        chosen={period}
        onChoose={setPeriod}
      />
    </>
  );
}

function lineOf(points: Point[], period: EnumWidgetsPeriod) {
  const data = getFormattedData(points, intervals[period]);
  const { prices = [] } = data;
  return { data, percentChange: getPercentChange(prices[0] ?? 0, prices.at(-1) ?? 0) };
}

/** The cards draw the figures themselves. */
const drawNothing = () => null;

const CARD = { width: 200, height: 142, gap: 12 };

const CardsSkeleton = () => (
  <ContentLoaderContainer containerStyle={styles.skeleton}>
    <Rect width={CARD.width} height={CARD.height} rx={10} />
    <Rect x={CARD.width + CARD.gap} width={CARD.width} height={CARD.height} rx={10} />
  </ContentLoaderContainer>
);

const styles = StyleSheet.create({
  row: { gap: CARD.gap, paddingHorizontal: 16, paddingVertical: 12 },
  skeleton: { width: 2 * CARD.width + CARD.gap, height: CARD.height },
});
