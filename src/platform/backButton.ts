import { BackHandler } from 'react-native';

import { createListeners } from './listeners';

/**
 * Calls the handler when the system's back key is pressed. It returns whether it used the press; if not, older ones are
 * asked.
 */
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
export const closeOverlays = () => overlays.notify();
