import { StackActions, useNavigation } from '@react-navigation/native';

import type { RouteName } from '@/core/routes';

/** Opens a screen of another stack above what is shown, be that one of the same kind, which then waits below. */
export function useOpenAbove() {
  const navigation = useNavigation();

  return (stack: RouteName, screen: RouteName, params: object) => {
    // The second tap of a double one finds the next screen already in front.
    if (!navigation.isFocused()) return;
    navigation.dispatch(StackActions.push(stack, { screen, params }));
  };
}
