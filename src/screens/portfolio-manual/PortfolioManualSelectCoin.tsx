import { useNavigation } from '@react-navigation/native';

import { CoinPicker } from '@/components/coins/CoinPicker';
import { RouteNames } from '@/core/routes';

/** The coin comes first, then its transaction. */
export default function PortfolioManualSelectCoin() {
  const navigation = useNavigation();
  return (
    <CoinPicker
      onPick={({ key }) =>
        navigation.navigate(RouteNames.PORTFOLIO_MANUAL__TRANSACTION_ACTION, { coinKey: key })
      }
    />
  );
}
