import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { DrawnSoon } from '@/components/layout/DrawnSoon';
import { ErrorBoundary } from '@/components/layout/ErrorBoundary';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { Coverable } from '@/components/navigation/Coverable';
import { LateOverlay } from '@/components/navigation/LateOverlay';
import { ScreenLoader } from '@/components/navigation/ScreenLoader';
import { MainController } from '@/controllers/MainController';
import { useController } from '@/controllers/useController';
import { analyticsLogEvent } from '@/core/analytics';
import { useGetRAppDefaultLanding } from '@/core/store';
import { TabBarHideProgressContext, useTabBarHideProgress } from '@/hooks/useAnimTabNavigator';
import { useCallbackFromBackgroundAppStateAndFocusEffectWithTimer } from '@/hooks/useCallbackFromBackgroundAppStateAndFocusEffectWithTimer';

import { useOpenPushNotifications } from '../push/useOpenPushNotifications';
import { CenterMenu, MenuDimming } from './lateMenu';
import { RenderTabBar } from './RenderTabBar';
import { tabs } from './tabs';

const Tabs = createBottomTabNavigator();

/** The four tabs with their floating bar, and above them the menu of everything else. */
export function TabNavigator() {
  const initialRouteName = useGetRAppDefaultLanding();
  const hideProgress = useTabBarHideProgress();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  useAdBanners();
  useOpenPushNotifications();

  const closeMenu = () => setIsMenuOpen(false);
  const toggleMenu = () => setIsMenuOpen(!isMenuOpen);
  const showBar = () => hideProgress.set(0);

  return (
    <TabBarHideProgressContext value={hideProgress}>
      <View style={styles.tabs}>
        <Coverable isCovered={isMenuOpen}>
          <Tabs.Navigator
            initialRouteName={initialRouteName}
            screenOptions={{ headerShown: false, animation: 'fade' }}
            screenLayout={({ route, children }) => (
              <ScreenLoader>
                <DrawnSoon isAtOnce={route.name === initialRouteName} before={<ComingTab />}>
                  {children}
                </DrawnSoon>
              </ScreenLoader>
            )}
            // A bar hidden by one screen would lock a person out of the tabs on a screen that doesn't scroll.
            screenListeners={{ focus: showBar, state: showBar }}
            tabBar={(bar) => (
              <>
                {isMenuOpen && (
                  <ErrorBoundary>
                    <Suspense>
                      <MenuDimming />
                    </Suspense>
                  </ErrorBoundary>
                )}
                <RenderTabBar
                  {...bar}
                  isMenuOpen={isMenuOpen}
                  onMenuPress={toggleMenu}
                  onTabPress={closeMenu}
                />
              </>
            )}
          >
            {tabs.map(({ name, component, event }) => (
              <Tabs.Screen
                key={name}
                name={name}
                component={component}
                listeners={{ tabPress: () => analyticsLogEvent(event) }}
              />
            ))}
          </Tabs.Navigator>
        </Coverable>
        {isMenuOpen && (
          <LateOverlay onClose={closeMenu}>
            <CenterMenu onClose={closeMenu} />
          </LateOverlay>
        )}
      </View>
    </TabBarHideProgressContext>
  );
}

/** Over a slow connection the code of a tab takes seconds. The spinner comes late: most tabs are there before it. */
function ComingTab() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), SIGN_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <ScreenContainer>
      <ActivityIndicatorComponent isVisible={isLate} wrapper={{ style: styles.tabs }} />
    </ScreenContainer>
  );
}

const SIGN_AFTER_MS = 1000;
const FIVE_MINUTES = 300_000;

/** Keeps the banners of the coin screens fresh while the app is in use. */
function useAdBanners() {
  const mainController = useController(MainController);
  useCallbackFromBackgroundAppStateAndFocusEffectWithTimer({
    callback: () => mainController.updateAdBanners(),
    time: FIVE_MINUTES,
  });
}

const styles = StyleSheet.create({ tabs: { flex: 1 } });
