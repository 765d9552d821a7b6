import { hasFirebase } from './firebase';

const load = () => import('@react-native-firebase/remote-config');

/** True when values newer than the ones in use were fetched and now hold. */
export async function fetchAndActivateConfig(timeoutMs: number): Promise<boolean> {
  if (!hasFirebase) return false;
  const { getRemoteConfig, fetchAndActivate } = await load();
  const config = getRemoteConfig();
  const { minimumFetchIntervalMillis } = config.settings;
  config.settings = { minimumFetchIntervalMillis, fetchTimeoutMillis: timeoutMs };
  return fetchAndActivate(config);
}

export async function getConfigText(key: string): Promise<string> {
  if (!hasFirebase) return '';
  const { getRemoteConfig, getValue } = await load();
  return getValue(getRemoteConfig(), key).asString();
}
