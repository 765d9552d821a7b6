import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useRUserToken } from '@/core/store';

import { PriceAlertUnAuth } from './PriceAlertUnAuth';

/** The invitation over the screen on which somebody wanted an alert. It leaves once they are signed in. */
export default function ModalPriceAlertUnAuth() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isSignedIn = Boolean(useRUserToken());

  useEffect(() => {
    if (!isSignedIn) return;
    // The sign-in pages above leave at the same moment, so the top page may be another one.
    navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key });
  }, [isSignedIn, key, navigation]);

  return <PriceAlertUnAuth />;
}
