import { StyleSheet, useWindowDimensions } from 'react-native';

import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface NothingFoundProps {
  text: string;
  /** It follows a tall head, and would be out of sight in the middle of the screen. */
  isBelowHead?: boolean;
}

/** Says in a quiet line that a search, a filter or a list has nothing to show. */
export function NothingFound({ text, isBelowHead }: NothingFoundProps) {
  const styles = useThemeStyles(createStyles);
  const { height } = useWindowDimensions();

  return (
    <Typography
      type={TypographyTypes.REGULAR15}
      style={[styles.message, { marginTop: isBelowHead ? 32 : height / 4 }]}
      role="status"
    >
      {text}
    </Typography>
  );
}

const createStyles = ({ mutedText }: Colors) =>
  StyleSheet.create({
    message: {
      textAlign: 'center',
      paddingHorizontal: 16,
      color: mutedText,
    },
  });
