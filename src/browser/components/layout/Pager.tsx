import { Children, createContext, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pages } from './Pages';

interface PagerProps {
  layout: { width: number };
  navigationState: { index: number; routes: { key: string }[] };
  onIndexChange: (index: number) => void;
  children: (pager: {
    addEnterListener: Pages['addEnterListener'];
    jumpTo: (key: string) => void;
    render: (pages: ReactNode) => ReactNode;
  }) => ReactNode;
}

/** For the bar of tabs, whose line moves with the pages. */
export const PagesContext = createContext<Pages | undefined>(undefined);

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
  useLayoutEffect(() => {
    const element: unknown = row.current;
    if (!(element instanceof HTMLElement)) return undefined;
    const move = () => pages.moveAlong(element, `translateX(${-100 * pages.place}%)`);
    move();
    const endings = [pages.addMoveListener(move), pages.listen(element)];
    return () => endings.forEach((end) => end());
  }, [pages]);

  return (
    <PagesContext value={pages}>
      {children({
        addEnterListener: pages.addEnterListener,
        jumpTo: (key) => pages.jumpTo(routes.findIndex((route) => route.key === key)),
        render: (contents) => (
          <View ref={row} style={styles.row}>
            {Children.map(contents, (content) => (
              <View style={{ width: width || '100%' }}>{content}</View>
            ))}
          </View>
        ),
      })}
    </PagesContext>
  );
}

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row' } });
