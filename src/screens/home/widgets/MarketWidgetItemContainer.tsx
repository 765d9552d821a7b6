import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { RadioButton } from '@/components/controls/RadioButton';
import { StyleGuide, Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

export interface WidgetChoice {
  isSelectable?: boolean;
  isSelected?: boolean;
}

interface MarketWidgetItemContainerProps extends WidgetChoice {
  title: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The card of a market widget. As one of several choices it has a radio mark. */
export function MarketWidgetItemContainer({
  title,
  isSelectable,
  isSelected = false,
  style,
  children,
}: MarketWidgetItemContainerProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={[styles.card, style]}>
      {isSelectable && <RadioButton isSelected={isSelected} isAlwaysVisible />}
      <View style={StyleGuide.commonStyles.fl1}>
        <Typography
          type={TypographyTypes.SEMIBOLD14}
          tone="main"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.title}
        >
          {title}
        </Typography>
        {children}
      </View>
    </View>
  );
}

const createStyles = ({ border, card }: Colors) =>
  StyleSheet.create({
    card: {
      // Two side by side are as high as the higher one.
      flexGrow: 1,
      flexDirection: 'row',
      gap: 12,
      padding: 12,
      minHeight: 148,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: border,
      backgroundColor: card,
    },
    title: { marginBottom: 8 },
  });
