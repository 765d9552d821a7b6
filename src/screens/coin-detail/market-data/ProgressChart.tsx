import { StyleSheet, View } from 'react-native';

import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

/** The circulating part of a supply and, after it, the part that the next unlock adds; in percent. */
export function ProgressChart({ values: [circulating = 0, unlock = 0] }: { values: (number | undefined)[] }) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.track} aria-hidden>
      {unlock > 0 && <View style={[styles.part, styles.unlock, { width: `${circulating + unlock}%` }]} />}
      {circulating > 0 && <View style={[styles.part, styles.circulating, { width: `${circulating}%` }]} />}
    </View>
  );
}

const createStyles = ({ isDark, field, accent }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    // The percentages come from different sources and may add up to more than the whole.
    track: {
      height: 7,
      borderRadius: 5,
      overflow: 'hidden',
      backgroundColor: field,
    },
    part: { position: 'absolute', left: 0, height: '100%', borderRadius: 5 },
    // A small share is still seen, and an unlock still shows behind it.
    circulating: {
      minWidth: 7,
      backgroundColor: accent,
    },
    unlock: {
      minWidth: 10,
      backgroundColor: isDark
        ? palette.DM_VESTING_PROGRESS_BAR_COLOR_2
        : palette.LM_VESTING_PROGRESS_BAR_COLOR_2,
    },
  });
};
