import { StyleSheet } from 'react-native';

import { formatDateToDDMMMMYYYY } from '@/core/format';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** The day of the rows below. It covers them where it stays in sight. */
export function SectionHeader({ date }: { date: number }) {
  const styles = useThemeStyles(createStyles);
  return (
    <Typography type={TypographyTypes.SEMIBOLD14} tone="quiet" style={styles.day} accessibilityRole="header">
      {formatDateToDDMMMMYYYY(date)}
    </Typography>
  );
}

const createStyles = ({ background }: Colors) =>
  StyleSheet.create({ day: { paddingHorizontal: 16, paddingVertical: 10, backgroundColor: background } });
