import { act, renderHook } from '@testing-library/react-native';

import { useSaveAndLeave } from './useSaveAndLeave';

const mockNavigation = { isFocused: jest.fn(() => true), goBack: jest.fn(), addListener: jest.fn() };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));

test('after a failure a form is saved once more, and then never again, however soon the next press comes', async () => {
  const save = jest.fn(async () => {});
  save.mockRejectedValueOnce(new Error('offline'));
  const { result } = renderHook(() => useSaveAndLeave());
  const press = () => result.current.saveAndLeave(save);
  await act(press);
  expect(mockNavigation.goBack).not.toHaveBeenCalled();

  // Nothing is drawn between these two.
  await act(async () => {
    await press();
    await press();
  });
  await act(press);
  expect(save).toHaveBeenCalledTimes(2);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test('whoever has gone elsewhere meanwhile stays there, and finds the form closed', async () => {
  mockNavigation.goBack.mockClear();
  mockNavigation.isFocused.mockReturnValue(false);
  const { result } = renderHook(() => useSaveAndLeave());
  await act(() => result.current.saveAndLeave(async () => {}));
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  mockNavigation.addListener.mock.calls.forEach(([event, onEvent]) => event === 'focus' && onEvent());
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});
