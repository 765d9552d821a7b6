import { setBackgroundColorAsync } from 'expo-system-ui';
import { Appearance } from 'react-native';

/** Tells the system which scheme the app shows, so that its dialogs, keyboards, pickers and edges match. */
export function setSystemScheme(isDark: boolean, background: string) {
  Appearance.setColorScheme(isDark ? 'dark' : 'light');
  setBackgroundColorAsync(background).catch(() => {});
}
