import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface InputLabelProps {
  text?: string;
  type: TypographyTypes;
  isMandatory?: boolean;
  style?: StyleProp<TextStyle>;
}

/** The text above a field, with a red star when the field has to be filled. */
export function InputLabel({ text, type, isMandatory, style }: InputLabelProps) {
  const styles = useThemeStyles(createStyles);
  if (!text) return null;

  return (
    <Typography type={type} style={[styles.label, style]}>
      {text}
      {isMandatory && (
        <Typography type={TypographyTypes.SEMIBOLD14} color={StyleGuide.palette.red}>
          {' *'}
        </Typography>
      )}
    </Typography>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    label: {
      marginBottom: 12,
      color: text,
    },
  });
