import Constants from 'expo-constants';

/** False in a build without a Firebase project: push, analytics, crash reports and remote settings are then off. */
export const hasFirebase = Constants.expoConfig?.extra?.hasFirebase === true;
