import { dismissBrowser } from 'expo-web-browser';
import { BackHandler } from 'react-native';

import { isIphone } from './device';
import { createListeners } from './listeners';

/** Calls the handler when the back key is pressed, after all newer ones, unless one of them returns true. */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

const overlays = createListeners<void>();

/** For what lies above the screens: the back key closes the newest of them. */
export function onCloseRequest(close: () => void): () => void {
  const stopHearing = overlays.add(close);
  const stopHearingKey = onBackPress(() => {
    close();
    return true;
  });
  return () => {
    stopHearing();
    stopHearingKey();
  };
}

/** Closes everything above the screens: it would cover a screen that is opened by a notification or a message. */
export function closeOverlays() {
  overlays.notify();
  // Web pages lie above an iPhone's app, too. Without one this fails.
  if (isIphone) dismissBrowser().catch(() => {});
}
