import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';

import { PagerFrame } from '@/components/layout/PagerFrame';
import { preloadInTurn } from '@/components/navigation/preloadInTurn';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { readPicture } from '@/components/pictures/readPicture';
import { preloadSheet } from '@/components/sheet/BottomSheetModalCustom';
import { PortfolioController } from '@/controllers/PortfolioController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { Networks } from '@/core/constants';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioTrackerSelected } from '@/core/store';
import { useMaterialTopTabNavigatorStyle } from '@/hooks/useMaterialTopTabNavigatorStyle';
import { useLocaleGlobal } from '@/i18n';
import { whenCalm } from '@/platform/calm';
import type { ImageName } from '@/theme';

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
  usePreparedTabs();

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

/** Brings what the other tabs and the sheets begin with, while nothing moves. */
function usePreparedTabs() {
  const controller = useController(PortfolioController);
  const portfolioId = useGetRPortfolioTrackerSelected()?.id;

  useEffect(() => {
    // With its wallet chosen before, the list of transactions is drawn once.
    whenCalm().then(() => controller.portfolioTrackerTransactionFindInitWallet());
  }, [controller, portfolioId]);

  useEffect(
    () => void preloadInTurn([preloadSheet, ...comingPictures.map((name) => () => readPicture(name))]),
    [],
  );
}

/** Transactions and the choice of networks show dozens of them at once, and a lost connection can't bring the first. */
const comingPictures: ImageName[] = [
  'wallet_warning',
  'transaction_type_send',
  'transaction_type_receive',
  'transaction_type_swap',
  'transaction_type_transfer',
  ...Object.values(Networks).map(({ icon }) => icon),
];
