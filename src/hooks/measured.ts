import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * For `onLayout`: reports the place and size of what is seen. In a browser, hidden elements have no size, but come back
 * as they were: no reason to draw them anew.
 */
export const measured =
  (report: (layout: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0) report(layout);
  };
