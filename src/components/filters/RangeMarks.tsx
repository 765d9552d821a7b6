import { StyleSheet, View } from 'react-native';

import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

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
          style={styles.label}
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
    label: { minWidth: 40, flexShrink: 1, color: quietText },
  });
