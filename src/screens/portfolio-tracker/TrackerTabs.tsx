import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useRef } from 'react';
import { useWindowDimensions } from 'react-native';

import { PagerFrame } from '@/components/layout/PagerFrame';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useMaterialTopTabNavigatorStyle } from '@/hooks/useMaterialTopTabNavigatorStyle';
import { useLocaleGlobal } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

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
const GAP = 12;

const eventNames = ['Portfolio', 'Allocation'];

export function TrackerTabs() {
  const { t } = useLocaleGlobal({ screen: 'PORTFOLIO.MAIN' });
  // Known from the start, the width needn't be measured before the first tab is drawn.
  const { width } = useWindowDimensions();
  const { screenOptions } = useMaterialTopTabNavigatorStyle({ screenOptions: { lazy: true } });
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
        screenOptions={screenOptions}
        screenLayout={ScreenLoader}
        initialLayout={{ width }}
        screenListeners={{ state: ({ data }) => logTab(data.state.index) }}
      >
        {tabs.map(({ name, label, component }) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={component}
            options={{
              title: t(`TRACKER.tabs.labels.${label}`),
              tabBarLabel: ({ color, children }) => (
                <Typography
                  type={TypographyTypes.SEMIBOLD17}
                  color={color}
                  textAlign="center"
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  // Grown, the names would shrink again, each by another measure.
                  allowFontScaling={false}
                  // The tabs share the width of the screen, however long their names are.
                  style={{ width: width / tabs.length - GAP }}
                >
                  {children}
                </Typography>
              ),
            }}
          />
        ))}
      </Tabs.Navigator>
    </PagerFrame>
  );
}
