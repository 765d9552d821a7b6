import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface ToolbarButtonProps {
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A choice of the toolbar above a table, which opens its sheet. */
export function ToolbarButton({ text, onPress, style, textStyle, children }: ToolbarButtonProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable onPress={onPress} touchMargin={6} style={[styles.pill, style]}>
      <Typography type={TypographyTypes.REGULAR15} style={[styles.text, textStyle]}>
        {text}
      </Typography>
      {children}
    </Touchable>
  );
}

const createStyles = ({ text, border }: Colors) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      height: 32,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 16,
      borderColor: border,
    },
    text: { color: text },
  });
