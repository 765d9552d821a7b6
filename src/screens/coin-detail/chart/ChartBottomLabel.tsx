import { StyleSheet } from 'react-native';

import { Fading } from '@/components/layout/Fading';
import type { EnumPeriod } from '@/core/enums';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { writeDateLabel, type DateLabel } from './chartLabels';

interface ChartBottomLabelProps {
  date: DateLabel;
  period: EnumPeriod;
}

export const LABEL_WIDTH = 50;

/** The date under a point of a chart. */
export function ChartBottomLabel({ date, period }: ChartBottomLabelProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <Fading style={styles.box}>
      <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} textAlign="center" style={styles.date}>
        {writeDateLabel(date, period)}
      </Typography>
    </Fading>
  );
}

const createStyles = ({ captionText }: Colors) =>
  StyleSheet.create({
    box: { width: LABEL_WIDTH },
    date: { color: captionText },
  });
