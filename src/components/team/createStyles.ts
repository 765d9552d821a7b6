import { StyleSheet } from 'react-native';

import { type Colors, StyleGuide } from '@/theme';

/** The look of team members, in a row of small cards and on the team's own page. */
export const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    compactCard: {
      padding: 12,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      borderRadius: 10,
      borderWidth: isDark ? 0 : 1,
      borderColor: palette.Lightmood_Border_Primary,
      backgroundColor: isDark ? palette.Darkmood_Backgrounds_custom : palette.white,
    },
    compactTexts: { flexShrink: 1, gap: 12 },
    name: { color: isDark ? palette.Darkmood_Content_primary : palette.Lightmood_Content_Primary },
    jobs: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    job: {
      paddingHorizontal: 10,
      paddingVertical: 4,
      borderRadius: 20,
      backgroundColor: isDark
        ? palette.Darkmood_Backgrounds_tretiary
        : palette.Lightmood_Backgrounds_Secondary,
    },
  });
};
