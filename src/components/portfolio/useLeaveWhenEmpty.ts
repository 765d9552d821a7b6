import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { RouteNames } from '@/core/routes';

/** Leads back to the portfolio tab, which says how to begin, as soon as the screen has nothing more to show. */
export function useLeaveWhenEmpty(isEmpty: boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isEmpty || !isFocused) return;
    navigation.dispatch(
      StackActions.popTo(RouteNames.TABS_BOTTOM_STACK, {
        screen: RouteNames.TABS_PORTFOLIO,
        params: { screen: RouteNames.PORTFOLIO__MAIN },
      }),
    );
  }, [isEmpty, isFocused, navigation]);
}
