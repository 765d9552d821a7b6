import { StyleSheet, useWindowDimensions } from 'react-native';

import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** Says in a quiet line that a search, a filter or a list has nothing to show. */
export function NothingFound({ text }: { text: string }) {
  const styles = useThemeStyles(createStyles);
  const { height } = useWindowDimensions();

  return (
    <Typography
      type={TypographyTypes.REGULAR15}
      style={[styles.message, { marginTop: height / 4 }]}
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
