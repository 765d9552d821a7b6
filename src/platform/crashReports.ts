import { hasFirebase } from './firebase';

export async function recordError(error: Error): Promise<void> {
  if (!hasFirebase) return;
  const crashlytics = await import('@react-native-firebase/crashlytics');
  crashlytics.recordError(crashlytics.getCrashlytics(), error);
}
