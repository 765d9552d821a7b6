import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// By default, the library keeps asking a server of its maker whether the internet can be reached. Where that server is
// blocked, the app would seem to be offline. What the device itself reports is enough.
NetInfo.configure({ reachabilityShouldRun: () => false });

const hasConnection = ({ isConnected }: NetInfoState) => isConnected !== false;

export async function isOnline(): Promise<boolean> {
  return hasConnection(await NetInfo.fetch());
}

export function onReachabilityChange(listener: (online: boolean) => void): () => void {
  let wasOnline = false;
  return NetInfo.addEventListener((state) => {
    const online = hasConnection(state);
    // Phones also report a change from one network to another, which brings nothing back.
    if (!online || !wasOnline) listener(online);
    wasOnline = online;
  });
}
