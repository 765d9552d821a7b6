import { useRoute, type RouteProp } from '@react-navigation/native';

import type { RouteParams } from '@/core/routeParams';

import { PortfolioManualTransactionActionCreate } from './PortfolioManualTransactionActionCreate';
import { PortfolioManualTransactionActionEdit } from './PortfolioManualTransactionActionEdit';

/** Notes a new transaction of a coin, or changes one. */
export default function PortfolioManualTransactionAction() {
  const { params } = useRoute<RouteProp<RouteParams, 'PORTFOLIO_MANUAL__TRANSACTION_ACTION'>>();

  if (params?.transaction?.id)
    return <PortfolioManualTransactionActionEdit transactionId={params.transaction.id} />;
  return params?.coinKey ? <PortfolioManualTransactionActionCreate coinKey={params.coinKey} /> : null;
}
