import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { osName } from '@/platform/device';

/**
 * How much of the app's lower end Android's keyboard covers. It is drawn over the window, which stays as it is; iOS
 * covers it as well, and there the screens with fields make room for themselves.
 */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (osName !== 'android') return undefined;
    const subscriptions = [
      // A keyboard that floats over the screen takes nothing from it, or less than nothing.
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        setHeight(Math.max(0, endCoordinates.height)),
      ),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  return height;
}
