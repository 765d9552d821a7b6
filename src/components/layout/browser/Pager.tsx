import { Children, useEffect, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Pages } from './Pages';

interface PagerProps {
  layout: { width: number };
  navigationState: { index: number; routes: { key: string }[] };
  onIndexChange: (index: number) => void;
  children: (pager: {
    position: Animated.AnimatedInterpolation<number>;
    addEnterListener: Pages['addEnterListener'];
    jumpTo: (key: string) => void;
    render: (pages: ReactNode) => ReactNode;
  }) => ReactNode;
}

/**
 * The pages of top tabs in a browser, in the place of the toolkit's own pager: that one forgets a swipe when it is
 * drawn meanwhile, and turns back to a tab that the app shows only after the next swipe.
 */
export function Pager({ layout: { width }, navigationState, onIndexChange, children }: PagerProps) {
  const { index, routes } = navigationState;
  const shown = { index, count: routes.length, width, onIndexChange };
  const [pages] = useState(() => new Pages(shown));
  const row = useRef<View>(null);

  useLayoutEffect(() => pages.show(shown));
  useEffect(() => {
    const element: unknown = row.current;
    return element instanceof HTMLElement ? pages.listen(element) : undefined;
  }, [pages]);

  const translateX = pages.position.interpolate({ inputRange: [0, 1], outputRange: [0, -width] });
  return children({
    position: pages.position.interpolate({ inputRange: [0, 1], outputRange: [0, 1] }),
    addEnterListener: pages.addEnterListener,
    jumpTo: (key) => pages.jumpTo(routes.findIndex((route) => route.key === key)),
    render: (contents) => (
      <Animated.View ref={row} style={[styles.row, { transform: [{ translateX }] }]}>
        {Children.map(contents, (content) => (
          <View style={{ width: width || '100%' }}>{content}</View>
        ))}
      </Animated.View>
    ),
  });
}

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row' } });
