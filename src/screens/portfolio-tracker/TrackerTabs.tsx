import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useRef } from 'react';
import { useWindowDimensions } from 'react-native';

import { PagerFrame } from '@/components/layout/PagerFrame';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useMaterialTopTabNavigatorStyle } from '@/hooks/useMaterialTopTabNavigatorStyle';
import { useLocaleGlobal } from '@/i18n';

import { TabAllocation } from './allocation/TabAllocation';
import { TabPortfolio } from './holdings/TabPortfolio';
import { TabPortfolioTrackerTransactions } from './transactions/TabPortfolioTrackerTransactions';

const Tabs = createMaterialTopTabNavigator();

const tabs = [
  { name: RouteNames.PORTFOLIO_TRACKER__TAB_PORTFOLIO, label: 'portfolio', component: TabPortfolio },
  { name: RouteNames.PORTFOLIO_TRACKER__TAB_ALLOCATION, label: 'allocation', component: TabAllocation },
  {
    name: RouteNames.PORTFOLIO_TRACKER__TAB_TRANSACTIONS,
    label: 'transactions',
    component: TabPortfolioTrackerTransactions,
  },
] as const;

/** Between two names. */
const GAP = 10;
/** Of a letter, in the size of its text. */
const LETTER_WIDTH = 0.62;
const USUAL_SIZE = 17;

const eventNames = ['Portfolio', 'Allocation'];

export function TrackerTabs() {
  const { t } = useLocaleGlobal({ screen: 'PORTFOLIO.MAIN' });
  // Known from the start, the width needn't be measured before the first tab is drawn.
  const { width } = useWindowDimensions();
  const { screenOptions } = useMaterialTopTabNavigatorStyle();
  const names = tabs.map(({ label }) => t(`TRACKER.tabs.labels.${label}`));
  const longest = Math.max(...names.map((name) => name.length));
  // The tabs share the width of the screen, however long their names are, and all are written alike.
  const fontSize = Math.min(USUAL_SIZE, (width / tabs.length - GAP) / (longest * LETTER_WIDTH));
  const shown = useRef(0);

  const logTab = (index: number) => {
    if (index === shown.current) return;
    shown.current = index;
    const name = eventNames[index];
    if (name) analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_TABS_CHANGED, [name, 'Tracker']);
  };

  return (
    <PagerFrame>
      <Tabs.Navigator
        screenOptions={{
          ...screenOptions,
          lazy: true,
          tabBarAllowFontScaling: false,
          tabBarItemStyle: { paddingHorizontal: 0 },
          tabBarLabelStyle: [screenOptions.tabBarLabelStyle, { fontSize }],
        }}
        screenLayout={ScreenLoader}
        initialLayout={{ width }}
        screenListeners={{ state: ({ data }) => logTab(data.state.index) }}
      >
        {tabs.map(({ name, component }, index) => (
          <Tabs.Screen key={name} name={name} component={component} options={{ title: names[index] }} />
        ))}
      </Tabs.Navigator>
    </PagerFrame>
  );
}
