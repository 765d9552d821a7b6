import { findPercentChange } from '@/components/coins/findPercentChange';
import { ListComponent } from '@/components/lists/ListComponent';
import type { TCoinTicker } from '@/core/records';
import { useGetRAppIsFontScale } from '@/core/store';
import { Typography, TypographyTypes, useColors } from '@/theme';

import { readTicker } from './readTicker';
import { useTickerTexts } from './useTickerTexts';

interface CoinDetailMarketTickerProps {
  data: TCoinTicker;
  /** Shows the price in the other coin of the pair. */
  isShowTicker: boolean;
  /** Of the coin whose markets are listed. */
  symbol?: string;
  onPress: (ticker: TCoinTicker) => void;
}

/** A market in the list: its exchange and pair, its volume, and its price over the change of the day. */
export function CoinDetailMarketTicker({ data, isShowTicker, symbol, onPress }: CoinDetailMarketTickerProps) {
  const { positive, negative } = useColors();
  const { writePrice, writeVolume } = useTickerTexts(isShowTicker);
  const isFontScale = useGetRAppIsFontScale();
  const figures = readTicker(data, symbol);
  const change = findPercentChange({ value: figures.changePercent });
  const isKnown = typeof change === 'number';

  return (
    <ListComponent
      first={{
        icon: data.exchange?.icon,
        text1: data.exchange?.name,
        text2: isFontScale ? <LargePair>{figures.pair}</LargePair> : figures.pair,
      }}
      second={{ text1: writeVolume(figures.volumeUSD, true) }}
      third={{
        text1: writePrice(figures),
        text2: isKnown ? `${change < 0 ? '' : '+'}${change}%` : change,
        share: PRICE_SHARE,
        color2: isKnown ? (change < 0 ? negative : positive) : undefined,
      }}
      onPress={() => onPress(data)}
    />
  );
}

/** A pair that is cut off could be taken for another one. */
const LargePair = ({ children }: { children: string }) => (
  <Typography
    type={TypographyTypes.REGULAR14}
    tone="quiet"
    numberOfLines={1}
    adjustsFontSizeToFit
    style={WHOLE_WIDTH}
  >
    {children}
  </Typography>
);

const WHOLE_WIDTH = { width: '100%' } as const;

/** Prices in another coin have many digits. */
export const PRICE_SHARE = 0.285;
