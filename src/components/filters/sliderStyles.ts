import { StyleSheet } from 'react-native';

import { type Colors, StyleGuide } from '@/theme';

export const THUMB_SIZE = 22;

export const createThumbStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    thumb: {
      width: THUMB_SIZE,
      height: THUMB_SIZE,
      borderRadius: THUMB_SIZE,
      borderWidth: 2,
      borderColor: palette.Darkmood_Basic_blue,
      backgroundColor: isDark ? palette.Darkmood_Backgrounds_primary : palette.Lightmood_Backgrounds_primary,
    },
    focused: { boxShadow: `0 0 0 4px ${palette['LM_Color/Opacity/Accent 13$']}` },
  });
};
