import { act, renderHook } from '@testing-library/react-native';

import { useWebSignIn } from './useWebSignIn';

const mockRead = jest.fn();
jest.mock('@/controllers/useController', () => ({
  useController: () => ({ authWebByQRCodeGetData: mockRead }),
}));

const client = { ip: '203.0.113.24', country: 'DE', userAgent: 'Firefox' };

beforeEach(() => {
  jest.useFakeTimers();
  mockRead.mockReset().mockResolvedValue(client);
});
afterEach(() => jest.useRealTimers());

test('a code that stays in view is read once, and no other replaces who was found', async () => {
  const { result } = renderHook(useWebSignIn);
  await act(async () => {
    for (const code of ['', 'ovalix-1', 'ovalix-1', 'ovalix-2']) result.current.scan(code);
  });
  await act(async () => result.current.scan('ovalix-3'));
  expect(mockRead.mock.calls).toEqual([['ovalix-1']]);
  expect(result.current.request).toEqual({ code: 'ovalix-1', client });
});

test.each([
  ['refused', () => Promise.reject(new Error('404'))],
  ['answered with nothing', () => Promise.resolve({})],
])('after a code that is %s the next one is read at once, the same one after a pause', async (_, answer) => {
  mockRead.mockImplementation(answer);
  const { result } = renderHook(useWebSignIn);
  for (const code of ['a ticket', 'a ticket', 'a bottle']) await act(async () => result.current.scan(code));
  jest.advanceTimersByTime(2000);
  await act(async () => result.current.scan('a bottle'));
  expect(mockRead.mock.calls.flat()).toEqual(['a ticket', 'a bottle', 'a bottle']);
  expect(result.current).toMatchObject({ request: undefined, isReading: false });
});
