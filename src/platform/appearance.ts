import { requireOptionalNativeModule } from 'expo';
import { setBackgroundColorAsync } from 'expo-system-ui';
import { Appearance } from 'react-native';

/** Of `expo-navigation-bar`, for Android alone. The package's own function does nothing for an activity made anew. */
const navigationBar = requireOptionalNativeModule<{ setStyle(buttons: 'light' | 'dark'): Promise<void> }>(
  'ExpoNavigationBar',
);

/** Tells the system which scheme the app shows, so that its dialogs, keyboards, pickers and edges match. */
export function setSystemScheme(isDark: boolean, background: string) {
  Appearance.setColorScheme(isDark ? 'dark' : 'light');
  setBackgroundColorAsync(background).catch(() => {});
  navigationBar?.setStyle(isDark ? 'light' : 'dark').catch(() => {});
}
