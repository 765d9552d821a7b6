import { StyleSheet, View } from 'react-native';

import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

/** On the smallest phones. */
const NARROWEST_ROW = 288;

/** The labels under a slider, from its first stop to its last. */
export function RangeMarks({ labels }: { labels: readonly string[] }) {
  const styles = useThemeStyles(createStyles);
  const last = labels.length - 1;
  return (
    // The thumbs say the same to a screen reader.
    <View style={styles.row} aria-hidden>
      {labels.map((label, index) => (
        <Typography
          key={index}
          type={TypographyTypes.REGULAR12}
          numberOfLines={1}
          adjustsFontSizeToFit
          textAlign={index === 0 ? 'left' : index === last ? 'right' : 'center'}
          style={[styles.label, { minWidth: Math.min(40, NARROWEST_ROW / labels.length) }]}
        >
          {label}
        </Typography>
      ))}
    </View>
  );
}

const createStyles = ({ quietText }: Colors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    label: { flexShrink: 1, color: quietText },
  });
