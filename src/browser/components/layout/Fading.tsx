import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * The browser lets it appear by itself. To let it go softly too, the animation package would measure it whenever it is
 * drawn, and the whole page with it.
 */
export function Fading(props: ViewProps) {
  const view = useRef<View>(null);

  useLayoutEffect(() => {
    const element: unknown = view.current;
    if (element instanceof HTMLElement) element.animate({ opacity: [0, 1] }, 200);
  }, []);

  return <View ref={view} {...props} />;
}
