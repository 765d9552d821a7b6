import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface SlideProps {
  /** Absent until the slide is drawn. */
  title?: string;
  icon?: ImageName;
  /** Beside the title. */
  button?: ReactNode;
  children?: ReactNode;
}

/** The card that all slides share. */
export function Slide({ title, icon, button, children }: SlideProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.card}>
      {title && (
        <View style={styles.title}>
          {icon && <Icon name={icon} size={18} style={styles.icon} />}
          <Typography type={TypographyTypes.SEMIBOLD14} tone="quiet" accessibilityRole="header">
            {title}
          </Typography>
          {button}
        </View>
      )}
      {children}
    </View>
  );
}

const createStyles = ({ isDark, quietText, card, border }: Colors) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      minHeight: 321,
      padding: 14,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: isDark ? card : border,
      backgroundColor: card,
    },
    title: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 8 },
    icon: { width: 18, height: 18, tintColor: quietText },
  });
