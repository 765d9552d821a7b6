import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { isAndroid } from '@/platform/device';

/**
 * How much of the app's lower end the keyboard covers on Android, where the window keeps its size. On iOS it is 0:
 * there the screens with fields make room for the keyboard themselves.
 */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (!isAndroid) return undefined;
    const subscriptions = [
      // A floating keyboard covers nothing; its height may even be negative.
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        setHeight(Math.max(0, endCoordinates.height)),
      ),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  return height;
}
