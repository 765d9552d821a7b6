import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';

import { useGetRAppIsFontScale } from '@/core/store';
import { calculateFontSize, StyleGuide, useColors } from '@/theme';
import { fontFamily } from '@/theme/fonts';

/** The common look of top tabs; the caller's options take the place of these. */
export function useMaterialTopTabNavigatorStyle({
  screenOptions,
}: { screenOptions?: MaterialTopTabNavigationOptions } = {}) {
  const { faintText, background, accent } = useColors();
  const isFontScale = useGetRAppIsFontScale();

  const sceneContainerStyle = {
    backgroundColor: background,
  };
  const options: MaterialTopTabNavigationOptions = {
    tabBarAllowFontScaling: isFontScale,
    tabBarStyle: { backgroundColor: StyleGuide.palette.transparent2 },
    tabBarIndicatorStyle: { backgroundColor: accent },
    tabBarActiveTintColor: accent,
    tabBarInactiveTintColor: faintText,
    tabBarLabelStyle: {
      textTransform: 'none',
      fontFamily: fontFamily.SFPROTEXTSEMIBOLD,
      fontSize: calculateFontSize(16),
    },
    sceneStyle: sceneContainerStyle,
    ...screenOptions,
  };
  return { screenOptions: options, sceneContainerStyle };
}
