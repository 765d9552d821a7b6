import { NativeModules } from 'react-native';

/** Asks the home-screen widgets to draw themselves anew, where the build has any. */
export function reloadHomeWidgets() {
  NativeModules.Widgetkit?.reloadAllTimelines?.();
}
