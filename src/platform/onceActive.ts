import { AppState } from 'react-native';

/** Calls back as soon as the app is in front again. */
export function onceActive(callback: () => void) {
  const waiting = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    waiting.remove();
    callback();
  });
}
