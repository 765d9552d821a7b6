import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

const USUAL_SIZE = 16;

let known: number | undefined;

export const readTextScale = () =>
  (known ??= parseFloat(getComputedStyle(document.documentElement).fontSize) / USUAL_SIZE);

/** The style of a text in the size that the person has set for all pages of the browser. */
export function growText(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const scale = readTextScale();
  if (scale === 1) return style;

  const { fontSize, lineHeight } = StyleSheet.flatten(style);
  return [
    style,
    fontSize !== undefined && { fontSize: fontSize * scale },
    lineHeight !== undefined && { lineHeight: lineHeight * scale },
  ];
}
