import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions, ScreenOptionsModalIOS } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';
import { useRUserToken } from '@/core/store';

import { AuthWebViewTwitter } from './AuthWebViewTwitter';
import { ForgotPassword } from './ForgotPassword';
import { SignIn } from './SignIn';
import { SignUp } from './SignUp';
import { SignUpSetEmail } from './SignUpSetEmail';
import { SignUpSetEmailConfirm } from './SignUpSetEmailConfirm';

const Stack = createStackNavigator();

/** Every way to sign in. Whoever opened it finds the person signed in when it has gone. */
export default function AuthStack() {
  useCloseOnceSignedIn();

  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.AUTH__SIGN_IN} component={SignIn} />
      <Stack.Screen name={RouteNames.AUTH__SIGN_UP} component={SignUp} />
      <Stack.Screen name={RouteNames.AUTH__FORGOT_PASSWORD} component={ForgotPassword} />
      <Stack.Screen name={RouteNames.AUTH__WEBVIEW_TWITTER} component={AuthWebViewTwitter} />
      <Stack.Screen
        name={RouteNames.AUTH__SIGN_UP_SET_EMAIL_STACK}
        component={AuthModalStack}
        options={ScreenOptionsModalIOS}
      />
    </Stack.Navigator>
  );
}

/** What an X account without an e-mail address needs. */
function AuthModalStack() {
  return (
    <Stack.Navigator screenOptions={ScreenOptions} screenLayout={ScreenLoader}>
      <Stack.Screen name={RouteNames.AUTH__SIGN_UP_SET_EMAIL} component={SignUpSetEmail} />
      <Stack.Screen name={RouteNames.AUTH__SIGN_UP_SET_EMAIL_CONFIRM} component={SignUpSetEmailConfirm} />
    </Stack.Navigator>
  );
}

/** A message may have opened another screen above by then, so it is this very stack that has to go. */
function useCloseOnceSignedIn() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isSignedIn = Boolean(useRUserToken());

  useEffect(() => {
    if (!isSignedIn) return;
    navigation.dispatch((state) => ({ ...StackActions.pop(), source: key, target: state.key }));
  }, [isSignedIn, navigation, key]);
}
