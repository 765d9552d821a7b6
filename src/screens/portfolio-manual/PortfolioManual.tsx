import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { DrawnSoon } from '@/components/layout/DrawnSoon';
import { KeyboardRoom } from '@/components/layout/KeyboardRoom';
import { PagerFrame } from '@/components/layout/PagerFrame';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { PortfolioHeader } from '@/components/portfolio/PortfolioHeader';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioManualSelected } from '@/core/store';
import { useMaterialTopTabNavigatorStyle } from '@/hooks/useMaterialTopTabNavigatorStyle';
import { useLocale } from '@/i18n';
import { StyleGuide } from '@/theme';

import { TabPortfolioManual } from './assets/TabPortfolioManual';
import { EmptyPortfolio } from './EmptyPortfolio';
import { PortfolioRefreshContext, useLoadPortfolio } from './portfolioRefresh';
import { TabTransactions } from './transactions/TabTransactions';
import { useAddButton } from './useAddButton';
import { useManualMenu } from './useManualMenu';

/** The selected portfolio, when its transactions are entered by hand. */
export default function PortfolioManual() {
  const portfolio = useGetRPortfolioManualSelected();
  const menu = useManualMenu(portfolio);
  const addButton = useAddButton(portfolio?.id);
  const loading = useLoadPortfolio();
  const isEmpty = Object.keys(portfolio?.holdings ?? {}).length === 0;

  /** The tab that analytics heard of last. The first tab isn't reported: until then it is absent. */
  const toldTab = useRef<string>(undefined);
  const tellTab = (tab: string) => {
    if (toldTab.current !== undefined && toldTab.current !== tab)
      analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_TABS_CHANGED, [tab, 'Manual']);
    toldTab.current = tab;
  };
  // After the portfolio was empty for a while, its tab is reported again.
  useEffect(() => {
    if (isEmpty && toldTab.current) toldTab.current = '';
  }, [isEmpty]);

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <PortfolioHeader name={portfolio?.name} {...(!isEmpty && { btns: [addButton], menu })} />
        {isEmpty ? (
          <EmptyPortfolio portfolioId={portfolio?.id} />
        ) : (
          <PortfolioRefreshContext value={loading}>
            <PortfolioTabs onTab={tellTab} />
          </PortfolioRefreshContext>
        )}
      </SafeAreaView>
    </ScreenContainer>
  );
}

const Tabs = createMaterialTopTabNavigator();

function PortfolioTabs({ onTab }: { onTab: (tab: 'Portfolio' | 'Transactions') => void }) {
  const { t } = useLocale();
  // Known from the start, the width needn't be measured before the first tab is drawn.
  const { width } = useWindowDimensions();
  const { screenOptions } = useMaterialTopTabNavigatorStyle({ screenOptions: { lazy: true } });

  return (
    <PagerFrame>
      <Tabs.Navigator
        screenOptions={screenOptions}
        initialLayout={{ width }}
        screenLayout={({ children }) => (
          <KeyboardRoom>
            <DrawnSoon>{children}</DrawnSoon>
          </KeyboardRoom>
        )}
        screenListeners={{
          state: ({ data: { state } }) => onTab(state.index === 0 ? 'Portfolio' : 'Transactions'),
        }}
      >
        <Tabs.Screen
          name={RouteNames.PORTFOLIO_MANUAL__TAB_PORTFOLIO}
          component={TabPortfolioManual}
          options={{ title: t('MANUAL.tabs.labels.portfolio') }}
        />
        <Tabs.Screen
          name={RouteNames.PORTFOLIO_MANUAL__TAB_TRANSACTIONS}
          component={TabTransactions}
          options={{ title: t('MANUAL.tabs.labels.transactions') }}
        />
      </Tabs.Navigator>
    </PagerFrame>
  );
}
