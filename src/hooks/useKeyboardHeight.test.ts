import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { useKeyboardHeight } from './useKeyboardHeight';

jest.mock('@/platform/device', () => ({ isAndroid: true }));

test("the app makes room for Android's keyboard, not for one that floats", () => {
  const { result } = renderHook(useKeyboardHeight);
  const show = (height: number) =>
    act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height } }));

  show(280);
  expect(result.current).toBe(280);
  show(-24);
  expect(result.current).toBe(0);
  show(280);
  act(() => void DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(result.current).toBe(0);
});
