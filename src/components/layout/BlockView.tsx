import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface BlockViewProps {
  label?: string;
  /** Stands between the label and the card. */
  subBlock?: ReactNode;
  children: ReactNode;
}

/** A raised card of setting rows. */
export function BlockView({ label, subBlock, children }: BlockViewProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.block}>
      {label ? (
        <Typography type={TypographyTypes.REGULAR14} tone="quiet" accessibilityRole="header">
          {label}
        </Typography>
      ) : null}
      {subBlock}
      <View style={styles.card}>{children}</View>
    </View>
  );
}

const createStyles = ({ isDark, card }: Colors) =>
  StyleSheet.create({
    block: { gap: 12 },
    card: {
      paddingVertical: 4,
      borderRadius: 12,
      backgroundColor: card,
      ...StyleGuide.shadow(isDark),
    },
  });
