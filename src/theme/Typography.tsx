import { Text, type TextProps, type TextStyle } from 'react-native';

import { useGetRAppIsFontScale } from '@/core/store';

import { FittingText } from './FittingText';
import { growText } from './growText';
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
  const isScaled = useGetRAppIsFontScale() && allowFontScaling;
  const ownStyle = [StyleGuide.typography[type], { color, textAlign, textDecorationLine }, style];
  const TextElement = textProps.adjustsFontSizeToFit ? FittingText : Text;

  return (
    <TextElement
      {...textProps}
      allowFontScaling={isScaled}
      style={isScaled ? growText(ownStyle) : ownStyle}
    />
  );
}
