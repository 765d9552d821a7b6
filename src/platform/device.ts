import Constants from 'expo-constants';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

/** A browser is neither of the two phones. */
export const isIphone = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';

/** By this name the service and the stores know the phone. To them a browser counts as Android. */
export const osName = isIphone ? 'ios' : 'android';

export const osApiLevel = isAndroid ? Number(Platform.Version) : 0;

export const appVersion = Constants.expoConfig?.version ?? '';

/** Two letters, as `ru`. */
export const deviceLanguage = () => getLocales()[0]?.languageCode ?? '';

export const deviceCountry = () => getLocales()[0]?.regionCode ?? '';
