import { Alert, type AlertButton, type AlertOptions } from 'react-native';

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
  Alert.alert(title, message, closing, options);
}
