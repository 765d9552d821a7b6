import { LinearGradient } from 'expo-linear-gradient';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { useColors } from '@/theme';

interface ScrollViewHorizontalAdaptiveProps {
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const FADE_WIDTH = 35;

/** A row that scrolls only when it is wider than its place; a fade at its end then tells that there is more. */
export function ScrollViewHorizontalAdaptive({ contentStyle, children }: ScrollViewHorizontalAdaptiveProps) {
  const { background } = useColors();
  const [width, setWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  const isTooWide = width < contentWidth;

  return (
    <View style={styles.place} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrolledRow scrollEnabled={isTooWide}>
        <View style={isTooWide && styles.roomForFade}>
          <View
            style={[styles.content, contentStyle]}
            onLayout={({ nativeEvent }) => setContentWidth(nativeEvent.layout.width)}
          >
            {children}
          </View>
        </View>
      </ScrolledRow>
      {isTooWide && (
        <LinearGradient
          colors={[`${background}00`, background]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.fade}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, flexShrink: 1 },
  content: { flexDirection: 'row', alignItems: 'center' },
  roomForFade: { paddingRight: FADE_WIDTH },
  fade: { position: 'absolute', top: 0, bottom: 0, right: 0, width: FADE_WIDTH, pointerEvents: 'none' },
});
