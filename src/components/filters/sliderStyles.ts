import { StyleSheet } from 'react-native';

import { type Colors, StyleGuide } from '@/theme';

export const THUMB_SIZE = 22;

export const createThumbStyles = ({ background, accent }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    thumb: {
      width: THUMB_SIZE,
      height: THUMB_SIZE,
      borderRadius: THUMB_SIZE,
      borderWidth: 2,
      borderColor: accent,
      backgroundColor: background,
    },
    focused: { boxShadow: `0 0 0 4px ${palette['LM_Color/Opacity/Accent 13$']}` },
  });
};
