import { BackHandler } from 'react-native';

/** Calls the handler when the system's back key is pressed, newest first; true means that it was for this one. */
export function onBackPress(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** For what lies above the screens: the back key closes the newest of them. */
export function onCloseRequest(close: () => void): () => void {
  return onBackPress(() => {
    close();
    return true;
  });
}
