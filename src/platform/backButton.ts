import { BackHandler } from 'react-native';

import { createListeners } from './listeners';

/** Calls the handler when the system's back key is pressed, newest first; true means that it was for this one. */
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

/** Closes all that lies above the screens. It would cover a screen that opens without a press there. */
export const closeOverlays = () => overlays.notify();
