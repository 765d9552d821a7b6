import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { Typography, TypographyTypes, useThemeStyles, type ImageName } from '@/theme';

import { createStyles } from './createStyles';

interface FigureCardProps {
  icon: ImageName;
  title: string;
  titleType?: TypographyTypes;
  children: ReactNode;
}

/** A tinted card with one figure; two of them stand side by side. */
export function FigureCard({
  icon,
  title,
  titleType = TypographyTypes.REGULAR14,
  children,
}: FigureCardProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.card}>
      <View style={styles.cardTitle}>
        <Icon name={icon} style={styles.icon} />
        <Typography type={titleType} numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
          {title}
        </Typography>
      </View>
      {children}
    </View>
  );
}
