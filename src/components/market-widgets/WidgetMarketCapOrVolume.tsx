import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Sparkline } from '@/components/chart/Sparkline';
import { Currency } from '@/components/coins/Currency';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { NOT_AVAILABLE } from '@/core/format';
import { measured } from '@/hooks/measured';
import { StyleGuide, Typography, TypographyTypes, useColors } from '@/theme';

import type { FormattedSeries } from './marketFigures';
import { WidgetCard, type WidgetCardProps } from './WidgetCard';

/** The usual width of the line; a long title makes the card wider. */
const LINE_WIDTH = 176;
const LINE_HEIGHT = 65;

interface WidgetMarketCapOrVolumeProps extends WidgetCardProps {
  /** In US dollars; 0 counts as unknown. */
  value: number;
  percentChange?: number;
  data: FormattedSeries;
  /** The figures of the period are on their way. */
  isLoading?: boolean;
}

/** A sum over many coins, with its course over the period. */
export function WidgetMarketCapOrVolume({
  value,
  percentChange,
  data,
  isLoading = false,
  ...card
}: WidgetMarketCapOrVolumeProps) {
  const { isDark, positive, negative, faintText } = useColors();
  const [width, setWidth] = useState(LINE_WIDTH);
  const change =
    percentChange && Number.isFinite(percentChange) ? `${percentChange.toFixed(2)}%` : NOT_AVAILABLE;
  const isFalling = change.includes('-');
  const color = isFalling ? negative : positive;
  const { red, green, blackRed, blackGreen } = StyleGuide.palette;
  const [fall, rise] = isDark ? [blackRed, blackGreen] : [red, green];

  return (
    <WidgetCard {...card}>
      <View style={styles.figures}>
        {isLoading ? (
          <ActivityIndicatorComponent />
        ) : (
          <>
            <View style={styles.value}>
              <Currency
                value={value || NOT_AVAILABLE}
                isShowCurrencySymbol
                options={{ withLetters: true }}
                type={TypographyTypes.SEMIBOLD16}
                tone="main"
                numberOfLines={1}
                adjustsFontSizeToFit
              />
            </View>
            <Typography type={TypographyTypes.REGULAR14} color={change === NOT_AVAILABLE ? faintText : color}>
              {change}
            </Typography>
          </>
        )}
      </View>
      <View onLayout={measured((line) => setWidth(line.width))} style={styles.line}>
        {data.prices && (
          <Sparkline
            values={data.prices}
            width={width}
            height={LINE_HEIGHT}
            color={color}
            fill={isFalling ? fall : rise}
          />
        )}
      </View>
    </WidgetCard>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 20 },
  value: { flexShrink: 1 },
  line: { height: LINE_HEIGHT },
});
