import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';

import { CoinPicker } from '@/components/coins/CoinPicker';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';

/** The coin comes first, then its transaction. */
export default function PortfolioManualSelectCoin() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, 'PORTFOLIO_MANUAL__SELECT_COIN'>>();
  return (
    <CoinPicker
      onPick={({ key }) =>
        navigation.navigate(RouteNames.PORTFOLIO_MANUAL__TRANSACTION_ACTION, { ...params, coinKey: key })
      }
    />
  );
}
