import { useNavigation } from '@react-navigation/native';

import { CoinPicker } from '@/components/coins/CoinPicker';
import { RouteNames } from '@/core/routes';

/** The coin of a new alert. The form may stand below already: then it is that one that gets the coin. */
export function PriceAlertSelectCoin() {
  const navigation = useNavigation();
  return (
    <CoinPicker
      autoFocus
      onPick={({ key }) =>
        navigation.navigate(RouteNames.PRICE_ALERT_CREATE__CREATING, { key }, { pop: true })
      }
    />
  );
}
