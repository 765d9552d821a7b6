import { StackActions, useNavigation } from '@react-navigation/native';

import { RouteNames } from '@/core/routes';

/** Opens the page of a fund above what is shown, be that another fund's page, which then waits below. */
export function useOpenFund() {
  const navigation = useNavigation();

  return (slug: string) => {
    // The second tap of a double one finds the fund already in front.
    if (!navigation.isFocused()) return;
    navigation.dispatch(
      StackActions.push(RouteNames.FUND_DETAIL_STACK, { screen: RouteNames.FUND_DETAIL, params: { slug } }),
    );
  };
}
