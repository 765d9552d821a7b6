/*
 * Builds the map from tag to style that `CustomRenderHtml` uses unless its caller passes another.
 * There the `span` entry is the ground for all texts, while margins and paddings stay on a tag's
 * box and the rest goes down to the texts inside.
 */
import type { TextStyle } from 'react-native';

import { type Colors, italic, StyleGuide, useThemeStyles } from '@/theme';

/**
 * A tag without an entry gives undefined, so readers of the map have to allow for that.
 */
export type TagStyles = Partial<Record<string, TextStyle>>;

/** How the tags of an HTML text look in the current colour scheme. */
export const useRenderHtmlTagsStyle = () => ({ tagStyles: useThemeStyles(createTagStyles) });

/**
 * React Native takes a line height in points, not as a factor: 16 gives 24.
 */
const calcLineHeight = (fontSize: number) => fontSize * 1.5;

const size = (fontSize: number) => ({ fontSize, lineHeight: calcLineHeight(fontSize) });

const createTagStyles = ({ bodyText, accent }: Colors): TagStyles => {
  const { fontFamily } = StyleGuide;
  const regular = { fontFamily: fontFamily.SFPROTEXTREGULAR };
  const semibold = { fontFamily: fontFamily.SFPROTEXTSEMIBOLD };
  const heading = (fontSize: number, marginTop: number, marginBottom: number) => ({
    ...semibold,
    ...size(fontSize),
    marginTop,
    marginBottom,
    color: bodyText,
  });

  // Inline tags set only what they change, so a bold word in a heading keeps the heading's size.
  // `li` has no size of its own and takes 16 from its list.
  return {
    p: { ...regular, ...size(16), marginTop: 0, marginBottom: 12, color: bodyText },
    span: { ...regular, ...size(16), color: bodyText },
    strong: semibold,
    b: semibold,
    em: italic,
    i: italic,
    u: { textDecorationLine: 'underline' },
    s: { textDecorationLine: 'line-through' },
    del: { textDecorationLine: 'line-through' },
    ul: { ...size(16), marginTop: 18, marginBottom: 8, paddingLeft: 10, color: bodyText },
    ol: { ...size(16), marginTop: 18, marginBottom: 8, paddingLeft: 10, color: bodyText },
    li: { ...regular, marginBottom: 10, paddingLeft: 5 },
    h1: heading(22, 15, 10),
    h2: heading(20, 15, 10),
    h3: heading(18, 5, 15),
    h4: heading(17, 5, 15),
    h5: heading(16, 5, 15),
    h6: heading(16, 5, 15),
    a: { color: accent, textDecorationLine: 'underline' },
    blockquote: { marginBottom: 12, paddingLeft: 16 },
    figure: { marginBottom: 12 },
    figcaption: { ...regular, fontSize: 14, lineHeight: 21, marginTop: 6, color: bodyText },
    th: semibold,
  };
};
