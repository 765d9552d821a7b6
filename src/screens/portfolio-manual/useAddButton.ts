import { useNavigation } from '@react-navigation/native';

import type { HeaderButtonProps } from '@/components/controls/HeaderButton';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';

/** Leads to a new transaction of that portfolio. */
export function useAddButton(portfolioId: number | undefined): HeaderButtonProps {
  const navigation = useNavigation();

  return {
    source: 'plus',
    isMain: true,
    onPress: () => {
      analyticsLogEvent(EnumAnalyticsEventType.PORTFOLIO_MANUAL_ADD_TRANSACTION_CLICK, ['add']);
      navigation.navigate(RouteNames.PORTFOLIO_MANUAL__SELECT_COIN, { portfolioId });
    },
  };
}
