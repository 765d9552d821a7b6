import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useRUserToken } from '@/core/store';

/** Closes a screen that serves to sign in, or invites to it, once somebody has signed in. */
export function useCloseOnceSignedIn() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isSignedIn = Boolean(useRUserToken());

  useEffect(() => {
    if (!isSignedIn) return;
    // Other such screens may close at the same moment, and a message may have opened a screen above. So this one is
    // removed by its key.
    navigation.dispatch((state) => ({ ...StackActions.pop(), source: key, target: state.key }));
  }, [isSignedIn, navigation, key]);
}
