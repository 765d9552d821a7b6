import { AppState } from 'react-native';

/**
 * Lets times follow a phone that travels. Its JavaScript keeps the first time zone until it is asked for more months
 * than it remembers.
 */
export function followTimeZone() {
  AppState.addEventListener('change', () => {
    for (let month = 0; month < 80; month++) new Date(2000, month).getHours();
  });
}
