import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// How far a connection reaches would be found out by asking a foreign server, again and again. Where that one is
// blocked, a false alarm would cover the whole app: the device's own word is enough.
NetInfo.configure({ reachabilityShouldRun: () => false });

const hasConnection = ({ isConnected }: NetInfoState) => isConnected !== false;

export async function isOnline(): Promise<boolean> {
  return hasConnection(await NetInfo.fetch());
}

export function onReachabilityChange(listener: (online: boolean) => void): () => void {
  return NetInfo.addEventListener((state) => listener(hasConnection(state)));
}
