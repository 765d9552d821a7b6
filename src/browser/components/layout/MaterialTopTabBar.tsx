import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { use, useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { PagesContext } from './Pager';
import { GLIDE } from './Pages';
import './MaterialTopTabBar.css';

/**
 * The bar of top tabs in a browser, in the place of the toolkit's own: that one is drawn anew for each frame in which
 * the pages move, which leaves a slow phone no time for the page that comes.
 */
export function MaterialTopTabBar({ state, navigation, descriptors, jumpTo }: MaterialTopTabBarProps) {
  const bar = useRef<HTMLDivElement>(null);
  const openKey = state.routes[state.index]?.key ?? '';
  const look = descriptors[openKey]?.options ?? {};
  const hasOwnWidths = StyleSheet.flatten(look.tabBarItemStyle)?.width !== undefined;

  useEffect(() => {
    const row = bar.current?.firstElementChild;
    const tab = row?.children[state.index];
    if (!bar.current || !row || !(tab instanceof HTMLElement)) return;
    const before = bar.current.scrollLeft;
    bar.current.scrollLeft = tab.offsetLeft + (tab.offsetWidth - bar.current.clientWidth) / 2;
    const by = bar.current.scrollLeft - before;
    // It is there at once and only looks as if it glided: a smooth scroll would take a part of each frame.
    if (by) row.animate([{ transform: `translateX(${by}px)` }, { transform: 'none' }], GLIDE);
  }, [state.index]);

  const press = (key: string) => {
    const isRepeated = key === openKey;
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: key,
      canPreventDefault: true,
      data: { behavior: { scrollToTop: isRepeated, popToTop: isRepeated } },
    });
    if (!defaultPrevented) jumpTo(key);
  };

  return (
    <View style={[styles.bar, look.tabBarStyle]}>
      <div ref={bar} className="top-tabs">
        <div role="tablist" className="top-tabs-row">
          {state.routes.map(({ key, name }) => {
            const {
              title = name,
              tabBarLabel = title,
              tabBarLabelStyle,
              tabBarAccessibilityLabel = title,
              tabBarBadge,
            } = descriptors[key]?.options ?? {};
            const focused = key === openKey;
            const color = (focused ? look.tabBarActiveTintColor : look.tabBarInactiveTintColor) ?? '';
            return (
              <button
                key={key}
                type="button"
                role="tab"
                aria-label={tabBarAccessibilityLabel}
                aria-selected={focused}
                onClick={() => press(key)}
                className={hasOwnWidths ? 'top-tab' : 'top-tab top-tab-shared'}
              >
                <View style={[styles.tab, look.tabBarItemStyle]}>
                  {typeof tabBarLabel === 'function' ? (
                    tabBarLabel({ focused, color, children: title })
                  ) : (
                    <Text style={[styles.label, tabBarLabelStyle, { color }]}>{tabBarLabel}</Text>
                  )}
                  {tabBarBadge?.()}
                </View>
              </button>
            );
          })}
          <Line key={state.routes.length} style={look.tabBarIndicatorStyle} />
        </div>
      </div>
    </View>
  );
}

/** Runs along under the tabs while the pages move. */
function Line({ style }: { style: StyleProp<ViewStyle> }) {
  const pages = use(PagesContext);
  const line = useRef<View>(null);

  useLayoutEffect(() => {
    const element: unknown = line.current;
    if (!pages || !(element instanceof HTMLElement)) return undefined;
    const tabs = element.parentElement?.querySelectorAll<HTMLElement>('[role="tab"]') ?? [];

    const move = () => {
      const before = tabs[Math.floor(pages.place)];
      const after = tabs[Math.ceil(pages.place)];
      if (!before || !after) return;
      const between = (from: number, to: number) => from + (to - from) * (pages.place % 1);
      const left = between(before.offsetLeft, after.offsetLeft);
      const width = between(before.offsetWidth, after.offsetWidth);
      pages.moveAlong(element, `translateX(${left}px) scaleX(${width / LINE_WIDTH})`);
    };
    const stopMoving = pages.addMoveListener(move);
    // Begins with their first sizes; later ones come with the fonts, another language or larger text.
    const sizes = new ResizeObserver(move);
    tabs.forEach((tab) => sizes.observe(tab));
    return () => {
      stopMoving();
      sizes.disconnect();
    };
  }, [pages]);

  return <View ref={line} style={[styles.line, style]} />;
}

/** It is stretched to the width of its tab, which costs no new painting. */
const LINE_WIDTH = 100;

const styles = StyleSheet.create({
  bar: { zIndex: 1, boxShadow: '0 1px 1px rgba(0, 0, 0, 0.1)' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 10, minHeight: 48 },
  label: { margin: 4, textAlign: 'center' },
  line: { position: 'absolute', bottom: 0, left: 0, width: LINE_WIDTH, height: 2, transformOrigin: 'left' },
});
