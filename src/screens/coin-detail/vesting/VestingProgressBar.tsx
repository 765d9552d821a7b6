import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useThemeStyles, type Colors } from '@/theme';

interface VestingProgressBarProps {
  /** Each reaches from the left edge over so many percent of the bar; the first lies on top. */
  data: readonly { width: number; color: string }[];
  style?: StyleProp<ViewStyle>;
}

export function VestingProgressBar({ data, style }: VestingProgressBarProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={[styles.track, style]} aria-hidden>
      {[...data].reverse().map(({ width, color }) => (
        <View
          key={color}
          style={[styles.bar, { width: `${Math.min(100, width)}%`, backgroundColor: color }]}
        />
      ))}
    </View>
  );
}

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    track: { flex: 1, height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: field },
    bar: { position: 'absolute', left: 0, top: 0, bottom: 0, borderRadius: 4 },
  });
