import { StyleSheet, View } from 'react-native';

import { useRUserToken } from '@/core/store';
import { type Colors, useThemeStyles } from '@/theme';

/** How far the first run has come. The second step is only for signed-in users, so nobody else counts it. */
export function OnboardingHeaderDots({ current }: { current: number }) {
  const styles = useThemeStyles(createStyles);
  const isSignedIn = Boolean(useRUserToken());
  const count = isSignedIn ? 4 : 3;
  const position = isSignedIn || current <= 1 ? current : current - 1;

  return (
    <View
      style={styles.row}
      accessible
      accessibilityRole="progressbar"
      aria-label={`${position} / ${count}`}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={position}
    >
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, index + 1 === position && styles.selectedDot]} />
      ))}
    </View>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    row: { height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
    dot: {
      width: 8,
      height: 8,
      borderRadius: 4,
      opacity: 0.3,
      backgroundColor: text,
    },
    selectedDot: { opacity: 1 },
  });
