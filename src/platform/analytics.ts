import { hasFirebase } from './firebase';

type Params = Record<string, string | number>;

const load = () => import('@react-native-firebase/analytics');

export async function logEvent(name: string, params: Params): Promise<void> {
  if (!hasFirebase) return;
  const analytics = await load();
  await analytics.logEvent(analytics.getAnalytics(), name, params);
}

export async function logScreenView(params: Params): Promise<void> {
  await logEvent('screen_view', params);
}

export async function setAnalyticsUserId(id: string | null): Promise<void> {
  if (!hasFirebase) return;
  const { getAnalytics, setUserId } = await load();
  await setUserId(getAnalytics(), id);
}
