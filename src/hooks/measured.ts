import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * For `onLayout`: reports the place and size of what is seen. In a browser whatever is hidden shrinks to nothing; it comes
 * back as it was, so that is no reason to draw it anew.
 */
export const measured =
  (report: (layout: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0) report(layout);
  };
