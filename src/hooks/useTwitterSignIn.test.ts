import { act, renderHook } from '@testing-library/react-native';

import { RouteNames } from '@/core/routes';
import { showAlert } from '@/platform/alert';

import { useTwitterSignIn } from './useTwitterSignIn';

const mockUser = { signInTwitter: jest.fn() };
const mockNavigate = jest.fn();
const mockIsFocused = jest.fn(() => true);
jest.mock('@/platform/alert');
jest.mock('@/controllers/UserController', () => ({ UserController: class {} }));
jest.mock('@/controllers/useController', () => ({ useController: () => mockUser }));
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate, isFocused: mockIsFocused }),
}));

const refusal = (message: string) =>
  Object.assign(new Error(JSON.stringify({ statusCode: 400, message })), { name: '400' });

beforeEach(() => jest.mocked(showAlert).mockClear());

/** Signs in, with the web page handing over this code; gives the calls that opened other screens afterwards. */
async function signInWithCode(code: string) {
  mockNavigate.mockClear();
  const { result } = renderHook(() => useTwitterSignIn(RouteNames.AUTH__SIGN_UP));
  result.current.signIn();
  const [, page] = mockNavigate.mock.calls[0];
  await act(() => page.params.onSubmit(code));
  return mockNavigate.mock.calls.slice(1);
}

test('the code of the web page goes to the service', async () => {
  expect(await signInWithCode('abc')).toEqual([]);
  const twitter = { authCode: { code: 'abc', redirect_uri: expect.stringMatching(/\/auth\/twitter$/) } };
  expect(mockUser.signInTwitter).toHaveBeenCalledWith(twitter, RouteNames.AUTH__SIGN_UP);
  expect(showAlert).not.toHaveBeenCalled();
});

test('an account without an address is asked for one; any other refusal is told', async () => {
  mockUser.signInTwitter.mockRejectedValueOnce(refusal('No email'));
  const [[stack, { params }]] = await signInWithCode('abc');
  expect(stack).toBe(RouteNames.AUTH_STACK);
  expect(params.params).toMatchObject({
    twitter: { authCode: { code: 'abc' } },
    screenFrom: 'AUTH__SIGN_UP',
  });
  expect(showAlert).not.toHaveBeenCalled();

  // Somebody has gone elsewhere before the slow reply came.
  mockUser.signInTwitter.mockRejectedValueOnce(refusal('No email'));
  mockIsFocused.mockReturnValueOnce(false);
  expect(await signInWithCode('abc')).toEqual([]);

  mockUser.signInTwitter.mockRejectedValueOnce(refusal('Too late'));
  expect(await signInWithCode('abc')).toEqual([]);
  expect(showAlert).toHaveBeenCalledWith('Error', 'Too late');
});
