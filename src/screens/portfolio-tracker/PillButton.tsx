import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** Shows a choice and opens the sheet that changes it. */
export function PillButton({ text, onPress }: { text: string; onPress: () => void }) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable onPress={onPress} touchMargin={{ top: 6, bottom: 6 }} style={styles.pill}>
      <Typography type={TypographyTypes.SEMIBOLD12} style={styles.text} numberOfLines={1}>
        {text}
      </Typography>
    </Touchable>
  );
}

const createStyles = ({ field, accent }: Colors) =>
  StyleSheet.create({
    pill: {
      flexShrink: 1,
      height: 32,
      justifyContent: 'center',
      paddingHorizontal: 12,
      borderRadius: 16,
      backgroundColor: field,
    },
    text: { color: accent },
  });
