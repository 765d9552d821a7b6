import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import type { EnumWidgetsPeriod } from '@/core/enums';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

export interface WidgetCardProps {
  label: string;
  period: EnumWidgetsPeriod;
  /** A press leads to another period. */
  onPress: () => void;
}

/** The frame of a figure that covers a period. */
export function WidgetCard({ label, period, onPress, children }: WidgetCardProps & { children: ReactNode }) {
  const { t } = useLocale();

  return (
    <Card style={styles.card} onPress={onPress}>
      <View style={styles.title}>
        <Typography type={TypographyTypes.REGULAR14} tone="main">
          {label}
        </Typography>
        <Typography type={TypographyTypes.REGULAR14} tone="faint">
          {t(`WIDGETS.BOTTOM_SHEET.periods.${period}`)}
        </Typography>
      </View>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    minWidth: 200,
    // As high as the cards with a line chart.
    minHeight: 142,
    padding: 12,
    gap: 8,
  },
  title: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
});
