import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { useLocale, type TextKey } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './createStyles';
import { Divider } from './MarketDataBlock';

interface BlockFrameProps {
  isPreview: boolean;
  /** Drawn only above a box; the texts of the overview don't have it. */
  title: TextKey;
  /** Nothing follows it in the card. */
  isLast?: boolean;
}

/** A block stands in a box of its own under its title, or as one part of the card on the overview. */
export function BlockFrame({ isPreview, title, isLast, children }: PropsWithChildren<BlockFrameProps>) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();

  if (isPreview) {
    return (
      <View style={styles.rows}>
        {children}
        {!isLast && <Divider isPreview />}
      </View>
    );
  }
  return (
    <View style={styles.block}>
      <Typography type={TypographyTypes.REGULAR15} style={styles.label} accessibilityRole="header">
        {t(title)}
      </Typography>
      <Card style={styles.rows}>{children}</Card>
    </View>
  );
}
