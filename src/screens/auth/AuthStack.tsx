import { createStackNavigator } from '@react-navigation/stack';

import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions, ScreenOptionsModalIOS } from '@/components/navigation/screenOptions';
import { RouteNames } from '@/core/routes';
import { useCloseOnceSignedIn } from '@/hooks/useCloseOnceSignedIn';

import { AuthWebViewTwitter } from './AuthWebViewTwitter';
import { ForgotPassword } from './ForgotPassword';
import { SignIn } from './SignIn';
import { SignUp } from './SignUp';
import { SignUpSetEmail } from './SignUpSetEmail';
import { SignUpSetEmailConfirm } from './SignUpSetEmailConfirm';

const Stack = createStackNavigator();

/** Every way to sign in. It closes by itself once the person is signed in. */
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
