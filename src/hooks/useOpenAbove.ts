import { StackActions, useNavigation } from '@react-navigation/native';

import type { RouteName } from '@/core/routes';

/** Opens a screen of another stack above the present one, which stays below even if it is of the same kind. */
export function useOpenAbove() {
  const navigation = useNavigation();

  return (stack: RouteName, screen: RouteName, params: object) => {
    // The second tap of a double one finds the next screen already in front.
    if (!navigation.isFocused()) return;
    navigation.dispatch(StackActions.push(stack, { screen, params }));
  };
}
