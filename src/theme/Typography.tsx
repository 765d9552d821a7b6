import { Text, type TextProps, type TextStyle } from 'react-native';

import { useGetRAppIsFontScale } from '@/core/store';

import { FittingText } from './FittingText';
import { StyleGuide } from './StyleGuide';
import type { TypographyTypes } from './TypographyTypes';

export interface TypographyProps extends TextProps {
  type: TypographyTypes;
  color?: TextStyle['color'];
  textAlign?: TextStyle['textAlign'];
  textDecorationLine?: TextStyle['textDecorationLine'];
}

/** The text element of the app. It follows the system's text size only when the person has asked for that. */
export function Typography({
  type,
  color = StyleGuide.palette.black,
  textAlign,
  textDecorationLine,
  style,
  allowFontScaling = true,
  ...textProps
}: TypographyProps) {
  const isFontScale = useGetRAppIsFontScale();
  const TextElement = textProps.adjustsFontSizeToFit ? FittingText : Text;

  return (
    <TextElement
      {...textProps}
      allowFontScaling={isFontScale && allowFontScaling}
      style={[StyleGuide.typography[type], { color, textAlign, textDecorationLine }, style]}
    />
  );
}
