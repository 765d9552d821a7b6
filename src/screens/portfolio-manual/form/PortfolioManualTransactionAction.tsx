import { useRoute, type RouteProp } from '@react-navigation/native';

import type { RouteParams } from '@/core/routeParams';

import { PortfolioManualTransactionActionCreate } from './PortfolioManualTransactionActionCreate';
import { PortfolioManualTransactionActionEdit } from './PortfolioManualTransactionActionEdit';

/** Notes a new transaction of a coin, or changes one. */
export default function PortfolioManualTransactionAction() {
  const { params } = useRoute<RouteProp<RouteParams, 'PORTFOLIO_MANUAL__TRANSACTION_ACTION'>>();
  const { portfolioId, coinKey, transaction } = params ?? {};

  if (transaction?.id)
    return <PortfolioManualTransactionActionEdit portfolioId={portfolioId} transactionId={transaction.id} />;
  return coinKey ? (
    <PortfolioManualTransactionActionCreate portfolioId={portfolioId} coinKey={coinKey} />
  ) : null;
}
