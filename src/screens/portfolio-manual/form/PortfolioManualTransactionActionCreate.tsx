import { useDeferredValue, useState } from 'react';

import { TopTabs } from '@/components/layout/TopTabs';
import { Faces } from '@/components/loaded/Faces';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import { useGetRPortfolioManual } from '@/core/store';
import { useLocaleGlobal } from '@/i18n';

import { useCoinRecord } from '../useCoinRecord';
import { ActionScreen, FormLoader } from './ActionScreen';
import { PortfolioManualTransactionActionBuy } from './PortfolioManualTransactionActionBuy';
import { PortfolioManualTransactionActionSell } from './PortfolioManualTransactionActionSell';
import { PortfolioManualTransactionActionTransfer } from './PortfolioManualTransactionActionTransfer';

const tabs = [
  {
    name: RouteNames.PORTFOLIO_MANUAL__TRANSACTION_ACTION_TAB_BUY,
    label: 'tab.labels.buy',
    event: 'Buy',
    Form: PortfolioManualTransactionActionBuy,
  },
  {
    name: RouteNames.PORTFOLIO_MANUAL__TRANSACTION_ACTION_TAB_SELL,
    label: 'tab.labels.sell',
    event: 'Sell',
    Form: PortfolioManualTransactionActionSell,
  },
  {
    name: RouteNames.PORTFOLIO_MANUAL__TRANSACTION_ACTION_TAB_TRANSFER,
    label: 'tab.labels.transfer',
    event: 'Transfer',
    Form: PortfolioManualTransactionActionTransfer,
  },
] as const;

interface PortfolioManualTransactionActionCreateProps {
  portfolioId?: number;
  coinKey: string;
}

/** A form for each kind of transaction. */
export function PortfolioManualTransactionActionCreate({
  portfolioId,
  coinKey,
}: PortfolioManualTransactionActionCreateProps) {
  const { t } = useLocaleGlobal({ screen: 'PORTFOLIO_MANUAL.TRANSACTION_ACTION' });
  // There are many inputs: their drawing must not block touches.
  const coin = useDeferredValue(useCoinRecord(coinKey));
  const portfolio = useGetRPortfolioManual(portfolioId);
  // A refresh while the form is open must not take a tab away.
  const [canSell] = useState(() => (portfolio?.holdings?.[coinKey]?.quantity ?? 0) > 0);
  const offered = tabs.filter(({ event }) => event !== 'Sell' || canSell);

  const logTab = (index: number) => {
    const event = offered[index]?.event;
    if (event)
      analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_MANUAL_TRANSACTION_ACTION_TAB_CHANGE, [event]);
  };

  return (
    <ActionScreen coin={coin.data} isLoading={coin.isLoading}>
      <Faces of={coin} skeleton={<FormLoader />}>
        {(record) => (
          <TopTabs
            tabs={offered.map(({ name, label, Form }) => ({
              name,
              title: t(label),
              render: () => <Form portfolioId={portfolioId} coin={record} />,
            }))}
            onTurn={logTab}
          />
        )}
      </Faces>
    </ActionScreen>
  );
}
