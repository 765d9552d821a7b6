import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { SlideInDown, SlideOutUp } from 'react-native-reanimated';
import { Rect } from 'react-native-svg';

import { useWriteDollars } from '@/components/coins/useWriteDollars';
import { ContentLoaderContainer } from '@/components/layout/ContentLoaderContainer';
import { formatPercent } from '@/core/format';
import type { THomeGlobalInfo } from '@/core/records';
import { useLocaleGlobal } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

const SLIDE_MS = 1000;
const REST_MS = 2500;

/** The figures of the whole market, one after another in a single line. */
export function TextCarousel({ data }: { data?: THomeGlobalInfo }) {
  const figures = useFigures(data);
  const isFocused = useIsFocused();
  const { width } = useWindowDimensions();
  const line = [styles.line, { width: width - BESIDE }];
  const [turn, setTurn] = useState(0);

  useEffect(() => {
    if (!data || !isFocused) return;
    const timer = setInterval(() => setTurn((last) => last + 1), REST_MS + SLIDE_MS);
    return () => clearInterval(timer);
  }, [data, isFocused]);

  const figure = figures[turn % figures.length];
  if (!data || !figure)
    return (
      <ContentLoaderContainer containerStyle={line} height={LINE_HEIGHT}>
        <Rect x="15%" y={3} width="35%" height={10} rx={4} />
        <Rect x="55%" y={3} width="30%" height={10} rx={4} />
      </ContentLoaderContainer>
    );
  return (
    <View style={line}>
      <Animated.View
        key={turn}
        entering={turn ? SlideInDown.duration(SLIDE_MS) : undefined}
        exiting={SlideOutUp.duration(SLIDE_MS)}
        style={styles.figure}
      >
        <Typography
          type={TypographyTypes.REGULAR12}
          tone="quiet"
          numberOfLines={1}
          adjustsFontSizeToFit
          allowFontScaling={false}
        >
          {`${figure.label}: `}
          <Typography type={TypographyTypes.SEMIBOLD12} tone="main" allowFontScaling={false}>
            {figure.value}
          </Typography>
        </Typography>
      </Animated.View>
    </View>
  );
}

function useFigures(data: THomeGlobalInfo | undefined) {
  const { t } = useLocaleGlobal({ screen: 'HOME' });
  const writeDollars = useWriteDollars();
  if (!data) return [];

  const { allCurrencies, totalMarketCap, totalVolume24h, btcDominance, gas } = data;
  const gwei = gas?.average?.gasPriceGwei;
  return [
    { label: t('global_info.currencies'), value: String(allCurrencies) },
    { label: t('global_info.market_cap'), value: writeDollars(totalMarketCap, { withLetters: true }) },
    { label: t('global_info.24h_spot_volume'), value: writeDollars(totalVolume24h, { withLetters: true }) },
    {
      label: t('global_info.btc_dominance'),
      value: `${typeof btcDominance === 'number' ? formatPercent(btcDominance) : 0}%`,
    },
    ...(gwei === undefined ? [] : [{ label: t('global_info.eth_gas'), value: Number(gwei).toFixed(2) }]),
  ];
}

const LINE_HEIGHT = 18;
/** What the buttons at both ends of the header take. */
const BESIDE = 196;

const styles = StyleSheet.create({
  line: { height: LINE_HEIGHT, overflow: 'hidden' },
  figure: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
