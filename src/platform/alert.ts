import { Alert, AppState, type AlertButton, type AlertOptions } from 'react-native';

import { onceActive } from './onceActive';
import { uncoverings } from './uncoverings';

export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options?: AlertOptions,
) {
  const closing = buttons.map((button) => ({
    ...button,
    onPress: () => {
      uncoverings.notify();
      button.onPress?.();
    },
  }));
  const show = () => Alert.alert(title, message, closing, options);
  if (AppState.currentState !== 'background') return show();

  // Android would forget it, also while the system asks for a permission.
  onceActive(show);
}
