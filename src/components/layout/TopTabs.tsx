import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { NavigationRouteContext } from '@react-navigation/native';
import { Suspense, useContext, useRef, type ComponentType, type ReactElement } from 'react';
import { PixelRatio, StyleSheet, useWindowDimensions, View } from 'react-native';

import { lazyScreen } from '@/components/navigation/lazyScreen';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import type { RouteName } from '@/core/routes';
import { useGetRAppIsFontScale } from '@/core/store';
import { useMaterialTopTabNavigatorStyle } from '@/hooks/useMaterialTopTabNavigatorStyle';
import { useWords } from '@/i18n';
import { isIphone } from '@/platform/device';

import { ErrorBoundary } from './ErrorBoundary';
import { PagerFrame } from './PagerFrame';

export interface TopTab {
  name: RouteName;
  title: string;
  component?: ComponentType;
  /** In place of `component`, for a screen that needs properties. */
  render?: () => ReactElement;
  /** What the tab's own route is handed. */
  params?: object;
  /** Marks the tab: something in it is new. */
  isNew?: boolean;
}

export interface TopTabsProps {
  /** The first one is shown first. */
  tabs: readonly TopTab[];
  /** Another one to begin with. */
  initialTab?: string;
  /** Each is as wide as its title, and the bar scrolls sideways. */
  isScrolled?: boolean;
  /** The page belongs to the app's own tab bar: nothing lies behind it, and a swipe from the left edge turns the tab. */
  isInTabBar?: boolean;
  screenOptions?: MaterialTopTabNavigationOptions;
  /** Told of the tab that somebody turned to, by its place and its name. */
  onTurn?: (index: number, name: string) => void;
  /** Stands around the screen of each tab. */
  screenLayout?: typeof ScreenLoader;
}

const Tabs = createMaterialTopTabNavigator();

/** Screens side by side under a bar with their titles. Each is made when it is first shown. */
export function TopTabs({
  tabs,
  initialTab,
  isScrolled = false,
  isInTabBar = false,
  screenOptions: ownOptions,
  onTurn,
  screenLayout = ScreenLoader,
}: TopTabsProps) {
  // Known from the start, the width needn't be measured before the first tab is drawn.
  const { width } = useWindowDimensions();
  const isFontScale = useGetRAppIsFontScale();
  const { screenOptions } = useMaterialTopTabNavigatorStyle({
    screenOptions: { lazy: true, ...(isScrolled && SCROLLED), ...ownOptions },
  });
  const longest = Math.max(...tabs.map(({ title }) => title.length));
  const fitting = (width / tabs.length - GAP) / (longest * LETTER_WIDTH);
  const isTooLarge = !isScrolled && fitting < TITLE_SIZE * (isFontScale ? PixelRatio.getFontScale() : 1);
  const words = useWords();
  const route = useContext(NavigationRouteContext);
  const asked = route?.params && 'screen' in route.params ? route.params.screen : initialTab;
  const first = tabs.find(({ name }) => name === asked) ?? tabs[0];
  const shown = useRef(first?.name);

  /** The navigator may also report the tab that it opens on, and changes that leave the tab as it is. */
  const tell = (index: number, name: string) => {
    const hasTurned = shown.current !== name;
    shown.current = tabs[index]?.name;
    if (hasTurned) onTurn?.(index, name);
  };

  return (
    <View style={styles.tabs}>
      <PagerFrame>
        <Tabs.Navigator
          // iPhones' pager ends the app when pages are added to it or taken away.
          key={tabs.length}
          initialRouteName={first?.name}
          // The system's way back leaves the screen from any tab, as its arrow does.
          backBehavior="none"
          initialLayout={{ width }}
          screenOptions={{
            ...screenOptions,
            // Tabs share the width of the screen, however long their titles are, and all are written alike.
            ...(isTooLarge && {
              tabBarAllowFontScaling: false,
              tabBarItemStyle: { paddingHorizontal: 0 },
              tabBarLabelStyle: [screenOptions.tabBarLabelStyle, { fontSize: Math.min(TITLE_SIZE, fitting) }],
            }),
          }}
          screenLayout={screenLayout}
          screenListeners={{
            state: ({ data: { state } }) => tell(state.index, state.routes[state.index]?.name ?? ''),
          }}
        >
          {tabs.map(({ name, title, component, render, params, isNew }) => (
            <Tabs.Screen
              key={name}
              name={name}
              {...(component ? { component } : { children: render ?? drawNothing })}
              initialParams={params}
              options={{
                title,
                tabBarBadge: isNew ? drawNewMark : undefined,
                tabBarAccessibilityLabel: isNew ? `${title}, ${words.new}` : undefined,
              }}
            />
          ))}
        </Tabs.Navigator>
      </PagerFrame>
      {!isInTabBar && <BackEdge />}
    </View>
  );
}

/**
 * Lies over the left edge of tabs: a swipe from there goes back, and must not turn the tab too. To iPhones a view that
 * shows nothing has to be declared, or no touch finds it. Android leaves it out: there the system itself goes back.
 */
const BackEdge = () => <View collapsable={!isIphone} style={styles.edge} />;

const TITLE_SIZE = 16;
/** Between two titles. */
const GAP = 10;
/** How wide a letter is, as a share of its font size. */
const LETTER_WIDTH = 0.62;

const drawNothing = () => null;

// Loaded lazily: the first screen doesn't wait for the code of its animation.
const NewMark = lazyScreen(() => import('./NewMark'));
const drawNewMark = () => (
  <ErrorBoundary>
    <Suspense>
      <NewMark />
    </Suspense>
  </ErrorBoundary>
);

const SCROLLED: MaterialTopTabNavigationOptions = {
  tabBarScrollEnabled: true,
  tabBarBounces: true,
  tabBarItemStyle: { width: 'auto', minWidth: 66, paddingHorizontal: 8 },
};

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  edge: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 16 },
});
