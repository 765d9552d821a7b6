import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useRUserToken } from '@/core/store';

/** For screens that are there to sign in, or to invite to it. */
export function useCloseOnceSignedIn() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isSignedIn = Boolean(useRUserToken());

  useEffect(() => {
    if (!isSignedIn) return;
    // Others of this kind leave at the same moment, and a message may have opened a screen above:
    // it is this very one that has to go.
    navigation.dispatch((state) => ({ ...StackActions.pop(), source: key, target: state.key }));
  }, [isSignedIn, navigation, key]);
}
