import { act, render } from '@testing-library/react-native';

import { NoReply } from '@/api';
import { tellFailure } from '@/controllers/failures';
import { AppData } from '@/hooks/testing/AppData';
import { showAlert } from '@/platform/alert';

import { Network } from './Network';

jest.mock('@/platform/alert');
let mockIsOnline: boolean;
jest.mock('@/platform/reachability', () => ({
  isOnline: async () => mockIsOnline,
  onReachabilityChange: () => () => {},
}));

test.each([
  ['blamed on a service out of reach', true, [["Ovalix can't be reached", 'Please try again in a moment']]],
  ['left to the notice that there is no connection', false, []],
])('a request without a reply is %s', async (_, isOnline, alerts) => {
  mockIsOnline = isOnline;
  jest.mocked(showAlert).mockClear();
  render(<Network />, { wrapper: AppData });
  await act(async () => tellFailure(new NoReply('silence')));
  expect(jest.mocked(showAlert).mock.calls).toEqual(alerts);
});
