import { StyleSheet } from 'react-native';

import { Fading } from '@/components/layout/Fading';
import type { EnumPeriod } from '@/core/enums';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { writeDateLabel, type ChartLabels } from './chartLabels';

interface ChartBottomLabelProps {
  timestamp: number;
  period: EnumPeriod;
  labels: ChartLabels;
}

export const LABEL_WIDTH = 50;

/** The date under a point of a chart. */
export function ChartBottomLabel({ timestamp, period, labels }: ChartBottomLabelProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <Fading style={styles.box}>
      <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} textAlign="center" style={styles.date}>
        {writeDateLabel(timestamp, period, labels)}
      </Typography>
    </Fading>
  );
}

const createStyles = ({ captionText }: Colors) =>
  StyleSheet.create({
    box: { width: LABEL_WIDTH },
    date: { color: captionText },
  });
