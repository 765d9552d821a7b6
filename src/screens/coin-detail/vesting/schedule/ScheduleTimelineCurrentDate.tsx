import { StyleSheet, View } from 'react-native';

import { StyleGuide, useThemeStyles, type Colors } from '@/theme';

/** Where today stands, over all rows. What lies ahead is shaded. */
export function ScheduleTimelineCurrentDate({ left }: { left: number }) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.layer} aria-hidden>
      <View style={[styles.ahead, { left }]} />
      <View style={[styles.line, { left }]} />
      <View style={[styles.head, { left: left - HEAD / 2 }]} />
    </View>
  );
}

const HEAD = 12;

const createStyles = ({ isDark, accent }: Colors) => {
  const { Darkmood_Backgrounds_Elements, Lightmood_Backgrounds_Elements } = StyleGuide.palette;
  return StyleSheet.create({
    layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    ahead: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      opacity: 0.4,
      backgroundColor: isDark ? Darkmood_Backgrounds_Elements : Lightmood_Backgrounds_Elements,
    },
    line: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: accent },
    // A triangle that stands on the upper edge of the rows.
    head: {
      position: 'absolute',
      top: -10,
      width: 0,
      height: 0,
      borderLeftWidth: HEAD / 2,
      borderRightWidth: HEAD / 2,
      borderBottomWidth: 10,
      borderLeftColor: 'transparent',
      borderRightColor: 'transparent',
      borderBottomColor: accent,
    },
  });
};
