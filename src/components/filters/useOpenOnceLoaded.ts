import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** Stands for data without which a row can't be opened, while it is loading or after that has failed. */
export type Missing = { isLoading: boolean; refresh: () => unknown };

/** Loads what is missing first. The row then opens if the person is still on the screen. */
export function useOpenOnceLoaded(missing: Missing | undefined, open: () => void) {
  const navigation = useNavigation();
  const [tries, setTries] = useState(0);
  const isWaiting = useRef(false);
  // Loading may go on after `refresh`: a reply that got lost is asked for once more.
  const isLoading = missing?.isLoading ?? false;
  const openIfLoaded = useEffectEvent(() => {
    if (!isWaiting.current || isLoading) return;
    isWaiting.current = false;
    if (!missing && navigation.isFocused()) open();
  });
  useEffect(() => openIfLoaded(), [tries, isLoading]);

  return async () => {
    if (!missing) return open();
    await missing.refresh();
    isWaiting.current = true;
    setTries((count) => count + 1);
  };
}
