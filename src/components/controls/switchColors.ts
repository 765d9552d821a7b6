import { type Colors, StyleGuide } from '@/theme';

export const createSwitchColors = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return {
    track: {
      on: isDark ? palette.Darkmood_Basic_blue : palette.Lightmood_Basic_blue,
      off: isDark ? palette.Darkmood_Border_Primary : palette.Lightmood_Backgrounds_Secondary,
    },
    thumb: {
      on: isDark ? palette.Darkmood_Content_primary : palette.white,
      off: isDark ? palette.Darkmood_Content_secondary : palette.white,
    },
  };
};
