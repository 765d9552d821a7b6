import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// A connection whose reach isn't known yet counts as one: a false alarm would cover the whole app.
const hasConnection = (state: NetInfoState) =>
  state.isConnected !== false && state.isInternetReachable !== false;

export async function isOnline(): Promise<boolean> {
  return hasConnection(await NetInfo.fetch());
}

export function onReachabilityChange(listener: (online: boolean) => void): () => void {
  return NetInfo.addEventListener((state) => listener(hasConnection(state)));
}
