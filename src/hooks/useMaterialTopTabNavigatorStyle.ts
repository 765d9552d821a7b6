import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';

import { useGetRAppIsFontScale, useGetRAppSchemaIsDark } from '@/core/store';
import { calculateFontSize, StyleGuide } from '@/theme';
import { fontFamily } from '@/theme/fonts';

/** The common look of top tabs; the caller's options take the place of these. */
export function useMaterialTopTabNavigatorStyle({
  screenOptions,
}: { screenOptions?: MaterialTopTabNavigationOptions } = {}) {
  const isDark = useGetRAppSchemaIsDark();
  const isFontScale = useGetRAppIsFontScale();

  const sceneContainerStyle = {
    backgroundColor: isDark
      ? StyleGuide.palette.Darkmood_Backgrounds_primary
      : StyleGuide.palette.Lightmood_Backgrounds_primary,
  };
  const options: MaterialTopTabNavigationOptions = {
    tabBarAllowFontScaling: isFontScale,
    tabBarStyle: { backgroundColor: StyleGuide.palette.transparent2 },
    tabBarIndicatorStyle: { backgroundColor: StyleGuide.palette.Darkmood_Basic_blue },
    tabBarActiveTintColor: StyleGuide.palette.Darkmood_Basic_blue,
    tabBarInactiveTintColor: isDark
      ? StyleGuide.palette.lightGreyCustom16
      : StyleGuide.palette.lightGreyCustom17,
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
