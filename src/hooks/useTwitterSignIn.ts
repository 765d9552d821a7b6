import { useNavigation } from '@react-navigation/native';

import { tellFailure } from '@/controllers/failures';
import { useController } from '@/controllers/useController';
import { UserController } from '@/controllers/UserController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { OVALIX_SITE_LINKS } from '@/core/constants';
import { isRefusal } from '@/core/format';
import { RouteNames, type RouteName } from '@/core/routes';

import { useBusyFlag } from './useBusyFlag';

/** Sign-in with an X account: its web page gives a code, which the service exchanges for a session. */
export function useTwitterSignIn(from?: RouteName) {
  const navigation = useNavigation();
  const userController = useController(UserController);
  const { isBusy, run } = useBusyFlag();

  const exchange = async (code: string) => {
    if (from === RouteNames.AUTH__SIGN_IN) analyticsLogEvent(EnumAnalyticsEventType.SIGN_IN_TWITTER_CLICK);
    if (from === RouteNames.AUTH__SIGN_UP) analyticsLogEvent(EnumAnalyticsEventType.SIGN_UP_TWITTER_CLICK);

    const twitter = { authCode: { code, redirect_uri: TWITTER_REDIRECT_PAGE } };
    try {
      await userController.signInTwitter(twitter, from);
    } catch (error) {
      if (isRefusal(error, 400, 'No email')) {
        // Whoever has gone elsewhere meanwhile is left there.
        if (!navigation.isFocused()) return;
        navigation.navigate(RouteNames.AUTH_STACK, {
          screen: RouteNames.AUTH__SIGN_UP_SET_EMAIL_STACK,
          params: { screen: RouteNames.AUTH__SIGN_UP_SET_EMAIL, params: { twitter, screenFrom: from } },
        });
      } else {
        tellFailure(error);
      }
    }
  };

  const signIn = () =>
    navigation.navigate(RouteNames.AUTH_STACK, {
      screen: RouteNames.AUTH__WEBVIEW_TWITTER,
      params: { onSubmit: (code: string) => run(() => exchange(code)) },
    });

  return { isBusy, signIn };
}

/** Where X sends the browser back to, with the code in the address. */
export const TWITTER_REDIRECT_PAGE = `${OVALIX_SITE_LINKS.site.prod}auth/twitter`;
