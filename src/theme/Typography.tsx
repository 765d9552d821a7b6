import type { ReactNode } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';

import { useGetRAppIsFontScale } from '@/core/store';

import type { Colors } from './colors';
import { FittingText } from './FittingText';
import { growText } from './growText';
import { StyleGuide } from './StyleGuide';
import type { TypographyTypes } from './TypographyTypes';
import { useColors } from './useThemeStyles';

/** The roles that a text can play, by the shortest word for each. */
const tones = {
  main: 'text',
  body: 'bodyText',
  quiet: 'quietText',
  faint: 'faintText',
  caption: 'captionText',
  muted: 'mutedText',
  accent: 'accent',
  onAccent: 'onAccent',
  positive: 'positive',
  negative: 'negative',
} as const satisfies Record<string, keyof Colors>;

export interface TypographyProps extends TextProps {
  type: TypographyTypes;
  /** The colour of the text by its role in the current scheme; `color` is for one that has no role. */
  tone?: keyof typeof tones;
  color?: TextStyle['color'];
  textAlign?: TextStyle['textAlign'];
  textDecorationLine?: TextStyle['textDecorationLine'];
}

/** The text element of the app. It follows the system's text size only when the person has asked for that. */
export function Typography({
  type,
  tone = 'body',
  color,
  textAlign,
  textDecorationLine,
  style,
  allowFontScaling = true,
  ...textProps
}: TypographyProps) {
  const isScaled = useGetRAppIsFontScale() && allowFontScaling;
  const colors = useColors();
  const ownStyle = [
    StyleGuide.typography[type],
    { color: color ?? colors[tones[tone]], textAlign, textDecorationLine },
    style,
  ];
  const TextElement = textProps.adjustsFontSizeToFit ? FittingText : Text;

  return (
    <TextElement
      {...textProps}
      // Without this, Android doesn't break words at their soft hyphens.
      android_hyphenationFrequency={hasSoftHyphen(textProps.children) ? 'normal' : undefined}
      allowFontScaling={isScaled}
      style={isScaled ? growText(ownStyle) : ownStyle}
    />
  );
}

const hasSoftHyphen = (text: ReactNode) => typeof text === 'string' && text.includes('\u00ad');
