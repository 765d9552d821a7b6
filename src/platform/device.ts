import Constants from 'expo-constants';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

/** The service and the texts know only these two systems; a browser counts as Android. */
export const osName: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';

export const osApiLevel = Platform.OS === 'android' ? Number(Platform.Version) : 0;

export const appVersion = Constants.expoConfig?.version ?? '';

/** Two letters, as `ru`. */
export const deviceLanguage = () => getLocales()[0]?.languageCode ?? '';

export const deviceCountry = () => getLocales()[0]?.regionCode ?? '';
