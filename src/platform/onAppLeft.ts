import { AppState } from 'react-native';

import { isIphone } from './device';

/** An iPhone's app can be swiped away before it counts as being in the background. */
const LEFT = isIphone ? 'inactive' : 'background';

/** Calls back whenever somebody leaves the app, also before they end it. */
export function onAppLeft(callback: () => void): () => void {
  const app = AppState.addEventListener('change', (state) => state === LEFT && callback());
  return () => app.remove();
}
