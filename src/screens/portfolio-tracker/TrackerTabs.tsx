import { TopTabs } from '@/components/layout/TopTabs';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useLocaleGlobal } from '@/i18n';

import { TabAllocation } from './allocation/TabAllocation';
import { TabPortfolio } from './holdings/TabPortfolio';
import { TabPortfolioTrackerTransactions } from './transactions/TabPortfolioTrackerTransactions';

const tabs = [
  { name: RouteNames.PORTFOLIO_TRACKER__TAB_PORTFOLIO, label: 'portfolio', component: TabPortfolio },
  { name: RouteNames.PORTFOLIO_TRACKER__TAB_ALLOCATION, label: 'allocation', component: TabAllocation },
  {
    name: RouteNames.PORTFOLIO_TRACKER__TAB_TRANSACTIONS,
    label: 'transactions',
    component: TabPortfolioTrackerTransactions,
  },
] as const;

const eventNames = ['Portfolio', 'Allocation'];

export function TrackerTabs() {
  const { t } = useLocaleGlobal({ screen: 'PORTFOLIO.MAIN' });

  const logTab = (index: number) => {
    const name = eventNames[index];
    if (name) analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_TABS_CHANGED, [name, 'Tracker']);
  };

  return (
    <TopTabs
      isInTabBar
      tabs={tabs.map(({ label, ...tab }) => ({ ...tab, title: t(`TRACKER.tabs.labels.${label}`) }))}
      onTurn={logTab}
    />
  );
}
