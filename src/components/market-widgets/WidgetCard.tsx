import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TouchableScaleAnimated } from '@/components/controls/TouchableScaleAnimated';
import type { EnumWidgetsPeriod } from '@/core/enums';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

export interface WidgetCardProps {
  label: string;
  period: EnumWidgetsPeriod;
  /** A press leads to another period. */
  onPress: () => void;
}

/** The frame of a figure that covers a period. */
export function WidgetCard({ label, period, onPress, children }: WidgetCardProps & { children: ReactNode }) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  return (
    <TouchableScaleAnimated style={styles.card} onPress={onPress}>
      <View style={styles.title}>
        <Typography type={TypographyTypes.REGULAR14} tone="main">
          {label}
        </Typography>
        <Typography type={TypographyTypes.REGULAR14} tone="faint">
          {t(`WIDGETS.BOTTOM_SHEET.periods.${period}`)}
        </Typography>
      </View>
      {children}
    </TouchableScaleAnimated>
  );
}

const createStyles = ({ isDark, card, border }: Colors) =>
  StyleSheet.create({
    card: {
      minWidth: 200,
      // Of those with a line.
      minHeight: 142,
      padding: 12,
      gap: 8,
      borderRadius: 10,
      borderWidth: isDark ? 0 : 1,
      borderColor: border,
      backgroundColor: card,
    },
    title: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  });
