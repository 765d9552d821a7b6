import { hasFirebase } from './firebase';

export async function enablePerformanceCollection(): Promise<void> {
  if (!hasFirebase) return;
  const { getPerformance } = await import('@react-native-firebase/perf');
  getPerformance().dataCollectionEnabled = true;
}
