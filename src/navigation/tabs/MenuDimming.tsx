import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { useGetRAppSchemaIsDark } from '@/core/store';
import { StyleGuide } from '@/theme';

/** Darkens the screens, but not the bar above them, while the menu is open. */
export default function MenuDimming() {
  const isDark = useGetRAppSchemaIsDark();
  const { black30, black11 } = StyleGuide.palette;
  return (
    <Animated.View
      entering={FadeIn.duration(350)}
      exiting={FadeOut.duration(350)}
      style={[StyleSheet.absoluteFill, { backgroundColor: isDark ? black30 : black11 }]}
    />
  );
}
