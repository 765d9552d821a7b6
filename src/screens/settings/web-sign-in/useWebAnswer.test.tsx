import { NavigationRouteContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { NoReply } from '@/api';
import { showAlert } from '@/platform/alert';

import { useWebAnswer } from './useWebAnswer';

const mockService = {
  authWebByQRCodeAccept: jest.fn(),
  authWebByQRCodeDecline: jest.fn(),
  authWebByQRCodeGetData: jest.fn(),
};
jest.mock('@/platform/alert');
jest.mock('@/controllers/useController', () => ({ useController: () => mockService }));

const lost = new NoReply();
const closed = Object.assign(new Error('{"message":"Not valid any more"}'), { name: '404' });
const busy = Object.assign(new Error('{"message":"Too many requests"}'), { name: '429' });

const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationRouteContext value={{ key: 'scan', name: 'SETTINGS__SCAN_QR_CODE' }}>
    {children}
  </NavigationRouteContext>
);
const open = () => renderHook(() => useWebAnswer('ovalix-1'), { wrapper }).result.current;

beforeEach(() => {
  jest.resetAllMocks();
  mockService.authWebByQRCodeAccept.mockRejectedValueOnce(lost).mockRejectedValue(closed);
  mockService.authWebByQRCodeDecline.mockRejectedValue(closed);
});

test('an accept whose reply was lost has arrived if the code is closed, also when that is heard later', async () => {
  mockService.authWebByQRCodeGetData.mockRejectedValue(closed);
  await open().accept();

  mockService.authWebByQRCodeAccept.mockRejectedValueOnce(lost);
  for (const answer of [lost, busy]) mockService.authWebByQRCodeGetData.mockRejectedValueOnce(answer);
  const { accept, decline } = open();
  await expect(accept()).rejects.toThrow();
  await expect(accept()).rejects.toThrow();
  await accept();
  jest.mocked(showAlert).mockClear();
  await decline();
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Error', 'The browser is already signed in']]);
});

test('a code that is still open, or was never accepted, signs nobody in', async () => {
  mockService.authWebByQRCodeGetData.mockResolvedValue({ ip: '203.0.113.24' });
  await expect(open().accept()).rejects.toThrow();
  expect(showAlert).not.toHaveBeenCalled();

  const { accept, decline } = open();
  await expect(accept()).rejects.toThrow();
  await decline();
  expect(jest.mocked(showAlert).mock.calls).toEqual(Array(2).fill(['Error', 'Not valid any more']));
});
