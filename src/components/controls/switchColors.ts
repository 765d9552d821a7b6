import { type Colors, StyleGuide } from '@/theme';

export const createSwitchColors = ({ isDark, accent }: Colors) => {
  const { palette } = StyleGuide;
  return {
    track: {
      on: accent,
      off: isDark ? palette.Darkmood_Border_Primary : palette.Lightmood_Backgrounds_Secondary,
    },
    thumb: {
      on: isDark ? palette.Darkmood_Content_primary : palette.white,
      off: isDark ? palette.Darkmood_Content_secondary : palette.white,
    },
  };
};
