import type { TextStyle } from 'react-native';

import { calculateFontSize } from './calculateFontSize';
import { fontFamily } from './fonts';
import { TypographyTypes } from './TypographyTypes';

const face = (family: string) => (size: number, lineHeight?: number) => ({
  fontFamily: family,
  fontSize: calculateFontSize(size),
  ...(lineHeight && { lineHeight: calculateFontSize(lineHeight) }),
});

const regular = face(fontFamily.SFPROTEXTREGULAR);
const semibold = face(fontFamily.SFPROTEXTSEMIBOLD);
const medium = (size: number, lineHeight: number) => ({
  ...face(fontFamily.SFPROTEXTMEDIUM)(size, lineHeight),
  fontWeight: '500' as const,
});

export const typography: Record<TypographyTypes, TextStyle> = {
  [TypographyTypes.REGULAR10]: regular(10),
  [TypographyTypes.REGULAR11]: regular(11),
  [TypographyTypes.REGULAR12]: regular(12),
  [TypographyTypes.REGULAR13]: regular(13),
  [TypographyTypes.REGULAR14]: regular(14),
  [TypographyTypes.REGULAR15]: regular(15),
  [TypographyTypes.REGULAR16]: regular(16),
  [TypographyTypes.REGULAR17]: regular(17),
  [TypographyTypes.REGULAR18]: regular(18),
  [TypographyTypes.REGULAR20]: regular(20),
  [TypographyTypes.REGULAR22]: regular(22),
  [TypographyTypes.REGULAR24]: regular(24),
  [TypographyTypes.SEMIBOLD10]: semibold(10),
  [TypographyTypes.SEMIBOLD12]: semibold(12),
  [TypographyTypes.SEMIBOLD13]: semibold(13),
  [TypographyTypes.SEMIBOLD14]: semibold(14),
  [TypographyTypes.SEMIBOLD15]: semibold(15),
  [TypographyTypes.SEMIBOLD16]: semibold(16),
  [TypographyTypes.SEMIBOLD17]: semibold(17),
  [TypographyTypes.SEMIBOLD18]: semibold(18),
  [TypographyTypes.SEMIBOLD20]: semibold(20),
  [TypographyTypes.SEMIBOLD22]: semibold(22),
  [TypographyTypes.SEMIBOLD24]: semibold(24),
  [TypographyTypes.SEMIBOLD30]: semibold(30),
  [TypographyTypes.SEMIBOLD32]: semibold(32),
  [TypographyTypes.NEWS_PREVIEW_TITLE]: { ...semibold(14), lineHeight: 20 },
  [TypographyTypes.UI_Elements_16_SB]: semibold(16, 20),
  [TypographyTypes.UI_Elements_14_R]: regular(14, 18),
  [TypographyTypes.UI_Elements_12_R]: regular(12, 14),
  [TypographyTypes.UI_Elements_12_M]: medium(12, 14),
  [TypographyTypes.UI_Elements_10_M_CAPS]: {
    ...medium(10, 12),
    letterSpacing: -0.6,
    textTransform: 'uppercase',
  },
  [TypographyTypes.UI_Elements_10_M]: { ...medium(10, 12), letterSpacing: -0.6 },
  [TypographyTypes.Caption_10]: medium(10, 14),
  [TypographyTypes.Heading1_Sb]: semibold(22, 22),
  [TypographyTypes.Headline_18]: semibold(18, 20),
  [TypographyTypes.Heading_Largest_Sb]: semibold(32, 32),
  [TypographyTypes.TextContent4_Regular]: regular(14, 16),
  [TypographyTypes.Label_14_R]: regular(14, 16.8),
  [TypographyTypes.Label_12_R]: regular(12, 14.4),
  [TypographyTypes.Label_14_SB]: semibold(14, 16.8),
  [TypographyTypes.Label_12_SB]: semibold(12, 14.4),
  [TypographyTypes.Subline_16_SB]: semibold(16, 19.2),
  [TypographyTypes.Subline_16_R]: regular(16, 19.2),
  [TypographyTypes.TextContent3_Semibold]: semibold(16, 19.2),
};
