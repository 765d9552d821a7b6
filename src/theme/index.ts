export { calculateFontSize } from './calculateFontSize';
export type { Colors } from './colors';
export { growText } from './growText';
export { images, isBrand, isTintable, type ImageName, type PackagedPicture } from './images';
export { StyleGuide } from './StyleGuide';
export { Typography, type TypographyProps } from './Typography';
export { TypographyTypes } from './TypographyTypes';
export { useAppFonts } from './useAppFonts';
export { useColors, useThemeStyles } from './useThemeStyles';
