import { PixelRatio, StyleSheet } from 'react-native';

import { fontFamily, fontWeight } from './fonts';
import { palette } from './palette';
import { shadow } from './shadow';
import { typography } from './typographyStyles';

/** The visual constants that every screen and control draws with. */
export const StyleGuide = {
  palette,
  typography,
  fontFamily,
  fontWeight,
  shadow,
  halfPixelBorderWidth: PixelRatio.roundToNearestPixel(0.5),
  commonStyles: StyleSheet.create({
    fl1: { flex: 1 },
    flr: { flexDirection: 'row' },
  }),
};
