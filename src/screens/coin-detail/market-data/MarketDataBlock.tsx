/*
 * Lays out one row of a market-data block: the label with its dot and chart on one side, the value
 * on the other, and an optional line of notes below. The blocks decide what goes into a row and
 * pass its index, which settles whether a divider is drawn above it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Fact } from '@/components/layout/Fact';
import { Typography, TypographyTypes, useThemeStyles, type TypographyProps } from '@/theme';

import { createStyles } from './createStyles';

/**
 * The tone tells only on the right, where it falls back to quiet; the left note is drawn in the
 * main tone.
 */
type Note = { text: string; tone?: TypographyProps['tone']; TypographyType?: TypographyTypes };

export interface MarketDataBlockProps {
  /** Place of the row in its block: all but the first have a line above them. */
  index: number;
  isPreview: boolean;
  label: string;
  /**
   * A string is wrapped in the row's own type. Any other node is drawn as it is and must bring its
   * own size and tone.
   */
  value: ReactNode;
  dot?: ReactNode;
  chart?: ReactNode;
  /**
   * One side is enough for the footer. The other side is still rendered as an empty text, which
   * keeps a lone right note at the right edge.
   */
  bottom?: { left?: Note; right?: Note };
}

/** One figure of the market data with its name, and what more there is to say about it below. */
export function MarketDataBlock({
  index,
  isPreview,
  label,
  value,
  dot,
  chart,
  bottom: { left, right } = {},
}: MarketDataBlockProps) {
  const styles = useThemeStyles(createStyles);
  const noteType = isPreview ? TypographyTypes.REGULAR12 : TypographyTypes.REGULAR14;

  return (
    <View>
      {index !== 0 && <Divider isPreview={isPreview} />}
      <Fact
        place="end"
        label={
          <>
            {dot}
            <Typography
              type={isPreview ? TypographyTypes.REGULAR14 : TypographyTypes.REGULAR16}
              style={styles.label}
            >
              {label}
            </Typography>
            {chart}
          </>
        }
        style={[styles.line, chart ? styles.lineWithChart : undefined]}
      >
        {typeof value === 'string' ? (
          <Typography type={isPreview ? TypographyTypes.SEMIBOLD14 : TypographyTypes.SEMIBOLD16} tone="main">
            {value}
          </Typography>
        ) : (
          value
        )}
      </Fact>
      {(left || right) && (
        <View style={styles.footer}>
          <Typography type={left?.TypographyType ?? noteType} tone="main">
            {left?.text}
          </Typography>
          <Typography type={right?.TypographyType ?? noteType} tone={right?.tone ?? 'quiet'}>
            {right?.text}
          </Typography>
        </View>
      )}
    </View>
  );
}

/**
 * Exported because the supply block also needs a line above its bar, which is not a row.
 */
export function Divider({ isPreview }: { isPreview: boolean }) {
  const styles = useThemeStyles(createStyles);
  return <View style={[styles.divider, isPreview && styles.dividerPreview]} />;
}
