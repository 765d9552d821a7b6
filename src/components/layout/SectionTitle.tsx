import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface SectionTitleProps {
  text: string;
  style?: StyleProp<ViewStyle>;
  /** Leads to more about the subject. */
  onPress?: () => void;
  /** Opens all of which the section shows a part. */
  all?: { text: string; onPress: () => void };
  /** Stands at the other end of the line. */
  children?: ReactNode;
}

/** The heading of a part of a page, with a way to the whole of what it shows. */
export function SectionTitle({ text, style, onPress, all, children }: SectionTitleProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={[styles.row, style]}>
      {onPress ? (
        <Touchable onPress={onPress} touchMargin={12} style={styles.link}>
          <Typography type={TypographyTypes.SEMIBOLD16} tone="accent" style={styles.titleText}>
            {text}
          </Typography>
          <Icon name="arrow" color={StyleGuide.palette.Lightmood_Basic_blue} style={styles.arrow} />
        </Touchable>
      ) : (
        <Typography type={TypographyTypes.SEMIBOLD16} accessibilityRole="header" style={styles.title}>
          {text}
        </Typography>
      )}
      {all && (
        <Touchable onPress={all.onPress} touchMargin={12} style={[styles.link, styles.all]}>
          <Typography type={TypographyTypes.SEMIBOLD14} tone="accent" style={styles.allText}>
            {all.text}
          </Typography>
          <Icon name="arrow" color={StyleGuide.palette.Lightmood_Basic_blue} style={styles.arrow} />
        </Touchable>
      )}
      {children}
    </View>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 8,
      marginBottom: 12,
    },
    title: {
      flexShrink: 1,
      color: text,
    },
    titleText: { flexShrink: 1 },
    link: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
    // The title gets less room first: the link stays on one line, unless it is wider than that.
    all: { flexShrink: 0, maxWidth: '60%' },
    allText: { flexShrink: 1, textAlign: 'right' },
    // The picture of the arrow points back.
    arrow: { width: 16, height: 16, transform: [{ rotate: '180deg' }] },
  });
