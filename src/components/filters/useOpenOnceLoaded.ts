import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

/** Stands for data without which a row can't be opened, while it is loading or after that has failed. */
export type Missing = { isLoading: boolean; refresh: () => unknown };

/** Loads what is missing first. The row then opens if the person is still on the screen. */
export function useOpenOnceLoaded(missing: Missing | undefined, open: () => void) {
  const navigation = useNavigation();
  const [tries, setTries] = useState(0);
  const openIfLoaded = useEffectEvent(() => {
    if (!missing && navigation.isFocused()) open();
  });
  useEffect(() => {
    if (tries) openIfLoaded();
  }, [tries]);

  return async () => {
    if (!missing) return open();
    await missing.refresh();
    setTries((count) => count + 1);
  };
}
