import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** Whether the screen and the app are the ones in front. What moves by itself rests meanwhile. */
export function useIsScreenShown() {
  const navigation = useContext(NavigationContext);

  const listen = (onChange: () => void) => {
    const app = AppState.addEventListener('change', onChange);
    const endings = [
      navigation?.addListener('focus', onChange),
      navigation?.addListener('blur', onChange),
      () => app.remove(),
    ];
    return () => endings.forEach((end) => end?.());
  };
  const isShown = () => AppState.currentState !== 'background' && (navigation?.isFocused() ?? true);

  return useSyncExternalStore(listen, isShown, isShown);
}
