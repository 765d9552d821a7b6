import { Appearance } from 'react-native';

/** Tells the system which scheme the app shows, so that its dialogs, keyboards and pickers match. */
export function setSystemScheme(isDark: boolean, _background: string) {
  Appearance.setColorScheme(isDark ? 'dark' : 'light');
}
