import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';

import { onReachabilityChange } from './reachability';

test('a change to another network is no return of the connection, and every drop counts', () => {
  const reports: boolean[] = [];
  onReachabilityChange((online) => reports.push(online));
  const [report] = jest.mocked(NetInfo.addEventListener).mock.lastCall ?? [];
  for (const isConnected of [true, true, false, false, null, true])
    report?.({ type: NetInfoStateType.unknown, isConnected, isInternetReachable: null, details: null });
  expect(reports).toEqual([true, false, false, true]);
});
