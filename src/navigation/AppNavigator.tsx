import {
  NavigationContainer,
  useNavigationContainerRef,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type PartialState,
  type Route,
  type Theme,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef, type PropsWithChildren } from 'react';

import { Coverable } from '@/components/navigation/Coverable';
import { useAreScreensCovered } from '@/components/navigation/covers';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { ScreenOptions } from '@/components/navigation/screenOptions';
import { SheetsProvider } from '@/components/sheet/SheetsProvider';
import { renewWaitingLists } from '@/controllers/doubt';
import { AppEvents, EventDispatcher } from '@/controllers/EventDispatcher';
import { analyticsLogScreen } from '@/core/analytics';
import { RouteNames, type RouteName } from '@/core/routes';
import { useGetRAppSchemaIsDark, useRUserInfo } from '@/core/store';
import { useWords } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { closeOverlays, onBackPress } from '@/platform/backButton';
import { createListeners } from '@/platform/listeners';
import { StyleGuide } from '@/theme';

import { rootScreens } from './rootScreens';

const Stack = createStackNavigator();

const moves = createListeners<void>();

/** Called when somebody goes to another screen, or back to one. */
export const onMove = moves.add;

/** The one root of all screens. Sheets that are opened from them attach to the host around the stack. */
export function AppNavigator({ initialRouteName }: { initialRouteName: RouteName }) {
  const isDark = useGetRAppSchemaIsDark();
  const { navigationRef, onReady, onStateChange } = useScreenLog();
  const { signedOut } = useWords();
  const keepForOwner = useScreensOfOwner(navigationRef);

  const offerSignIn = useEffectEvent(() => {
    keepForOwner();
    const signIn = () => {
      closeOverlays();
      navigationRef.navigate(RouteNames.AUTH_STACK, { screen: RouteNames.AUTH__SIGN_IN });
    };
    showAlert(signedOut.title, signedOut.text, [
      { text: signedOut.notNow, style: 'cancel' },
      { text: signedOut.signIn, onPress: signIn },
    ]);
  });
  useEffect(() => new EventDispatcher().on(AppEvents.LOGOUT, () => offerSignIn()).remove, []);

  useEffect(
    () =>
      onBackPress(() => {
        if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
        navigationRef.goBack();
        return true;
      }),
    [navigationRef],
  );

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={isDark ? themes.dark : themes.light}
      onReady={onReady}
      onStateChange={() => {
        onStateChange();
        moves.notify();
        renewWaitingLists();
      }}
      documentTitle={{ enabled: false }}
    >
      {/* Sheets of all screens rise here. Hosts share their measures, so one in a hidden screen would spoil them. */}
      <SheetsProvider>
        <AllScreens>
          <Stack.Navigator
            initialRouteName={initialRouteName}
            screenOptions={ScreenOptions}
            screenLayout={ScreenLoader}
          >
            {rootScreens.map((screen) => (
              <Stack.Screen key={screen.name} {...screen} />
            ))}
          </Stack.Navigator>
        </AllScreens>
      </SheetsProvider>
    </NavigationContainer>
  );
}

const AllScreens = ({ children }: PropsWithChildren) => (
  <Coverable isCovered={useAreScreensCovered()}>{children}</Coverable>
);

/**
 * Whoever signs in again after the service has ended the session goes on where it was. Somebody else begins anew: the
 * open screens may show what belongs to the last user.
 */
function useScreensOfOwner(navigationRef: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>) {
  const userId = useRUserInfo()?.id;
  const lastUserId = useRef(userId);
  const areKept = useRef(false);

  useEffect(() => {
    if (userId === undefined) return;
    const first = navigationRef.getRootState()?.routes[0];
    if (areKept.current && userId !== lastUserId.current && first)
      navigationRef.resetRoot({ index: 0, routes: [{ name: first.name }] });
    lastUserId.current = userId;
    areKept.current = false;
  }, [userId, navigationRef]);

  return () => {
    areKept.current = true;
  };
}

/** Logs a screen view whenever another screen comes into focus; the first one isn't a move. */
function useScreenLog() {
  const navigationRef = useNavigationContainerRef();
  const shown = useRef<Route<string>>(undefined);

  const onReady = () => {
    shown.current = navigationRef.getCurrentRoute();
  };
  const onStateChange = () => {
    const route = navigationRef.getCurrentRoute();
    const last = shown.current;
    // The script of a stack or a tab may still be on its way: what is seen is the screen that it will open.
    if (!route || route.name === last?.name || /^TABS_|_STACK$/.test(route.name)) return;
    shown.current = route;
    // A screen with tabs comes into focus first, then its first tab.
    if (last && isWithin(last.key, navigationRef.getRootState())) return;
    // What sign-in screens are handed may hold a code that opens an account.
    const params = route.name.startsWith('AUTH__') ? undefined : route.params;
    analyticsLogScreen(route.name, last?.name ?? '', params);
  };
  return { navigationRef, onReady, onStateChange };
}

/** Whether the route of this key holds the focused one. */
function isWithin(key: string, state: NavigationState | PartialState<NavigationState> | undefined): boolean {
  const focused = state?.routes[state.index ?? 0];
  return focused?.state !== undefined && (focused.key === key || isWithin(key, focused.state));
}

const { palette, fontFamily } = StyleGuide;
const font = { fontFamily: fontFamily.SFPROTEXTREGULAR, fontWeight: 'normal' } as const;
const fonts = { regular: font, medium: font, bold: font, heavy: font };

const themes: Record<'dark' | 'light', Theme> = {
  dark: {
    dark: true,
    fonts,
    colors: {
      primary: palette.blackBg,
      background: palette.blackBg,
      card: palette.blackBg,
      text: palette.blackWhite,
      border: palette.blackGrey,
      notification: palette.blackWhite,
    },
  },
  light: {
    dark: false,
    fonts,
    colors: {
      primary: palette.white,
      background: palette.white,
      card: palette.white,
      text: palette.black,
      border: palette.grey,
      notification: palette.black,
    },
  },
};
